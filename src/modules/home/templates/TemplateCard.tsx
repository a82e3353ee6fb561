import { StyleSheet, Text, View } from 'react-native';
import {
  Icon,
  EmptyOrError,
  Section,
  Shadowed,
  SkletonView,
  Touch,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY3, GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

export type MessageType = {
  id: number | string;
  icon: 'mail' | 'message-square';
  type: number | string;
  name: string;
  about?: string | null;
  /** Sent by the POS. */
  isPos?: boolean;
};

const BLUE = { color: '#1685C7', backgroundColor: '#EDF7E9' };
const RED = { color: '#F44336', backgroundColor: '#FEE8E6' };
const ORANGE = { color: '#FF931E', backgroundColor: '#FFF2E3' };

/** The icon's colours by message type id. */
const LOOKS: Record<string, typeof BLUE> = { 5: RED, 6: RED, 7: ORANGE, 8: ORANGE };

export function TemplateHead({ icon, type, name, about }: Omit<MessageType, 'id'>) {
  const { color, backgroundColor } = LOOKS[type] ?? BLUE;
  return (
    <>
      <Icon name={icon} size={20} color={color} container={[styles.icon, { backgroundColor }]} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{name}</Text>
        {about ? <Text style={TextStyles.regularSmallGreyDark}>{about}</Text> : null}
      </View>
    </>
  );
}

type Props = { record: LoadedRecord<unknown>; types: (MessageType & { onOpen: () => void })[] };

export function TemplateCard({ record, types }: Props) {
  return (
    <Section title={language.template}>
      {record.phase === 'failed' && <EmptyOrError text={language.loadFailed} onRetry={record.reload} />}
      {types.map(({ id, isPos, onOpen, ...type }) => (
        <Touch key={id} onPress={onOpen} style={styles.row}>
          <TemplateHead {...type} />
          {isPos && <Text style={[TextStyles.smallSemiBoldBlue, styles.badge]}>POS</Text>}
          <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />
        </Touch>
      ))}
    </Section>
  );
}

export const CardComing = () => (
  <View role="progressbar">
    <Shadowed style={styles.coming}>
      <SkletonView style={styles.title} />
      <SkletonView style={styles.block} />
      <SkletonView style={styles.block} />
    </Shadowed>
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  icon: { borderWidth: 1, borderColor: GRAY1, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  badge: {
    paddingHorizontal: SPACE.s,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: PRIMARY_COLOR,
  },
  arrow: { width: 20 },
  coming: { borderRadius: 10, padding: SPACE.l, gap: SPACE.m },
  title: { width: 80, height: 20, minHeight: 20 },
  block: { height: 48, borderRadius: 8 },
});
