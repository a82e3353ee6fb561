/*
 * Lets the seller pick one of the reasons read from the marketplace, add words of their own, and
 * send the rejection. The page is built around the record of reasons, and the button stays
 * disabled until one is picked. After a success it goes back and has the page before it read its
 * data again through `returnData`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION,
  POST_SALES_BUKALAPAK_SET_REJECTED_ACTION,
} from '@/actions/ServiceFacade';
import {
  Foot,
  Input,
  MainButton,
  Notice,
  Page,
  useOnce,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PINK_BL, TextStyles } from '@/theme';
import { ChoiceRow } from './ChoiceRow';

/** Rejects an order with one of the marketplace's reasons. */
export function BukalapakRejectOrder() {
  const { dataOrder, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_REJECT_ORDER_SCREEN');
  const { goBack } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const reasons = useRecord<string[]>(GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION);
  const [reason, setReason] = useState<string>();
  const [text, setText] = useState('');
  const texts = language.modMarketplace;

  const [reject, isSending] = useOnce(async () => {
    if (!reason) return;
    // The picked reason is always sent as `reject_reason`; the seller's words only replace
    // `reason`. With "A" picked and "  " typed, both are "A"; with " sold out " typed, `reason` is
    // "sold out" and `reject_reason` remains "A".
    const { status } = await POST_SALES_BUKALAPAK_SET_REJECTED_ACTION(
      { id: dataOrder.id, reason: text.trim() || reason, reject_reason: reason },
      { store_seller_id: dataOrder.seller_bukalapak_id },
    );
    // On failure the page stays, with choice and text kept for another try.
    if (!status) return;
    goBack();
    returnData();
  });

  return (
    <Page
      record={reasons}
      foot={
        <Foot>
          <MainButton
            title={texts.rejectOrder}
            disabled={!reason || isSending}
            onPress={() => void reject()}
            containerStyle={styles.button}
            style={{ backgroundColor: PINK_BL }}
          />
        </Foot>
      }
    >
      <Notice kind="warning" text={texts.rememberFeedBl} />
      <Text role="heading" style={TextStyles.bold}>
        Pilih alasan penolakan pesanan :
      </Text>
      <View role="radiogroup">
        {reasons.data?.map((one) => (
          <ChoiceRow key={one} title={one} isChosen={one === reason} onPress={() => setReason(one)} />
        ))}
      </View>
      <Input multiline placeholder={texts.inputReason} value={text} onChangeText={setText} />
    </Page>
  );
}

const styles = StyleSheet.create({ button: { flex: 1, height: 44 } });
