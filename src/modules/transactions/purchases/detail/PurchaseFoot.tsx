import { useState } from 'react';
import { DOWNLOAD_PURCHASE_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { closeThen, ModalOptions, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { MainStep, SideStep } from '../../DocumentPage';

export function PurchaseFoot({ purchase }: { purchase: PurchaseRecord }) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const [isChoosing, setChoosing] = useState(false);
  const { id, purchase_no, status } = purchase;
  const canPay = status !== 'X' && !isOn(purchase.is_paid);

  const paper = (option: string, hide_product_image: 0 | 1) => ({
    option,
    icon: { name: hide_product_image ? 'file-text' : 'image' },
    handler: () =>
      closeThen(
        () => setChoosing(false),
        () =>
          void DOWNLOAD_PURCHASE_ACTION(
            { id, hide_product_image },
            `${language.purchase}_${purchase_no}.pdf`,
          ),
      ),
  });

  return (
    <>
      <SideStep icon="download" title={language.download} onPress={() => setChoosing(true)} />
      {canPay && (
        <MainStep
          title={language.purchases.pay}
          onPress={() => stack.navigate('PURCHASE_PAYMENT_SCREEN', { id, status })}
        />
      )}
      <ModalOptions
        fitsContent
        title={language.download}
        isVisible={isChoosing}
        onClose={() => setChoosing(false)}
        options={[paper(language.purchases.withPictures, 0), paper(language.purchases.withoutPictures, 1)]}
      />
    </>
  );
}
