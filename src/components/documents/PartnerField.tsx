import { language } from '@/languages';
import type { Id } from '@/state/records';
import { FindField, type FindFieldProps } from '../pickers/FindField';

type Props<Row> = Pick<FindFieldProps<Row>, 'title' | 'desc' | 'value' | 'onPick' | 'read' | 'adding'> & {
  textOf?: (row: Row) => string;
};

const byName = { search: '', sort_column: 'name', sort_type: 'asc' };

/** An autocomplete field for a customer or supplier. */
export const PartnerField = <Row extends { id: Id; name?: string | null }>(props: Props<Row>) => (
  <FindField
    noSuggestions={language.unknownPartner}
    textOf={({ name }) => name ?? ''}
    {...props}
    query={byName}
  />
);
