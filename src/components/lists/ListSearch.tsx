import type { StyleProp, ViewStyle } from 'react-native';
import type { Filter } from '../dialogs/useFilter';
import { InputSearch } from '../inputs/InputSearch';
import type { PagedList } from './usePagedList';

type Props = {
  list: Pick<PagedList<unknown>, 'search' | 'setSearch'>;
  placeholder?: string;
  filter?: Filter;
  /** Searches only on submit, blur or clear, not while typing. */
  searchesOnSubmit?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A list's search box with its filter button. */
export const ListSearch = ({ list, placeholder, filter, searchesOnSubmit, style }: Props) => (
  <InputSearch
    value={list.search}
    placeholder={placeholder}
    onSearch={(text, isSubmitted) => (!searchesOnSubmit || isSubmitted) && list.setSearch(text)}
    onEndEditing={(_submitted, text) => list.setSearch(text)}
    iconAfter={
      filter && {
        name: 'filter',
        source: 'ii',
        size: 20,
        label: 'filter',
        countNotif: filter.isOn,
        onPress: filter.open,
      }
    }
    wrapperStyle={style}
  />
);
