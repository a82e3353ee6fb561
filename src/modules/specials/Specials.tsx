import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils';

const products = screen(() => import('./products/SpecialStack'), 'SpecialStack');
const collections = screen(() => import('./collections/CollectionSpecials'), 'CollectionSpecials');
const lookBooks = screen(() => import('./lookbooks/LookBookTabSpecial'), 'LookBookTabSpecial');

export function Specials() {
  const store = useSelectedStore();
  const can = useRights();
  const may = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        { name: 'SPECIAL_STACK_SCREEN', title: language.special, screen: products },
        {
          name: 'COLLECTION_SPECIAL_SCREEN',
          title: language.modGlobal.collection,
          screen: collections,
          shown: !isOn(store.is_franchisor) && may('collection'),
        },
        {
          name: 'LOOK_BOOK_SCREEN',
          title: language.lookBook,
          screen: lookBooks,
          shown: may('lookbookgroup'),
        },
      ]}
    />
  );
}
