import { useState } from 'react';
import { UPDATE_OPEN_PURCHASE_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { Modal, ShareInput, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing, update } from '@/services/update';
import type { Id } from '@/state/records';
import { readPurchase } from '../purchaseRules';
import { discountBody, type PurchaseDiscount } from './newLine';

type Props = { purchase: PurchaseRecord; isVisible: boolean; onClose: () => void };

const saveDiscount = update(UPDATE_OPEN_PURCHASE_ACTION, {
  read: (id: Id) => readPurchase({ id }),
  // The purchase doesn't tell its discount, not even that it has none.
  values: (): PurchaseDiscount => ({ isPercent: false, discount: NaN }),
  body: discountBody,
});

export const DiscountSheet = ({ isVisible, ...props }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={props.onClose} backdropOpacity={0.4}>
    <Fields {...props} />
  </Modal>
);

function Fields({ purchase, onClose }: Omit<Props, 'isVisible'>) {
  const [isPercent, setPercent] = useState(false);
  const [discount, setDiscount] = useState<number>();
  const save = () => saveDiscount(changing({ isPercent, discount }), purchase.id);
  return (
    <SheetForm title={language.discount} onSave={discount === undefined ? undefined : save} onClose={onClose}>
      <ShareInput
        title={isPercent ? language.percentage : language.amount}
        currency={purchase.currency_id}
        whole={isPercent ? 100 : Number(purchase.subtotal) || undefined}
        value={discount ?? ''}
        onChange={setDiscount}
        isPercentage={isPercent}
        onSwitch={(toPercent) => {
          setPercent(toPercent);
          setDiscount(undefined);
        }}
      />
    </SheetForm>
  );
}
