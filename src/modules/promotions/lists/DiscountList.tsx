import type { ComponentType, ReactElement } from 'react';
import {
  ListScreen,
  ModalFilter,
  useFilter,
  useMay,
  usePagedList,
  type PromotionFilter,
  type SortOption,
} from '@/components/SharedComponents';
import { language, textOf, type CountKey, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import { IMG_NO_PRODUCT, type Picture } from '@/theme';

type Filter = ReturnType<typeof useFilter<Partial<PromotionFilter>>>;

type Props<Item> = {
  /** The permission module for opening and adding. */
  module: string;
  read: (query: ListQuery) => Promise<ListResult<Item>>;
  /** Sort options, listed before the dates. */
  columns: SortOption[];
  sheet?: ComponentType<Filter['sheet'] & { SORT: SortOption[] }>;
  form:
    | 'DISCOUNT_VOUCHER_FORM_SCREEN'
    | 'SELL_DISCOUNT_FORM_SCREEN'
    | 'PROMOTION_POS_FORM_SCREEN'
    | 'PROMOTION_POS_NEW_FORM_SCREEN';
  /** Also the form's title. */
  addLabel: TextKey;
  /** Renders a row; it must not be pressable unless `mayOpen`. */
  children: (item: Item, mayOpen: boolean) => ReactElement;
  top?: ReactElement | null;
  count?: CountKey;
  empty: string;
  emptyPicture?: Picture;
};

export function DiscountList<Item>({ module, read, columns, sheet, ...props }: Props<Item>) {
  const { form, children, ...list } = props;
  const store = useSelectedStore().store_id;
  const may = useMay(module);
  const filter = useFilter<Partial<PromotionFilter>>();
  const { promoType, promoSearch } = filter.value ?? {};
  const found = usePagedList(read, {
    query: { ...filter.sort, ...promoType, ...promoSearch, store, search: '' },
    reloadOnFocus: true,
  });
  const add = () =>
    NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
      screen: form,
      params: { title: textOf(list.addLabel) },
    });
  const Sheet = sheet ?? ModalFilter;
  const { start } = language.modGlobal;
  const { expired } = language.modDiscount;
  return (
    <>
      <ListScreen
        emptyPicture={IMG_NO_PRODUCT}
        {...list}
        list={found}
        search
        hasBottomBar
        filter={filter}
        emptySearch={language.modDiscount.discNotFound}
        onAdd={may('store') ? add : undefined}
      >
        {(item) => children(item, may('show') || may('update'))}
      </ListScreen>
      <Sheet
        {...filter.sheet}
        SORT={[...columns, { value: 'active_date', name: start }, { value: 'expiry_date', name: expired }]}
      />
    </>
  );
}
