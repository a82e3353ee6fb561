import { UPDATE_OPEN_PURCHASE_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { Modal, ShareInput, SheetForm, submitTo, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { discountBody } from './newLine';

type Props = { purchase: PurchaseRecord; isVisible: boolean; onClose: () => void; reload: () => unknown };

export const DiscountSheet = ({ isVisible, ...props }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={props.onClose} backdropOpacity={0.4}>
    <Fields {...props} />
  </Modal>
);

function Fields({ purchase, onClose, reload }: Omit<Props, 'isVisible'>) {
  const wasPercent = isOn(purchase.has_discount);
  const { values, set } = useDraft({
    isPercent: wasPercent,
    discount: Number(wasPercent ? purchase.discount_percent : purchase.discount_amount) || 0,
  });

  async function save() {
    const body = discountBody(purchase, values.isPercent, values.discount);
    const result = await submitTo(['purchase', purchase.id], () =>
      UPDATE_OPEN_PURCHASE_ACTION(body, purchase.id),
    );
    if (result.status) await reload();
    return result;
  }

  return (
    <SheetForm title={language.discount} onSave={save} onClose={onClose}>
      <ShareInput
        title={values.isPercent ? language.percentage : language.amount}
        currency={purchase.currency_id}
        whole={values.isPercent ? 100 : Number(purchase.subtotal) || undefined}
        value={values.discount}
        onChange={(discount) => set({ discount })}
        isPercentage={values.isPercent}
        onSwitch={(isPercent) => isPercent !== values.isPercent && set({ isPercent, discount: 0 })}
      />
    </SheetForm>
  );
}
