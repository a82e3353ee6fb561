import type { ReactNode } from 'react';
import {
  Fold,
  FormSection,
  Input,
  InputDate,
  Pair,
  SwitchLabel,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { canSeeBuyPrice, type PacketFlag, type PacketNumber, type PacketValues } from './packet';

type Props = {
  draft: Draft<PacketValues>;
  /** The product picker, in forms where the contents are editable. */
  children?: ReactNode;
};

export function PacketFields({ draft, children }: Props) {
  const { values, set, text, flag } = draft;
  const store = useSelectedStore();
  const isOnlineShop = isOn(store.is_onlineshop);
  const { modGlobal, modProduct } = language;

  const number = (name: PacketNumber, title: string, hasCurrency = false) => (
    <Input
      decimal
      currency={hasCurrency}
      title={title}
      value={values[name] ?? ''}
      onChangeText={(typed) => set({ [name]: typed })}
    />
  );
  const money = (name: PacketNumber, title: string) => number(name, title, true);
  const choice = (name: PacketFlag, label: string) => <SwitchLabel label={label} {...flag(name)} />;

  return (
    <>
      <FormSection title={modProduct.comboInfo}>
        <Input title={`${modProduct.nameCombo} *`} {...text('name')} />
        <Input title={modProduct.skuBarcode} {...text('sku')} />
        <Input multiline title={modProduct.comboDesc} {...text('description')} />
      </FormSection>
      {children}
      <FormSection title={modGlobal.price}>
        <Pair>
          {isOnlineShop && money('sell_price', `${modGlobal.onlineSellPrice} *`)}
          {money('sell_price_pos', `${modGlobal.shopSellPrice} *`)}
        </Pair>
        <Pair>
          {canSeeBuyPrice(store) && money('buy_price', modGlobal.buyPrice)}
          {isOnlineShop && money('market_price', modProduct.marketPrice)}
        </Pair>
        {isOnlineShop && (
          <Pair>
            {number('min_order', language.minOrder2)}
            {number('max_order', language.maxOrder2)}
          </Pair>
        )}
        {money('comission', modGlobal.commision)}
        {choice('pos_sell_price_dynamic', modProduct.dynamicSellPriceQ)}
      </FormSection>
      <FormSection title={modGlobal.published}>
        {choice('published', modProduct.readyPublish)}
        {isOn(values.published) && (
          <InputDate
            title={modProduct.sellDate}
            value={values.published_date}
            onChange={(published_date) => set({ published_date })}
          />
        )}
        {choice('published_kiosk', language.availableKiosk)}
        {choice('pos_hidden', language.notAvailableOfflinePOS)}
      </FormSection>
      <Fold
        title={modProduct.additionalInfo}
        hint={[modGlobal.inventory, modGlobal.loyaltyPoints, modGlobal.shipping, modGlobal.tax].join(', ')}
      >
        {choice('is_out_stock', modProduct.isOutOfStock)}
        {number('loyalty_points', modProduct.loyaltyPurchase)}
        {choice('require_shipping', modProduct.reqShipping)}
        {isOn(values.require_shipping) && number('weight', modGlobal.productWeight)}
        {choice('non_taxable', modProduct.nonTaxable)}
        {isOnlineShop && (
          <>
            <Input title={modGlobal.metaKey} {...text('meta_keywords')} />
            <Input multiline title={modGlobal.metaDesc} {...text('meta_description')} />
          </>
        )}
      </Fold>
    </>
  );
}
