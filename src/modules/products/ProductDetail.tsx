import { useEffect, useEffectEvent } from 'react';
import { useOpenProduct } from './shared/useOpenProduct';
import { screen, TabShell, useHeaderTitle, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { storeKind } from '@/services/rights';
import { useSelectedStore } from '@/state/hooks';

const loadProfile = () => import('./detail/profile/DetailProduct');
const profiles = {
  plain: screen(loadProfile, 'DetailProduct'),
  franchisor: screen(loadProfile, 'DetailProductFranchisor'),
  franchisee: screen(loadProfile, 'DetailProductFranchisee'),
};
const loadVariants = () => import('./variants/Variants');
const variants = {
  plain: screen(loadVariants, 'Variants'),
  franchisor: screen(loadVariants, 'VariantsFranchisor'),
  franchisee: screen(loadVariants, 'VariantsFranchisee'),
};
const ingredients = {
  plain: screen(() => import('./ingredients/Ingredients'), 'Ingredients'),
  franchisor: screen(() => import('./ingredients/IngredientGroups'), 'IngredientsFranchisor'),
  franchisee: screen(() => import('./ingredients/IngredientGroups'), 'IngredientsFranchisee'),
};
const priceTiers = screen(() => import('./priceTiers/PriceTiers'), 'PriceTiers');
const orderNotes = screen(() => import('./detail/orderNotes/OrderNotes'), 'OrderNotes');
const seri = screen(() => import('./detail/seri/Seri'), 'Seri');
const tied = screen(() => import('./detail/TiedProducts'), 'TiedProducts');
const specifications = screen(() => import('./detail/specifications/Specifications'), 'Specifications');
const units = screen(() => import('./detail/units/Unit'), 'Unit');

export function ProductDetail() {
  const params = useParams('PRODUCT_NAVIGATOR', 'PRODUCT_DETAIL_SCREEN');
  const kind = storeKind(useSelectedStore());
  const { product, ...record } = useOpenProduct(params.id);

  /** A cached product shows immediately and is refetched. */
  const refresh = useEffectEvent(() => {
    if (record.phase === 'ready') void record.reload();
  });
  useEffect(() => refresh(), []);

  useHeaderTitle(product.name);

  return (
    <TabShell
      record={record}
      initial={params.goToTabVariant ? 'VARIANT_SCREEN' : 'DETAIL_SCREEN'}
      tabs={[
        { name: 'DETAIL_SCREEN', title: language.profile, screen: profiles[kind] },
        {
          name: 'VARIANT_SCREEN',
          title: language.sections.variants,
          screen: variants[kind],
          params: { ...params, idProductNotification: params.id },
        },
        { name: 'INGREDIENTS_SCREEN', title: language.ingredients, screen: ingredients[kind] },
        { name: 'ORDER_NOTE_SCREEN', title: language.orderNote, screen: orderNotes },
        { name: 'PRICE_TIER_SCREEN', title: language.priceTiersTitle, screen: priceTiers },
        { name: 'SERI_SCREEN', title: language.seri, screen: seri },
        { name: 'TIED_SCREEN', title: language.tied, screen: tied },
        { name: 'SPECIFICATION_SCREEN', title: language.specifications, screen: specifications },
        { name: 'UNIT_SCREEN', title: language.unit, screen: units },
      ].map((tab) => ({ params, ...tab }))}
    />
  );
}
