import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_RETURN_ORDER_ACTION,
  UPDATE_RETURN_ORDER_ADDITIONAL_ACTION,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import { Icon, Input, Modal, SheetForm, Sum, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { GRAY1, ITALIC, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props = { retur: SalesReturnRecord };

/** A return's totals; the additional cost is editable while it is pending. */
export function ReturnSums({ retur }: Props) {
  const [isEditing, setEditing] = useState(false);
  const close = () => setEditing(false);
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
      <Modal isVisible={isEditing} onClose={close} backdropOpacity={0.4}>
        <CostForm retur={retur} onClose={close} />
      </Modal>
    </View>
  );
}

const costOf = ({ additional_amount, additional_description }: SalesReturnRecord) => ({
  additional_amount: additional_amount ?? 0,
  additional_description: additional_description ?? '',
});

const saveCost = update(UPDATE_RETURN_ORDER_ADDITIONAL_ACTION, {
  read: ({ return_id }: { return_id: Id }) => GET_RETURN_ORDER_ACTION(return_id),
  values: costOf,
  body: (values, _retur, place) => ({ ...place, ...values }),
});

function CostForm({ retur, onClose }: Props & { onClose: () => void }) {
  const draft = useDraft(costOf(retur));
  return (
    <SheetForm
      title={language.additionalCost}
      onSave={() => saveCost(draft, { return_id: retur.id })}
      onClose={onClose}
    >
      <Input
        decimal
        title={language.amount}
        currency={retur.currency_id || true}
        {...draft.text('additional_amount')}
      />
      <Input multiline title={language.description} {...draft.text('additional_description')} />
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  sums: { paddingTop: SPACE.s, borderTopWidth: 1, borderTopColor: GRAY1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cog: { width: 32, height: 36, marginLeft: -SPACE.s },
  cost: { flex: 1 },
  purpose: { fontFamily: ITALIC, paddingBottom: SPACE.xs },
});
