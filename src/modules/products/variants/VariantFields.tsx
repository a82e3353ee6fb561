import { Text } from 'react-native';
import { CommissionInput } from '../shared/CommissionInput';
import { commaError, Input, liveError, Pair, SwitchLabel, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { TextStyles } from '@/theme';
import { isOn } from '@/utils/values';
import type { EditValues } from './editValues';
import { OutletPrices } from './OutletPrices';
import { useHelpToggle } from './useHelpToggle';

type Props = {
  kind: StoreKind;
  /** The names of the variant types. */
  types: string[];
  draft: Draft<EditValues>;
  disabled: boolean;
  /** The product's stock is tracked. */
  hasStock: boolean;
};

export function VariantFields({ kind, types, draft, disabled, hasStock }: Props) {
  const { values, set, text, flag } = draft;
  const explained = useHelpToggle();
  const isPlain = kind === 'plain';

  const money = (name: 'sell_price_pos' | 'sell_price' | 'buy_price' | 'market_price', title: string) => (
    <Input decimal currency disabled={disabled} title={title} {...text(name)} />
  );
  const option = (type: string, place: number) => (
    <Input
      key={type}
      title={type}
      disabled={disabled}
      {...liveError(commaError(values[`option_${place}`]))}
      {...text(`option_${place}`)}
    />
  );

  return (
    <>
      <Text role="heading" style={TextStyles.bold1}>
        {language.price}
      </Text>
      <Pair>
        {money('sell_price_pos', language.storePrice)}
        {money('sell_price', language.onlinePrice)}
      </Pair>
      <Pair>
        {money('buy_price', language.buyPrice)}
        {money('market_price', language.marketPrice)}
      </Pair>
      {kind === 'franchisor' && (
        <>
          <OutletPrices bind={(level) => text(`sell_price_level_${level}`)} {...explained(kind)} />
          <SwitchLabel label={language.modProduct.priceOnlineSame} {...flag('same_sell_price_online')} />
        </>
      )}
      {types.map(option)}
      <Input
        title={isPlain ? language.sku : language.skuBarcode}
        desc={language.sku_barcode}
        disabled={disabled}
        {...text('sku')}
      />
      {isPlain && (
        <>
          <Input title={language.productForm.barcode} {...text('barcode')} />
          <Input title={language.altName} {...text('alt_name')} />
        </>
      )}
      <CommissionInput
        disabled={disabled}
        value={values.comission ?? 0}
        onChange={(comission) => set({ comission })}
        isPercentage={isOn(values.is_comission_percentage)}
        onSwitch={flag('is_comission_percentage').onSwitch}
      />
      <Input
        decimal
        title={language.loyaltyPoint}
        desc={language.loyalty_desc}
        disabled={disabled}
        {...text('loyalty_points')}
      />
      <Input
        decimal
        title={language.weight}
        desc={language.weight_desc}
        disabled={disabled}
        {...text('weight')}
      />
      {isPlain && hasStock && (
        <>
          <Pair>
            <Input decimal title={language.alertStock} {...text('low_stock_alert')} />
            <Input decimal title={language.productForm.heldStock} {...text('hold_qty')} />
          </Pair>
          <Input decimal title={language.productForm.fastMoving} {...text('qty_fast_moving')} />
        </>
      )}
      {isPlain && <SwitchLabel label={language.modProduct.isOutOfStock} {...flag('is_out_stock')} />}
      <SwitchLabel label={language.variant_as_default} disabled={disabled} {...flag('is_default')} />
    </>
  );
}
