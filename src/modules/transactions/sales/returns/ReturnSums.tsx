import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_RETURN_ORDER_ADDITIONAL_ACTION, type SalesReturnRecord } from '@/actions/ServiceFacade';
import {
  Icon,
  Input,
  MainButton,
  Modal,
  Pair,
  SideButton,
  Sum,
  useDraft,
  type DocumentHost,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, ITALIC, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props = Pick<DocumentHost, 'change'> & { retur: SalesReturnRecord };

/** A return's totals; the additional cost is editable while it is pending. */
export function ReturnSums({ retur, change }: Props) {
  const [isEditing, setEditing] = useState(false);
  const { additional_description } = retur;
  return (
    <View style={styles.sums}>
      <Sum label={language.subtotal} value={retur.fsubtotal_amount} />
      <View style={styles.row}>
        {retur.status === 'P' && (
          <Icon
            name="settings"
            label="additionalCost"
            color={PRIMARY_COLOR}
            onPress={() => setEditing(true)}
            container={styles.cog}
          />
        )}
        <View style={styles.cost}>
          <Sum label={language.additionalCost} value={retur.fadditional_amount} />
        </View>
      </View>
      {additional_description ? (
        <Text style={[TextStyles.regularSmallGreyDark, styles.purpose]}>*{additional_description}</Text>
      ) : null}
      <Sum isTotal label={language.total} value={retur.ftotal_amount} />
      <AdditionalCost isVisible={isEditing} onClose={() => setEditing(false)} retur={retur} change={change} />
    </View>
  );
}

function AdditionalCost({
  isVisible,
  onClose,
  retur,
  change,
}: Props & { isVisible: boolean; onClose: () => void }) {
  const { values, text, reset } = useDraft({
    additional_amount: retur.additional_amount ?? 0,
    additional_description: retur.additional_description ?? '',
  });

  function cancel() {
    onClose();
    reset();
  }

  function save() {
    onClose();
    void change(() => UPDATE_RETURN_ORDER_ADDITIONAL_ACTION({ return_id: retur.id, ...values }), {
      press: `additionalCost ${JSON.stringify(values)}`,
    });
  }

  return (
    <Modal isVisible={isVisible} onClose={cancel} backdropOpacity={0.4} style={styles.dialog}>
      <Text role="heading" style={TextStyles.bold2}>
        {language.additionalCost}
      </Text>
      <Input
        decimal
        title={language.amount}
        currency={retur.currency_id || true}
        {...text('additional_amount')}
      />
      <Input multiline title={language.description} {...text('additional_description')} />
      <Pair>
        <SideButton title={language.cancel} onPress={cancel} />
        <MainButton title={language.save} onPress={save} />
      </Pair>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sums: { paddingTop: SPACE.s, borderTopWidth: 1, borderTopColor: GRAY1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cog: { width: 32, height: 36, marginLeft: -SPACE.s },
  cost: { flex: 1 },
  purpose: { fontFamily: ITALIC, paddingBottom: SPACE.xs },
  dialog: { padding: SPACE.l, gap: SPACE.l },
});
