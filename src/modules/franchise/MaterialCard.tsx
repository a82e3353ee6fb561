/*
 * Shows marketing and training materials as cards of one shape. `MarketingCard` and `TrainingCard`
 * translate their records into the props of `MaterialCard`, which knows neither record type. The
 * choice between a picture and a placeholder is made in those two: the first goes by whether there
 * are media, the second by the document type.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { MarketingMaterialRecord, TrainingMaterialRecord } from '@/actions/ServiceFacade';
import { IMG_IMAGE_TEMP, IMG_LINK_TEMP, IMG_PDF_TEMP } from '@/assets/system';
import { Icon, Shadowed, Touch } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { GRAY_DARK, RED, SHADOW, SPACE, TextStyles, WHITE, WHITE1, type Picture } from '@/theme';
import { formatWithLocale } from '@/utils/dates';

type Props = {
  title: string;
  created?: string;
  /** Image URL. */
  source?: string;
  /** Placeholder, shown when there is no image. */
  sign?: Picture;
  icon: string;
  kind?: string;
  onPress?: () => void;
};

/**
 * `source` and `sign` are tested separately, so a caller that passes both gets both drawn. A
 * `source` is drawn if it contains 'http'. `recyclingKey` makes expo-image drop the old picture
 * when a list reuses the view for another item, which would otherwise show until the new one has
 * loaded.
 */
function MaterialCard({ title, created, source, sign, icon, kind, onPress }: Props) {
  return (
    <Shadowed style={styles.card}>
      <Touch onPress={onPress}>
        <View style={styles.area}>
          {source?.includes('http') && <Image source={source} recyclingKey={source} style={styles.picture} />}
          {sign !== undefined && <Image source={sign} contentFit="contain" style={styles.sign} />}
          <Icon name={icon} size={16} color={RED} container={styles.badge} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={TextStyles.bold}>
            {title || '-'}
          </Text>
          {kind && <Text style={TextStyles.regularSmallGreyDark}>{kind}</Text>}
          <View style={styles.date}>
            <Icon name="calendar" size={14} color={GRAY_DARK} container={styles.calendar} />
            <Text style={TextStyles.regularSmallGreyDark}>{formatWithLocale(created, 'dd MMMM yyyy')}</Text>
          </View>
        </View>
      </Touch>
    </Shadowed>
  );
}

type CardProps<Item> = { item: Item; onPress: () => void };

export function MarketingCard({ item, onPress }: CardProps<MarketingMaterialRecord>) {
  // The first medium is the cover, while the count covers all: three media show the first picture
  // and a count of 3. With null or empty media the card gets the placeholder and no count.
  const pictures = item.media ?? [];
  return (
    <MaterialCard
      title={item.title}
      created={item.created_time}
      source={pictures[0]?.media}
      sign={pictures.length > 0 ? undefined : IMG_IMAGE_TEMP}
      icon="image"
      kind={pictures.length > 0 ? counted(pictures.length, 'media') : undefined}
      onPress={onPress}
    />
  );
}

/**
 * A kind without a `sign` shows the record's own picture; one with a `sign` shows that instead.
 * The type includes undefined so that code using the table has to handle a document type it
 * doesn't list.
 */
const LOOKS: { [kind: string]: { icon: string; sign?: Picture } | undefined } = {
  img: { icon: 'image' },
  pdf: { icon: 'file', sign: IMG_PDF_TEMP },
  link: { icon: 'link', sign: IMG_LINK_TEMP },
};

export function TrainingCard({ item, onPress }: CardProps<TrainingMaterialRecord>) {
  // For an unlisted type this is undefined: the card then tries the record's `source`, takes the
  // link icon and label, and gets no `onPress`.
  const look = LOOKS[item.document_type];
  // Built inside the component so that `language.image` is read at each render, not once when the
  // module loads. The 'link' type has no entry and gets its label from the fallback.
  const names: { [kind: string]: string | undefined } = { img: language.image, pdf: 'PDF' };
  return (
    <MaterialCard
      title={item.title}
      created={item.created_time}
      source={look?.sign === undefined ? item.source : undefined}
      sign={look?.sign}
      icon={look?.icon ?? 'link'}
      kind={names[item.document_type] ?? language.link}
      onPress={look && onPress}
    />
  );
}

/**
 * The picture is taken out of the layout to fill the area, and the card's hidden overflow cuts it
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m, borderRadius: 10, overflow: 'hidden' },
  area: { height: 160, alignItems: 'center', justifyContent: 'center', backgroundColor: WHITE1 },
  picture: { position: 'absolute', inset: 0 },
  sign: { width: 96, height: 96 },
  badge: {
    position: 'absolute',
    top: SPACE.s,
    left: SPACE.s,
    width: 32,
    height: 32,
    backgroundColor: WHITE,
    ...SHADOW.card,
  },
  texts: { gap: SPACE.xs, padding: SPACE.m },
  date: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  calendar: { width: 18, height: 18 },
});
