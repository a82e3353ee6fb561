import { useState } from 'react';
import { GET_ALL_CUSTOMER_TYPES_ACTION, type CustomerTypeRecord } from '@/actions/ServiceFacade';
import {
  afterDialog,
  FilterSheet,
  RowsField,
  useRecord,
  type FilterValue,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';

/** `type` is the name of a customer type. */
export type CustomerFilter = FilterValue & { type?: string };

type Props = {
  isVisible?: boolean;
  onClose?: (applied: boolean, filter?: CustomerFilter | null) => void;
  onOpenOptions: () => void;
  /** The initial selection; read on mount only. */
  type?: string;
};

export function ModalFilter({ isVisible, onClose, onOpenOptions, type }: Props) {
  const types = useRecord<CustomerTypeRecord[]>(GET_ALL_CUSTOMER_TYPES_ACTION);
  const [picked, setPicked] = useState<ListOption | undefined>(type ? { value: type } : undefined);
  return (
    <FilterSheet<{ type?: string }>
      isVisible={isVisible}
      onClose={onClose}
      topButton={{
        title: language.export,
        icon: 'download',
        onPress: () => afterDialog(onOpenOptions),
      }}
      more={picked?.value ? { type: picked.value } : {}}
      onReset={() => setPicked(undefined)}
      sort={[
        { value: 'name', name: language.name },
        { value: 'code', name: language.code },
        { value: 'email', name: language.email },
        { value: 'created_time', name: language.date },
      ]}
    >
      <RowsField
        title={language.customerType}
        placeholder={language.all}
        rows={types}
        empty={language.people.noTypes}
        textOf={({ name }) => name}
        value={picked}
        onChange={({ id, value }) => setPicked({ id, value })}
      />
    </FilterSheet>
  );
}
