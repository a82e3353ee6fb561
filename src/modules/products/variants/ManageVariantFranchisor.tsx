import { useParams } from '@/components/SharedComponents';
import { FranchisorFields, newFranchisorRow } from './fields';
import { handOver } from './handOver';
import { optionsOf } from './knownTypes';
import { useHelpToggle } from './useHelpToggle';
import { VariantSetup } from './VariantSetup';

/** Variant setup while a franchisor creates a product, with branch and outlet prices. */
export function ManageVariantFranchisor() {
  const params = useParams('PRODUCT_NAVIGATOR', 'MANAGE_VARIANT_FRANCHISOR_SCREEN');
  const { sellPrice = 0, buyPrice = 0, marketPrice = null } = params;
  const explained = useHelpToggle();
  return (
    <VariantSetup
      types={params.types}
      rows={params.initialVariants}
      newRow={{
        ...newFranchisorRow,
        buy_price: buyPrice,
        pos_price: sellPrice,
      }}
      onSave={handOver(params, ({ variant_types, pos_price, ...row }, label) => ({
        ...row,
        market_price: marketPrice,
        label,
        name: variant_types.join(','),
        sell_price_pos: pos_price,
      }))}
      optionsOf={optionsOf(params.variantTypes)}
    >
      {(bind, { variant_types }) => (
        <FranchisorFields
          bind={bind}
          hasStock={Boolean(params.track_inventory)}
          {...explained(variant_types)}
        />
      )}
    </VariantSetup>
  );
}
