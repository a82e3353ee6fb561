import { StyleSheet, View } from 'react-native';
import { textOf, type TextKey } from '@/languages';
import { GRAY1 } from '@/theme';
import { Fold } from '../views/Fold';
import { offers, type ProductForm } from './body';
import { PRODUCT_FIELDS, type FieldRows } from './fields';
import { ProductFields, type ProductDraft } from './ProductFields';
import type { ProductLookups } from './useProductLookups';

/** What is always needed comes first; the rest lies in parts that open. */
const FIRST: FieldRows = [
  'name',
  ['sellPrice', 'buyPrice'],
  'group',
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
    title: 'productForm.codes',
    fields: [['sku', 'barcode'], 'alt_name', 'brand', 'condition', 'measurementUnit', 'collections'],
  },
  {
    title: 'productForm.prices',
    fields: ['sameSellPrice', 'sellPriceOnline', 'marketPrice', 'comission', 'isDynamicPrice', 'tax'],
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

type Props = { form: ProductForm; draft: ProductDraft; lookups: ProductLookups };

export const FirstFields = ({ form, ...props }: Props) => (
  <ProductFields {...props} fields={offers(form, FIRST)} />
);

export function ProductSections({ form, draft, lookups }: Props) {
  return (
    <View style={styles.parts}>
      {PARTS.map(({ title, fields, startsOpen }) => {
        const offered = offers(form, fields);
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
