import { GET_ADDON_PRODUCTS_ACTION } from '@/actions/ServiceFacade';
import { ListScreen, ModalFilter, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';
import { CardAddonsProduct } from './CardAddonsProduct';

export function Addons() {
  const { modGlobal, modProduct } = language;
  const filter = useFilter();
  const list = usePagedList(GET_ADDON_PRODUCTS_ACTION, {
    query: { ...filter.sort, search: '' },
    reloadOnFocus: true,
  });
  const add = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'FORM_ADDONS_PRODUCT_SCREEN',
      params: { title: modProduct.addAddOn },
    });
  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        count="item"
        empty={modGlobal.dataNotExist}
        emptySearch={modProduct.addonsNotFoundSearch}
        emptyPicture={IMG_NO_PRODUCT}
        onAdd={add}
        addLabel="modProduct.addAddOn"
      >
        {(item) => <CardAddonsProduct item={item} />}
      </ListScreen>
      <ModalFilter
        {...filter.sheet}
        SORT={[
          { value: 'name', name: modGlobal.name },
          { value: 'price', name: modGlobal.price },
          { value: 'product_qty', name: modGlobal.qtyFW },
        ]}
      />
    </>
  );
}
