import type { ProductRecord } from '@/actions/ServiceFacade';
import { productBody, unitLabel, type ProductLists } from '../../shared/body';
import { productValues, type FieldRows, type ProductFormState } from '../../shared/fields';
import type { TextKey } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { formatWithLocale, isOn, sameId } from '@/utils';

export type ProfileSection = { key: string; title: TextKey; fields: FieldRows };

const price: ProfileSection = {
  key: 'price',
  title: 'price',
  fields: [
    ['sellPrice', 'sellPriceOnline'],
    ['buyPrice', 'marketPrice'],
    'comission',
    'isComissionPercentage',
    ['minOrder', 'maxOrder'],
    'isDynamicPrice',
  ],
};

const inventory: ProfileSection = {
  key: 'inventory',
  title: 'stock',
  fields: ['trackInventory', 'outStock', ['holdQty', 'qtyFastMoving'], 'measurementUnit'],
};

const more: ProfileSection[] = [
  {
    key: 'additional_category',
    title: 'productDetail.labels',
    fields: ['isFeatured', 'isSale', 'isPreorder', 'isNewRelease', 'isPopular', 'isRawMaterial'],
  },
  { key: 'shipping', title: 'shipping', fields: ['requireShipping', 'weight'] },
  { key: 'descriptions', title: 'description', fields: ['description'] },
  { key: 'notes', title: 'notes', fields: ['notes'] },
  { key: 'seo', title: 'modGlobal.seo', fields: ['metaKeywords', 'metaDescription'] },
];

const publishing = (key: string, fields: FieldRows): ProfileSection => ({
  key,
  title: 'productForm.publishing',
  fields,
});

/** The profile sections for each kind of store, in display order. */
export const SECTIONS: Record<StoreKind, ProfileSection[]> = {
  plain: [
    price,
    { ...inventory, fields: [...inventory.fields, 'lowStockAlert'] },
    publishing('availability', ['isReadyPublish', 'publishDate', 'isPublishedKiosk', 'posHidden']),
    { key: 'sales', title: 'seri', fields: ['sales'] },
    ...more,
  ],
  franchisor: [
    price,
    {
      key: 'franchisor',
      title: 'productForm.outlets',
      fields: [
        'sellToBranch',
        ['sellPriceLevel1', 'sellPriceLevel2'],
        ['sellPriceLevel3', 'sellPriceLevel4'],
        'sellPriceLevel5',
        'mustBuy',
        'isReadyPublish',
        'publishDate',
      ],
    },
    inventory,
    publishing('publish', ['posHidden']),
    ...more,
  ],
  franchisee: [
    price,
    inventory,
    publishing('publish', ['isReadyPublish', 'publishDate', 'posHidden']),
    ...more,
  ],
};

type Lists = Partial<ProductLists>;

/** The publish date defaults to today. */
export function profileValues(product: ProductRecord, { units, groups }: Lists): ProductFormState {
  const unit = units?.find(({ id }) => sameId(id, product.uom));
  return {
    ...productValues(product, groups),
    publishDate: formatWithLocale(product.published_date) || formatWithLocale(),
    measurementUnit: unit ? unitLabel(unit) : (product.uom ?? ''),
  };
}

/** The publish date is sent only for a published product. */
export function sectionBody({ fields }: ProfileSection, values: ProductFormState, { units }: Lists) {
  const isSent = (name: string) => name !== 'publishDate' || isOn(values.isReadyPublish);
  return productBody(fields.flat().filter(isSent), values, { units });
}
