import { useState } from 'react';
import type { VariantBody } from '@/actions/ServiceFacade';
import { usePhotos } from '@/components/SharedComponents';
import { freeQuestion, onlinePrice, toProductBody, type ProductFormKind } from '../shared/body';
import { productValues } from '../shared/fields';
import { useProductDraft } from '../shared/useProductDraft';
import { useProductLookups } from '../shared/useProductLookups';
import { variantLabel, type VariantRow, type VariantSetupParams, type VariantType } from '../shared/variants';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';

const EMPTY = productValues();

/** State of the create form: fields, photos, and the variants returned by the variant screen. */
export function useNewProduct(form: ProductFormKind) {
  const hasOnlineShop = isOn(useSelectedStore().is_onlineshop);
  const lookups = useProductLookups();
  const draft = useProductDraft(EMPTY);
  const photos = usePhotos();
  const [variants, setVariants] = useState<{
    bodies: VariantBody[];
    rows: VariantRow[];
    types: VariantType[];
  }>({ bodies: [], rows: [], types: [] });
  const { values } = draft;
  const hasVariant = isOn(values.hasVariant);

  const setup: VariantSetupParams = {
    types: variants.types,
    initialVariants: variants.rows,
    setInitialVariants: (bodies, rows, types) => setVariants({ bodies, rows, types }),
    sellPrice: values.sellPrice,
    sellPriceOnline: onlinePrice(values, hasOnlineShop),
    buyPrice: values.buyPrice,
    marketPrice: values.marketPrice,
    track_inventory: isOn(values.trackInventory),
  };

  const body = {
    ...toProductBody(form, values, lookups.lists, { hasOnlineShop }),
    ...(hasVariant && variants.types.length > 0 && { variant_label: variantLabel(variants.types) }),
  };

  return {
    form,
    draft,
    lookups,
    photos,
    variants: variants.bodies,
    hasVariant,
    setup,
    body,
    lacksVariants: () =>
      hasVariant && variants.bodies.length === 0 ? language.productForm.variantsNeeded : undefined,
    question: freeQuestion(
      values,
      (hasVariant ? variants.bodies : [body]).map(({ sell_price }) => sell_price),
      hasOnlineShop,
    ),
  };
}

export type NewProduct = ReturnType<typeof useNewProduct>;
