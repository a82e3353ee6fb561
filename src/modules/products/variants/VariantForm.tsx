import { outletPrices } from '../shared/outletPrices';
import { useStorePick } from '../shared/useStorePick';
import { ModalChecklistStore } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { FranchisorFields, newFranchisorRow, PlainFields } from './fields';
import { useHelpToggle } from './useHelpToggle';
import { useNewVariants } from './useNewVariants';
import { VariantSetup } from './VariantSetup';

export function VariantForm() {
  const { product, setup, save } = useNewVariants();
  const { checklist, scope } = useStorePick();
  return (
    <VariantSetup
      {...setup}
      newRow={{
        alt_name: '',
        sku: '',
        stock_qty: 0,
        pos_price: Number(product.sell_price_pos) || 0,
        online_price: Number(product.sell_price) || 0,
        buy_price: Number(product.buy_price) || 0,
        market_price: Number(product.market_price) || 0,
      }}
      onSave={save(scope, ({ variant_types: _options, pos_price, online_price, ...row }) => ({
        ...row,
        sell_price_pos: pos_price,
        sell_price: online_price,
      }))}
      footField={<ModalChecklistStore {...checklist} />}
    >
      {(bind) => <PlainFields bind={bind} hasStock={isOn(product.track_inventory)} />}
    </VariantSetup>
  );
}

/** A franchisor's variants are added to its own store only. */
export function VariantFormFranchisor() {
  const { product, setup, save } = useNewVariants();
  const { store_id } = useSelectedStore();
  const explained = useHelpToggle();
  return (
    <VariantSetup
      {...setup}
      newRow={{
        ...newFranchisorRow,
        buy_price: Number(product.buy_price) || 0,
        pos_price: Number(product.sell_price_pos) || 0,
      }}
      onSave={save({ to_allstore_id: 0, to_store_id: store_id }, (row) => ({
        unit: '',
        sku: row.sku,
        buy_price: row.buy_price,
        sell_price_pos: row.pos_price,
        stock_qty: row.stock_qty,
        sell_to_branch: row.sell_to_branch,
        ...outletPrices(row),
      }))}
    >
      {(bind, { variant_types }) => (
        <FranchisorFields
          bind={bind}
          hasStock={isOn(product.track_inventory)}
          {...explained(variant_types)}
        />
      )}
    </VariantSetup>
  );
}
