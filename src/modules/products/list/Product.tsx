import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { DELETE_BULK_PRODUCT_ACTION, GET_PRODUCTS_ACTION } from '@/actions/ServiceFacade';
import { ListScreen, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { storeKind } from '@/services/rights';
import { useSelectedStore } from '@/state/hooks';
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
  const { deleted } = (useRoute().params ?? {}) as { deleted?: Id };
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

  const [selected, setSelected] = useState<Id[]>([]);
  const isSelected = (id?: Id) => selected.some((one) => sameId(one, id));
  const select = (id: Id, isTicked: boolean) =>
    setSelected((ids) => [...ids.filter((one) => !sameId(one, id)), ...(isTicked ? [id] : [])]);
  if (deleted && isSelected(deleted)) select(deleted, false);

  async function remove(ids: Id[]) {
    const { status } = await DELETE_BULK_PRODUCT_ACTION({ product_id: ids.join(',') });
    if (status) return setSelected([]);
    // Some of them may have been deleted all the same.
    list.reloadThen((rows) =>
      setSelected((now) => now.filter((id) => rows.some((row) => sameId(row.id, id)))),
    );
  }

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
        extraData={selected}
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
          <BulkDelete ids={selected} question={language.confirm_delete_selected_product} onDelete={remove} />
        }
      >
        {(item) => {
          if (kind === 'franchisor') return <CardProductFranchisor item={item} />;
          if (kind === 'franchisee') return <CardProductFranchisee item={item} />;
          return <CardProduct item={item} isSelected={isSelected(item.id)} onSelect={select} />;
        }}
      </ListScreen>
      <ModalFilter {...filter.sheet} />
    </>
  );
}
