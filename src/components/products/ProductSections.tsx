import { View } from 'react-native';
import { textOf, type TextKey } from '@/languages';
import { Fold } from '../views/Fold';
import { offers, type ProductForm } from './body';
import { PRODUCT_FIELDS, type FieldRows } from './fields';
import { ProductFields, type ProductDraft } from './ProductFields';
import type { ProductLookups } from './useProductLookups';

/** What is always needed comes first; the rest lies in parts that open. */
const FIRST: FieldRows = ['name', ['sellPrice', 'buyPrice'], 'group', 'trackInventory', 'stockQty'];

const PARTS: { title: TextKey; fields: FieldRows }[] = [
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

export const ProductSections = ({ form, ...props }: Props) => (
  <View>
    {PARTS.map(({ title, fields }) => {
      const offered = offers(form, fields);
      const names = offered.flat().map((name) => textOf(PRODUCT_FIELDS[name].title));
      return (
        <Fold key={title} title={textOf(title)} hint={names.join(', ')}>
          <ProductFields {...props} fields={offered} />
        </Fold>
      );
    })}
  </View>
);
