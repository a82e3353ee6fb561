import { StyleSheet } from 'react-native';
import { GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION, type MobileLookbookGroup } from '@/actions/ServiceFacade';
import { PillBar, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE } from '@/theme';

type Props = { group?: Id; onChange: (group?: Id) => void };

const ALL = 'all';

export function GroupChips({ group = ALL, onChange }: Props) {
  const { data: groups = [] } = useRecord<MobileLookbookGroup[]>(() =>
    GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION(),
  );
  return (
    <PillBar
      options={[{ id: ALL, name: language.all }, ...groups]}
      chosen={group}
      onChoose={({ id }) => onChange(id === ALL ? undefined : id)}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({ strip: { marginHorizontal: -SPACE.l, marginBottom: SPACE.s } });
