import { UPDATE_OPEN_PURCHASE_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { Modal, ShareInput, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { readPurchase } from '../purchaseRules';
import { discountBody, discountOf } from './newLine';

type Props = { purchase: PurchaseRecord; isVisible: boolean; onClose: () => void };

const saveDiscount = update(UPDATE_OPEN_PURCHASE_ACTION, {
  read: (id: Id) => readPurchase({ id }),
  values: discountOf,
  body: discountBody,
  choices: [['isPercent', 'discount']],
});

export const DiscountSheet = ({ isVisible, ...props }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={props.onClose} backdropOpacity={0.4}>
    <Fields {...props} />
  </Modal>
);

function Fields({ purchase, onClose }: Omit<Props, 'isVisible'>) {
  const draft = useDraft(discountOf(purchase));
  const { values, set } = draft;
  return (
    <SheetForm title={language.discount} onSave={() => saveDiscount(draft, purchase.id)} onClose={onClose}>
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
