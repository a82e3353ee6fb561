import { StyleSheet, Text, View } from 'react-native';
import { language, textOf, type TextKey } from '@/languages';
import { config } from '@/services/config';
import { openPage, type ExternalPage } from '@/services/pages';
import { BLUE_DARK, BLUE_LIGHT, GRAY1, SPACE, TextStyles } from '@/theme';
import { Fold } from '../layout/Fold';
import { ImageScale } from '../media/ImageScale';
import { Shadowed } from '../layout/Shadowed';

type GuideLine =
  | TextKey
  /** A text followed by the page's URL in brackets. */
  | { text: TextKey; page: ExternalPage }
  /** A subheading. */
  | { heading: TextKey }
  /** Untranslated text. */
  | { code: string }
  /** A link to an external page. */
  | { link: ExternalPage }
  /** `ratio` is height divided by width. */
  | { picture: string; ratio: number };

export type GuideStep = { title: TextKey; lines: readonly GuideLine[] };

type Props = { title?: string; steps: readonly GuideStep[] };

/** Collapsible step-by-step instructions for setting something up outside the app. */
export const Guide = ({ title = language.instruction, steps }: Props) => (
  <Shadowed style={styles.card}>
    <View style={styles.fold}>
      <Fold title={title}>
        {steps.map((step, place) => (
          <View key={step.title} style={styles.step}>
            <View style={styles.number}>
              <Text style={TextStyles.semiBoldBlue}>{place + 1}</Text>
            </View>
            <View style={styles.lines}>
              <Text style={[TextStyles.semiBoldBlue, styles.title]}>{textOf(step.title)}</Text>
              {step.lines.map((line) => (
                <Line key={JSON.stringify(line)} line={line} />
              ))}
            </View>
          </View>
        ))}
      </Fold>
    </View>
  </Shadowed>
);

function Line({ line }: { line: GuideLine }) {
  if (typeof line === 'string') return <Text style={styles.text}>{textOf(line)}</Text>;
  if ('heading' in line) return <Text style={TextStyles.smallSemiBold}>{textOf(line.heading)}</Text>;
  if ('code' in line) return <Text style={styles.text}>{line.code}</Text>;
  if ('picture' in line) {
    const { guideImages } = config.settings;
    const uri = `${guideImages}/admin/img/admin/${line.picture}.png`;
    return guideImages ? (
      <ImageScale source={{ uri }} ratio={line.ratio} resizeMode="contain" style={styles.picture} />
    ) : null;
  }
  if ('text' in line) {
    const address = config.settings[line.page];
    return (
      <Text selectable style={styles.text}>
        {textOf(line.text)}
        {address ? ` (${address})` : ''}
      </Text>
    );
  }
  const address = config.settings[line.link];
  return address ? (
    <Text style={styles.text}>
      {language.goToLink}
      <Text role="link" onPress={() => openPage(line.link)} style={styles.link}>
        {address}
      </Text>
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, overflow: 'hidden' },
  // Hides the `Fold`'s divider, which has nothing to separate here.
  fold: { marginBottom: -1 },
  step: { flexDirection: 'row', gap: SPACE.m, marginBottom: SPACE.s },
  number: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: BLUE_LIGHT,
  },
  lines: { flex: 1, gap: SPACE.s },
  title: { lineHeight: 26, color: BLUE_DARK },
  text: { ...TextStyles.regularSmall, lineHeight: 18 },
  link: { color: '#0000EE', textDecorationLine: 'underline' },
  picture: { borderWidth: 1, borderColor: GRAY1 },
});
