import { DELETE_BULK_PRODUCT_ACTION, GET_PRODUCTS_ACTION } from '@/actions/ServiceFacade';
import { ListScreen, useBulkPicks, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { storeKind } from '@/services/rights';
import { useAppSelector, useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { IMG_NO_PRODUCT } from '@/theme';
import { sameId } from '@/utils';
import { BulkDelete } from '../BulkDelete';
import { ListTop } from '../ListTop';
import { useCanEditProducts } from '../useCanEditProducts';
import { CardProduct, CardProductFranchisee, CardProductFranchisor } from './cards';
import { ModalFilter, type ProductListFilter } from './ModalFilter';
import { copyProducts } from './moves';

export function Product() {
  const store = useSelectedStore();
  const kind = storeKind(store);
  const mayChange = useCanEditProducts();
  const filter = useFilter<ProductListFilter>();
  const { brand, group, collection } = filter.value ?? {};
  const list = usePagedList(GET_PRODUCTS_ACTION, {
    query: {
      ...filter.sort,
      store: store.store_id,
      search: '',
      brand_id: brand,
      klasifikasi_id: group,
      collection_id: collection,
    },
  });

  const picks = useBulkPicks(list, Infinity, ({ id }) => id);
  const deleted = useAppSelector(({ products }) => products.deleted);
  const picked = picks.picked.map(({ id }) => id).filter((id) => !deleted.some((one) => sameId(one, id)));

  const remove = async (ids: Id[]) =>
    picks.settle(await DELETE_BULK_PRODUCT_ACTION({ product_id: ids.join(',') }));

  const add = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: kind === 'franchisor' ? 'PRODUCT_FORM_FRANCHISOR_SCREEN' : 'PRODUCT_FORM_SCREEN',
    });

  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        extraData={picks.picked}
        onAdd={mayChange ? add : undefined}
        addLabel="addProduct"
        empty={language.not_found_product}
        emptySearch={language.not_found_search_product}
        emptyPicture={IMG_NO_PRODUCT}
        top={
          <ListTop
            copyText={language.copyProductFromOtherStore}
            onCopy={copyProducts}
            list={list}
            count="product"
          />
        }
        over={
          <BulkDelete ids={picked} question={language.confirm_delete_selected_product} onDelete={remove} />
        }
      >
        {(item) => {
          if (kind === 'franchisor') return <CardProductFranchisor item={item} />;
          if (kind === 'franchisee') return <CardProductFranchisee item={item} />;
          return <CardProduct item={item} pick={picks.of(item)} />;
        }}
      </ListScreen>
      <ModalFilter {...filter.sheet} />
    </>
  );
}
