import type { AppLinkTarget } from '@/actions/ServiceFacade';
import { Notice, RowsField, useRecord } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { Id } from '@/state/records';
import { TARGETS, type TargetKind } from './links';

type Chosen = { id: Id; name: string };
type Props = { type: TargetKind; chosen?: Chosen; onChoose: (chosen: Chosen) => void };

/** The category, collection, tag or page that an entry opens. */
export function TargetField({ type, chosen, onChoose }: Props) {
  const { title, placeholder, read, query } = TARGETS[type];
  const rows = useRecord<AppLinkTarget[]>(() => read(query));
  if (rows.data?.length === 0 && !chosen) return <Notice text={language.modMobileStore.emptyList} />;
  return (
    <RowsField
      title={textOf(title)}
      placeholder={textOf(placeholder)}
      rows={rows}
      value={chosen && { id: chosen.id, value: chosen.name }}
      textOf={(row) => row.name ?? row.title ?? ''}
      onChange={({ id, value }) => onChoose({ id, name: value })}
    />
  );
}
