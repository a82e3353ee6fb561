import type { StyleProp, ViewStyle } from 'react-native';
import type { Filter } from '../dialogs/useFilter';
import { InputSearch } from '../inputs/InputSearch';
import type { PagedList } from './usePagedList';

type Props = {
  list: Pick<PagedList<unknown>, 'search' | 'setSearch'>;
  placeholder?: string;
  filter?: Filter;
  /** Typing alone asks for nothing: the search key does, leaving the box, or emptying it. */
  isPatient?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The search box of a list, with the button of its filter sheet. */
export const ListSearch = ({ list, placeholder, filter, isPatient, style }: Props) => (
  <InputSearch
    value={list.search}
    placeholder={placeholder}
    onSearch={(text, isSubmitted) => (!isPatient || isSubmitted) && list.setSearch(text)}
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
