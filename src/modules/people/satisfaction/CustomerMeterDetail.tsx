import { Image } from 'expo-image';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LOTTIE_PENSIVE, LOTTIE_SMILE, LOTTIE_WINK } from '@/assets/faces';
import { DashedBorder, LottieAnimation, Page, Shadowed, useParams } from '@/components/SharedComponents';
import { GRAY10, GREEN_LIGHT2, IMG_PLACEHOLDER, SPACE, TextStyles } from '@/theme';
import { tryParseInt } from '@/utils';
import { StarScore } from './StarScore';

const WELL = 4;

function faceOf(value?: string | null) {
  const rating = tryParseInt(value);
  if (rating < WELL) return LOTTIE_PENSIVE;
  return rating === WELL ? LOTTIE_WINK : LOTTIE_SMILE;
}

export function CustomerMeterDetail() {
  const answer = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'CUSTOMER_METER_DETAIL_SCREEN');
  const { customer_name, customer_phone, notes, customersatisfactiondetail: measures = [] } = answer;
  return (
    <Page>
      <View style={styles.head}>
        <Image source={IMG_PLACEHOLDER} style={styles.picture} />
        <View style={styles.grows}>
          <Text style={TextStyles.bold1}>{customer_name || '-'}</Text>
          {customer_phone ? <Text style={TextStyles.regular14GreyDark}>{customer_phone}</Text> : null}
        </View>
      </View>
      <Text style={[TextStyles.regular, styles.notes]}>{notes || '-'}</Text>
      {measures.length > 0 && (
        <Shadowed style={styles.card}>
          {measures.map(({ name, fsatisfaction_value }, index) => (
            <Fragment key={name}>
              {index > 0 && <DashedBorder length={32} color={GRAY10} />}
              <View style={styles.measure}>
                <Text style={[TextStyles.semiBold, styles.grows]}>{name}</Text>
                <LottieAnimation source={faceOf(fsatisfaction_value)} size={40} loop />
                <StarScore value={fsatisfaction_value} />
              </View>
            </Fragment>
          ))}
        </Shadowed>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  picture: { width: 40, height: 40, borderRadius: 20 },
  grows: { flex: 1 },
  notes: { padding: SPACE.m, borderRadius: 10, overflow: 'hidden', backgroundColor: GREEN_LIGHT2 },
  card: { borderRadius: 10, paddingHorizontal: SPACE.l },
  measure: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: SPACE.l },
});
