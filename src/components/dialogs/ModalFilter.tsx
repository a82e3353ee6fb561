import { StyleSheet, View } from 'react-native';
import { language } from '@/languages';
import { GRAY10, GRAY5 } from '@/theme';
import { useDraft } from '../forms/useDraft';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { Icon } from '../media/Icon';
import { FilterSheet, type FilterSheetProps } from './FilterSheet';
import type { SortOption } from './sorting';

type Props<More extends object> = Pick<FilterSheetProps<More>, 'isVisible' | 'onClose'> & {
  SORT: readonly SortOption[];
  textTopButton?: string;
  iconTopButton?: string;
  actionTopButton?: () => void;
};

const topButton = ({ textTopButton, iconTopButton, actionTopButton }: Props<object>) =>
  textTopButton && iconTopButton && actionTopButton
    ? { title: textTopButton, icon: iconTopButton, onPress: actionTopButton }
    : undefined;

/** A `FilterSheet` with only sorting. */
export const ModalFilter = (props: Props<object>) => (
  <FilterSheet
    isVisible={props.isVisible}
    onClose={props.onClose}
    sort={props.SORT}
    topButton={topButton(props)}
  />
);

export type PromotionFilter = { promoType: Record<string, string>; promoSearch: Record<string, string> };

const types = ['BX', 'DQ', 'DA', 'FI'] as const;

const columns = {
  title: 'title',
  productGroup: 'all_valid_product_groups_name',
  product: 'all_valid_products_name',
  productPackage: 'all_valid_products_combos_name',
  brand: 'all_valid_brand_name',
  customerType: 'all_valid_customer_types_name',
  customer: 'all_valid_customer_name',
  freeProduct: 'all_free_products_name',
} as const;

const untouched = { type: '', column: columns.title as string, search: '' };

/** The filter sheet for POS promotions. */
export function ModalFilterPromotion(props: Props<PromotionFilter>) {
  const { values, set, text } = useDraft(untouched, { outlivesDialog: true });
  const { type, column, search } = values;
  const more = {
    promoType: { 'search_column[0]': 'promo_type_id', 'search_text[0]': type },
    promoSearch: { 'search_column[1]': column, 'search_text[1]': search },
  };
  return (
    <FilterSheet<PromotionFilter>
      isVisible={props.isVisible}
      onClose={props.onClose}
      sort={props.SORT}
      topButton={topButton(props as Props<object>)}
      more={more}
    >
      <InputList
        title={language.modDiscount.promoType}
        data={[{ id: '', value: language.all }, ...types.map((id) => ({ id, value: language[id] }))]}
        value={{ id: type }}
        onChange={({ id }) => set({ type: id })}
      />
      <View style={styles.search}>
        <InputList
          data={Object.entries(columns).map(([key, id]) => ({
            id,
            value: language[key as keyof typeof columns],
          }))}
          value={{ id: column }}
          onChange={({ id }) => set({ column: id })}
          container={styles.column}
          style={styles.bare}
        />
        <Input
          {...text('search')}
          placeholder={language.search}
          renderLeftComponent={() => <Icon name="search" color={GRAY5} />}
          renderRightComponent={() =>
            search !== '' && <Icon name="x" label="reset" onPress={() => set({ search: '' })} />
          }
          container={styles.text}
          rowStyle={styles.bare}
        />
      </View>
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', borderWidth: 1, borderColor: GRAY10, borderRadius: 5 },
  column: { flex: 0.7 },
  text: { flex: 1 },
  bare: { borderWidth: 0 },
});
