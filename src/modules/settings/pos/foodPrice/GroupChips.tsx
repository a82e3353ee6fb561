import { GET_GROUP_PRODUCTS_ACTION, type ProductGroupNode } from '@/actions/ServiceFacade';
import { PillBar, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';

/** In place of the id of a product group. */
export const ALL_GROUPS = 'all';
export const PACKETS = 'packets';

const readGroups = () => GET_GROUP_PRODUCTS_ACTION({ per_page: 1000, page: 1, search: '' });

type Props = { chosen: string; onChoose: (group: string) => void };

export function GroupChips({ chosen, onChoose }: Props) {
  const { data: groups = [] } = useRecord<ProductGroupNode[]>(readGroups);
  return (
    <PillBar
      options={[
        { id: ALL_GROUPS, name: language.modGlobal.all },
        { id: PACKETS, name: language.packet },
        ...groups.flatMap((group) => [group, ...(group.children ?? [])]),
      ]}
      chosen={chosen}
      onChoose={({ id }) => onChoose(String(id))}
      style={{ marginHorizontal: -SPACE.l }}
    />
  );
}
