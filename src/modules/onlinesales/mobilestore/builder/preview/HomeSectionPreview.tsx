import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PreviewSection, ThemeColorSet } from '@/actions/ServiceFacade';
import { ic_star, img_discount_lable, img_populer_lable, img_terbaru_lable } from '@/assets/builder';
import { EmptyOrError, SkletonView, useRecord } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { formatWithLocale, toMoney } from '@/utils';
import { HOME_SECTION_KINDS } from '../home/kinds';
import { Slides } from '../kit/Slides';
import { readItems } from './readItems';
import { withSamples, type PreviewItem } from './samples';

type Props = { section: PreviewSection; colors: ThemeColorSet; radius: number };

const LABELS = [img_discount_lable, undefined, img_populer_lable, undefined, img_terbaru_lable];

/** A home page section, rendered with the theme's colours and radius. */
export function HomeSectionPreview({ section, colors, radius }: Props) {
  const kind = section.beranda_id;
  const record = useRecord<PreviewItem[]>(() => readItems(section));
  if (record.phase === 'failed')
    return <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />;
  if (!record.data) return <SkletonView style={[styles.margin, { height: 160, borderRadius: radius }]} />;
  const items = withSamples(kind, record.data);
  if (kind === 'BN')
    return (
      <View style={styles.margin}>
        <Slides pictures={items.map(({ photo }) => photo)} ratio={0.45} round={radius} />
      </View>
    );
  const isProduct = kind === 'HP';
  return (
    <View style={styles.section}>
      <Text role="heading" style={[TextStyles.bold1, styles.margin, { color: colors.primary_text }]}>
        {textOf(HOME_SECTION_KINDS[kind].title)}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map(({ name, photo, created_time }, index) => (
          <View key={index} style={[styles.card, !isProduct && styles.wide, { borderRadius: radius }]}>
            <Image source={photo} contentFit="cover" style={styles.photo} />
            {isProduct && LABELS[index % LABELS.length] && (
              <Image source={LABELS[index % LABELS.length]} contentFit="contain" style={styles.label} />
            )}
            <View style={styles.texts}>
              <Text
                numberOfLines={isProduct ? 1 : 2}
                style={[TextStyles.semiBold, { color: colors.primary_text }]}
              >
                {name ?? (isProduct ? language.product : textOf(HOME_SECTION_KINDS[kind].title))}
              </Text>
              {isProduct && (
                <>
                  <Text style={[TextStyles.bold1, { color: colors.primary_btn }]}>{toMoney(25000)}</Text>
                  <View style={styles.rating}>
                    <Image source={ic_star} style={styles.star} />
                    <Text style={[TextStyles.regularSmall, { color: colors.secondary_text }]}>
                      4.8 · {language.modMobileStore.sold} 120
                    </Text>
                  </View>
                </>
              )}
              {!!created_time && (
                <Text style={[TextStyles.regularSmall, { color: colors.secondary_text }]}>
                  {formatWithLocale(created_time, 'dd MMM yyyy')}
                </Text>
              )}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  margin: { marginHorizontal: SPACE.l },
  section: { gap: SPACE.s },
  row: { gap: SPACE.m, paddingHorizontal: SPACE.l, paddingBottom: SPACE.s },
  card: { width: 140, overflow: 'hidden', backgroundColor: WHITE, ...SHADOW.card },
  wide: { width: 220 },
  photo: { width: '100%', height: 124 },
  label: { position: 'absolute', top: SPACE.s, left: SPACE.s, width: 22, height: 22 },
  texts: { padding: SPACE.s, gap: 2 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  star: { width: 12, height: 12 },
});
