import { GET_PACKET_PRODUCTS_ACTION } from '@/actions/ServiceFacade';
import { ListScreen, ModalFilter, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PACKET } from '@/theme';
import { ListTop } from '../ListTop';
import { CardPacketProduct } from './CardPacketProduct';

export function Packets() {
  const { modGlobal, modProduct, noPacketAvailable } = language;
  const filter = useFilter();
  const list = usePagedList(GET_PACKET_PRODUCTS_ACTION, {
    query: { ...filter.sort, search: '' },
    reloadOnFocus: true,
  });
  const go = (screen: 'FORM_PACKET_PRODUCT_SCREEN' | 'COPY_PACKET_PRODUCT_SCREEN', title: string) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', { screen, params: { title } });
  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        empty={noPacketAvailable}
        emptySearch={modProduct.comboNotFoundSearch}
        emptyPicture={IMG_NO_PACKET}
        onAdd={() => go('FORM_PACKET_PRODUCT_SCREEN', modProduct.addProductCombo)}
        addLabel="modProduct.addProductCombo"
        top={
          <ListTop
            copyText={modProduct.copyComboFromStore}
            onCopy={() => go('COPY_PACKET_PRODUCT_SCREEN', modProduct.copyProductCombo)}
            list={list}
            count="item"
          />
        }
      >
        {(item) => <CardPacketProduct item={item} />}
      </ListScreen>
      <ModalFilter
        {...filter.sheet}
        SORT={[
          { value: 'name', name: modGlobal.name },
          { value: 'stock_qty', name: modGlobal.stock },
          { value: 'sell_price', name: modGlobal.online },
          { value: 'sell_price_pos', name: modGlobal.inStore },
        ]}
      />
    </>
  );
}
