import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/state/records';
import { BLUE_LIGHT, GRAY1, IcStarCSAT, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useScreen } from '../hooks/useScreen';
import { lazyComponent } from '../layout/lazyComponent';
import type { FaceProps } from './Face';

const Face = lazyComponent(async () => (await import('./Face')).Face);

export type SurveyChoice = {
  value: Id;
  name?: string;
  description?: string | null;
  emoji_name?: string | null;
  /** Shows a star with this rating instead of a face. */
  rate?: number | string | null;
};

type Props = SurveyChoice & Pick<FaceProps, 'survey'> & { isChosen: boolean; onPress: () => void };

/** One selectable answer of a survey. */
export function SurveyCard({ name, description, emoji_name, rate, survey, isChosen, onPress }: Props) {
  const { isTablet } = useScreen();
  const star = isTablet ? 50 : 40;
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      aria-label={[rate, name].filter(Boolean).join(' ')}
      onPress={onPress}
      style={[styles.card, { width: isTablet ? 190 : 150 }, isChosen && styles.chosen]}
    >
      {rate == null ? (
        <View style={styles.face}>{emoji_name && <Face survey={survey} name={emoji_name} size={100} />}</View>
      ) : (
        <View style={styles.rate}>
          <Image source={IcStarCSAT} contentFit="contain" style={{ width: star, height: star }} />
          <Text style={[TextStyles.bold5, { fontSize: star * 0.7 }]}>{rate}</Text>
        </View>
      )}
      <Text style={[TextStyles.bold, styles.text]}>{name}</Text>
      <Text style={[TextStyles.regularSmallGreyDark, styles.text]}>{description}</Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.xs,
    padding: SPACE.s,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: GRAY1,
    backgroundColor: WHITE,
  },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  face: { width: 100, height: 100 },
  rate: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  text: { textAlign: 'center' },
});
