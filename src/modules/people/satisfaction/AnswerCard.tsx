import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { CustomerSatisfactionResult } from '@/actions/ServiceFacade';
import { Shadowed, Touch } from '@/components/SharedComponents';
import { IMG_PLACEHOLDER, SPACE, TextStyles, WHITE2 } from '@/theme';
import { StarScore } from './StarScore';

type Props = { answer: CustomerSatisfactionResult; onPress: () => void };

export const AnswerCard = ({ answer, onPress }: Props) => (
  <Shadowed style={styles.card}>
    <Touch onPress={onPress} pressedOpacity={0.8} style={styles.face}>
      <View style={styles.head}>
        <Image source={IMG_PLACEHOLDER} style={styles.picture} />
        <View style={styles.grows}>
          {answer.order_no ? <Text style={TextStyles.bold}>{answer.order_no}</Text> : null}
          {answer.customer_name ? <Text style={TextStyles.semiBold}>{answer.customer_name}</Text> : null}
          <Text style={TextStyles.regularSmallGreyDark}>{answer.fcreated_time}</Text>
        </View>
      </View>
      <Text style={[TextStyles.regular, styles.box]}>{answer.notes || '-'}</Text>
      <View style={styles.box}>
        {answer.customersatisfactiondetail?.map(({ name, fsatisfaction_value }) => (
          <View key={name} style={styles.measure}>
            <Text style={[TextStyles.regular14GreyDark, styles.grows]}>{name}</Text>
            <StarScore value={fsatisfaction_value} />
          </View>
        ))}
      </View>
    </Touch>
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m, borderRadius: 10 },
  face: { gap: SPACE.s, padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  picture: { width: 40, height: 40, borderRadius: 20 },
  grows: { flex: 1 },
  box: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.s, borderRadius: 8, backgroundColor: WHITE2 },
  measure: { minHeight: 28, flexDirection: 'row', alignItems: 'center' },
});
