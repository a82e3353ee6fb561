import { Image } from 'expo-image';
import { MenuStack, screen, useRights, type MenuScreen } from '@/components/SharedComponents';
import { KINDS, type Kind } from './kinds';

const list = screen(() => import('./SpecialList'), 'SpecialList');

const iconOf = ({ icon }: Kind): Pick<MenuScreen, 'icon' | 'iconCustom'> =>
  typeof icon === 'string'
    ? { icon: { name: icon } }
    : {
        iconCustom: (isCurrent) => (
          <Image source={icon[isCurrent ? 1 : 0]} contentFit="contain" style={{ width: 24, height: 14 }} />
        ),
      };

/** The special lists that the user may see, one at a time. */
export function SpecialStack() {
  const can = useRights();
  return (
    <MenuStack
      bottom={68}
      screens={Object.entries(KINDS).map(([route, kind]) => ({
        route,
        title: kind.title,
        ...iconOf(kind),
        screen: list,
        shown: can({ permission: { module: kind.module, feature: 'index' } }),
      }))}
    />
  );
}
