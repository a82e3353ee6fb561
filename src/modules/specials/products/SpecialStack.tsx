import { Image } from 'expo-image';
import { MenuStack, screen, useRights, type MenuScreen } from '@/components/SharedComponents';
import { SPECIAL_KINDS, type SpecialKind } from './kinds';

const lists = () => import('./SpecialList');

/** In menu order. */
const LISTS = [
  { route: 'FEATURED_SCREEN', kind: SPECIAL_KINDS.featured, screen: screen(lists, 'FeaturedSpecials') },
  {
    route: 'LATEST_RELEASE_SCREEN',
    kind: SPECIAL_KINDS.latestRelease,
    screen: screen(lists, 'LatestReleaseSpecials'),
  },
  { route: 'SALE_SCREEN', kind: SPECIAL_KINDS.sale, screen: screen(lists, 'SaleSpecials') },
  { route: 'POPULAR_SCREEN', kind: SPECIAL_KINDS.popular, screen: screen(lists, 'PopularSpecials') },
  {
    route: 'EMPTY_STOCK_SCREEN',
    kind: SPECIAL_KINDS.emptyStock,
    screen: screen(lists, 'EmptyStockSpecials'),
  },
  { route: 'PRE_ORDER_SCREEN', kind: SPECIAL_KINDS.preOrder, screen: screen(lists, 'PreOrderSpecials') },
  {
    route: 'RAW_MATERIAL_SCREEN',
    kind: SPECIAL_KINDS.rawMaterial,
    screen: screen(lists, 'RawMaterialSpecials'),
  },
];

const iconOf = ({ icon }: SpecialKind): Pick<MenuScreen, 'icon' | 'iconCustom'> =>
  typeof icon === 'string'
    ? { icon: { name: icon } }
    : {
        iconCustom: (isCurrent) => (
          <Image source={icon[isCurrent ? 1 : 0]} contentFit="contain" style={{ width: 24, height: 14 }} />
        ),
      };

export function SpecialStack() {
  const can = useRights();
  return (
    <MenuStack
      bottom={68}
      screens={LISTS.map(({ kind, ...list }) => ({
        ...list,
        title: kind.title,
        ...iconOf(kind),
        shown: can({ permission: { module: kind.module, feature: 'index' } }),
      }))}
    />
  );
}
