import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_CUSTOMER_LOYALTY_ACTION,
  type CustomerRecord,
  type LoyaltyPointEntry,
} from '@/actions/ServiceFacade';
import { Fact, Icon, ListScreen, ListSheet, Modal, Row, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, IMG_LOYALTY, SPACE, TextStyles } from '@/theme';
import { tryParseInt } from '@/utils';

type Props = {
  isVisible: boolean;
  customer: Pick<CustomerRecord, 'id' | 'fbalance_points'>;
  onClose: (applied: false) => void;
};

const earned = ({ earned_points }: LoyaltyPointEntry) => `+${tryParseInt(earned_points)}`;

export function ModalPoint({ isVisible, customer, onClose }: Props) {
  const [entry, setEntry] = useState<LoyaltyPointEntry>();
  const list = usePagedList((query) => GET_CUSTOMER_LOYALTY_ACTION(query, customer.id), {
    key: customer.id,
    query: { search: '' },
    enabled: isVisible,
  });
  return (
    <ListSheet isVisible={isVisible} onClose={() => onClose(false)} title={language.total_loyalty_point}>
      <ListScreen
        list={list}
        search
        empty={language.no_loyalty_point}
        top={
          <View style={styles.head}>
            <Image source={IMG_LOYALTY} contentFit="contain" style={styles.picture} />
            <Text style={TextStyles.bold4}>{customer.fbalance_points || 0} pts</Text>
          </View>
        }
      >
        {(one) => (
          <Row
            title={`#${one.order_no || '-'}`}
            subtitle={one.earned_date || '-'}
            right={<Text style={[TextStyles.bold, styles.earned]}>{earned(one)} pts</Text>}
            onPress={() => setEntry(one)}
          />
        )}
      </ListScreen>
      <Modal isVisible={entry !== undefined} onClose={() => setEntry(undefined)} style={styles.card}>
        {entry && (
          <>
            <View style={styles.title}>
              <Text role="heading" style={[TextStyles.bold2, styles.grows]}>
                {language.detailOrder}
              </Text>
              <Icon name="x" label="done" onPress={() => setEntry(undefined)} />
            </View>
            <Fact label={language.orderNo} value={entry.order_no || '-'} />
            <Fact label={language.receivedPoint} value={earned(entry)} color={GREEN1} />
            <Fact label={language.people.pointsUsed} value={`${-tryParseInt(entry.redeemed_points)}`} />
            <Fact label={language.date} value={entry.earned_date || '-'} />
            <Fact label={language.rest} value={`${tryParseInt(entry.balance_points)} pts`} />
          </>
        )}
      </Modal>
    </ListSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.m },
  picture: { width: 56, height: 56 },
  earned: { color: GREEN1 },
  card: { padding: SPACE.l },
  title: { flexDirection: 'row', alignItems: 'center', marginBottom: SPACE.s },
  grows: { flex: 1 },
});
