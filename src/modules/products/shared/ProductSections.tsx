import { StyleSheet, View } from 'react-native';
import { Fold } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import { GRAY1 } from '@/theme';
import { isOn } from '@/utils/values';
import { offeredFields, type ProductFormKind } from './body';
import { PRICE_LEVEL_FIELDS, PRODUCT_FIELDS, type FieldName, type FieldRows } from './fields';
import { ProductFields, type ProductDraft } from './ProductFields';
import type { ProductLookups } from './useProductLookups';

/** The essential fields, shown above the collapsible sections. */
const FIRST: FieldRows = [
  'name',
  ['sellPrice', 'sellPriceOnline'],
  'sameSellPrice',
  'buyPrice',
  'group',
  ['sku', 'barcode'],
  'trackInventory',
  'stockQty',
  'hasVariant',
];

const PARTS: { title: TextKey; fields: FieldRows; startsOpen?: boolean }[] = [
  {
    title: 'productForm.outlets',
    startsOpen: true,
    fields: [
      'sellToBranch',
      ['sellPriceLevel1', 'sellPriceLevel2'],
      ['sellPriceLevel3', 'sellPriceLevel4'],
      'sellPriceLevel5',
      'mustBuy',
    ],
  },
  {
    title: 'modProduct.classifications',
    fields: ['alt_name', 'brand', 'condition', 'measurementUnit', 'collections'],
  },
  {
    title: 'productForm.prices',
    fields: ['marketPrice', 'comission', 'isDynamicPrice', 'tax'],
  },
  {
    title: 'productForm.stockShipping',
    fields: [['lowStockAlert', 'qtyFastMoving'], 'outStock', 'requireShipping', 'weight'],
  },
  { title: 'productForm.orders', fields: [['minOrder', 'maxOrder'], 'loyaltyPoint'] },
  { title: 'productForm.texts', fields: ['description', 'notes'] },
  {
    title: 'productForm.publishing',
    fields: ['isReadyPublish', 'publishDate', 'posHidden', 'isNewRelease'],
  },
  { title: 'modGlobal.seoFull', fields: ['metaKeywords', 'metaDescription'] },
];

/** Hidden for a product with variants, since those have their own price levels. */
const isLevel = (name?: FieldName) => PRICE_LEVEL_FIELDS.some((level) => level === name);

type Props = { form: ProductFormKind; draft: ProductDraft; lookups: ProductLookups };

export const FirstFields = ({ form, ...props }: Props) => (
  <ProductFields {...props} fields={offeredFields(form, FIRST)} />
);

/** The collapsible sections of a product form, below `FirstFields`. */
export function ProductSections({ form, draft, lookups }: Props) {
  const hasVariant = isOn(draft.values.hasVariant);
  return (
    <View style={styles.parts}>
      {PARTS.map(({ title, fields, startsOpen }) => {
        const offered = offeredFields(form, fields).filter(([name]) => !hasVariant || !isLevel(name));
        if (offered.length === 0) return null;
        const names = offered.flat().map((name) => textOf(PRODUCT_FIELDS[name].title));
        return (
          <Fold key={title} title={textOf(title)} hint={names.join(', ')} startsOpen={startsOpen}>
            <ProductFields draft={draft} lookups={lookups} fields={offered} />
          </Fold>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ parts: { borderTopWidth: 1, borderTopColor: GRAY1 } });
