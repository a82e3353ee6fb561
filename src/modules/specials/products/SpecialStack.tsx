import { Image } from 'expo-image';
import { MenuStack, screen, useRights, type MenuScreen } from '@/components/SharedComponents';
import { SPECIAL_KINDS, type SpecialKind } from './kinds';

const lists = () => import('./SpecialList');

const list = (
  kind: keyof typeof SPECIAL_KINDS,
  route: string,
  name: keyof Awaited<ReturnType<typeof lists>>,
) => ({ route, kind: SPECIAL_KINDS[kind], screen: screen(lists, name) });

/** In menu order. */
const LISTS = [
  list('featured', 'FEATURED_SCREEN', 'FeaturedSpecials'),
  list('latestRelease', 'LATEST_RELEASE_SCREEN', 'LatestReleaseSpecials'),
  list('sale', 'SALE_SCREEN', 'SaleSpecials'),
  list('popular', 'POPULAR_SCREEN', 'PopularSpecials'),
  list('emptyStock', 'EMPTY_STOCK_SCREEN', 'EmptyStockSpecials'),
  list('preOrder', 'PRE_ORDER_SCREEN', 'PreOrderSpecials'),
  list('rawMaterial', 'RAW_MATERIAL_SCREEN', 'RawMaterialSpecials'),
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
