import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GRAY_DARK, SPACE, TextStyles, type Picture } from '@/theme';
import { TEXT_HIT_SLOP } from '../buttons/hitSlop';
import { Touch } from '../buttons/Touch';
import { useSingleFlight } from '../hooks/useSingleFlight';
import type { LoadedRecord } from '../hooks/useRecord';
import { Icon } from '../media/Icon';
import { Shadowed } from '../layout/Shadowed';
import { SkletonView } from '../feedback/SkletonView';

type Props = {
  title: string;
  icon?: { name: string; source?: string };
  /** Shown instead of an icon. */
  picture?: Picture;
  /** Makes the header pressable and adds a chevron. */
  onPress?: () => void;
  children: ReactNode;
};

/** A dashboard card with a header. */
export function FigureCard({ title, icon, picture, onPress, children }: Props) {
  return (
    <Shadowed style={styles.card}>
      <Touch onPress={onPress} style={styles.head}>
        {icon && <Icon {...icon} size={24} container={styles.icon} />}
        {picture !== undefined && <Image source={picture} style={styles.picture} />}
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {title}
        </Text>
        {onPress && <Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.icon} />}
      </Touch>
      {children}
    </Shadowed>
  );
}

type LoadedProps = { from: LoadedRecord<unknown>; hasNone: boolean; children: ReactNode };

/** Renders a card's content, or its loading, error or empty state. */
export function LoadedFigures({ from, hasNone, children }: LoadedProps) {
  const [retry, isRetrying] = useSingleFlight(from.reload);
  if (from.phase === 'loading' || isRetrying) return <SkletonView style={styles.coming} />;
  if (from.phase === 'failed')
    return (
      <View style={styles.note}>
        <Text style={TextStyles.regularSmallGreyDark}>{language.loadFailed}</Text>
        <Touch onPress={retry} hitSlop={TEXT_HIT_SLOP}>
          <Text style={TextStyles.smallBoldBlueDark}>{language.tryAgain}</Text>
        </Touch>
      </View>
    );
  if (hasNone)
    return (
      <View style={styles.note}>
        <Text style={[TextStyles.regularSmallRed, styles.centred]}>{language.modDashboard.noChartData}</Text>
      </View>
    );
  return children;
}

const styles = StyleSheet.create({
  card: { marginTop: SPACE.m, padding: SPACE.m, gap: SPACE.m },
  head: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  icon: { width: 24, height: 24 },
  picture: { width: 40, height: 40 },
  title: { flex: 1 },
  coming: { height: 120, borderRadius: 4 },
  note: { minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: SPACE.s, padding: SPACE.m },
  centred: { textAlign: 'center' },
});
