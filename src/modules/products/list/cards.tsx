import { levelRange } from '../shared/outletPrices';
import { CheckBox, StockStatus } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn, toMoney } from '@/utils';
import { useCanEditProducts } from '../useCanEditProducts';
import { ProductCard, type CardProps } from './ProductCard';
import { StockStatusFranchisor } from './StockStatusFranchisor';
import { VariantRow } from './VariantList';

type Selectable = CardProps & { pick: { isPicked: boolean; toggle: () => void } };

export function CardProduct({ item, pick }: Selectable) {
  const mayChange = useCanEditProducts();
  return (
    <ProductCard
      item={item}
      stock={<StockStatus product={item} />}
      prices={[
        [language.storePrice, item.fsell_price_pos],
        [language.onlinePrice, item.fsell_price],
      ]}
      variant={(variant) => (
        <VariantRow
          name={variant.name}
          code={variant.sku || (variant.barcode && (variant.variant_barcode || '-'))}
          stock={
            <StockStatus
              product={variant}
              parent_track_inventory={item.track_inventory}
              parent_out_of_stock={item.is_out_stock}
            />
          }
          price={variant.fsell_price_pos}
          second={variant.fsell_price}
        />
      )}
      corner={mayChange && <CheckBox aria-label={item.name} value={pick.isPicked} onChange={pick.toggle} />}
    />
  );
}

export function CardProductFranchisor({ item }: CardProps) {
  const { product_franchisor: franchisor, track_inventory, low_stock_alert } = item;
  return (
    <ProductCard
      item={item}
      copyScreen="COPY_PRODUCT_FRANCHISOR_SCREEN"
      badge={isOn(franchisor?.must_buy) && language.modGlobal.required}
      stock={<StockStatusFranchisor product={item} />}
      prices={[
        [language.modProduct.sellingPriceOutlet, levelRange(franchisor)],
        [language.modProduct.sellingPriceBranch, toMoney(franchisor?.sell_to_branch)],
      ]}
      variant={(variant) => (
        <VariantRow
          name={variant.name}
          stock={<StockStatusFranchisor product={{ ...variant, track_inventory, low_stock_alert }} />}
          price={levelRange(variant.product_franchisor)}
        />
      )}
    />
  );
}

/** An outlet can't delete products that come from its franchisor. */
export function CardProductFranchisee({ item }: CardProps) {
  const { track_inventory, low_stock_alert } = item;
  const isFromFranchisor = isOn(item.is_product_from_franchisor);
  return (
    <ProductCard
      item={item}
      isDeleteLocked={isFromFranchisor}
      badge={isFromFranchisor && language.modGlobal.franchisor}
      stock={<StockStatusFranchisor product={item} />}
      prices={[
        [language.modProduct.dynamicSellPriceS2, toMoney(item.sell_price_pos)],
        [language.modProduct.buyPrice, toMoney(item.buy_price)],
      ]}
      variant={(variant) => (
        <VariantRow
          name={variant.name}
          stock={<StockStatusFranchisor product={{ ...variant, track_inventory, low_stock_alert }} />}
          price={toMoney(variant.sell_price_pos)}
          second={toMoney(variant.buy_price)}
        />
      )}
    />
  );
}
