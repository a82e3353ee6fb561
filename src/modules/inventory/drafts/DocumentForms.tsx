import { useState } from 'react';
import { GET_INVENTORY_OUTGOING_STORES_ACTION, type NewStockDocumentBody } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  InputList,
  pickFrom,
  SwitchBar,
  useDraft,
  usePagedList,
  useStack,
  useToday,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { sameId } from '@/utils';
import { draftTitle, STOCK_DOCUMENT_KINDS, type StockDocumentKind } from '../kinds';
import { RULES } from './rules';

type Props = {
  kind: StockDocumentKind;
  /** Extra request fields; `children` are their inputs. */
  more?: Partial<NewStockDocumentBody>;
  children?: React.ReactNode;
};

/** Creates a document, then replaces this screen with its draft. */
function DocumentForm({ kind, more, children }: Props) {
  const stack = useStack('INVENTORY_NAVIGATOR');
  const today = useToday();
  const { values: chosen, text, set } = useDraft({ date: '', note: '' });
  const values = { ...chosen, date: chosen.date || today };
  const { create, type } = RULES[kind];
  return (
    <FormScreen
      onSave={() => create({ ...values, ...(type && { type }), ...more })}
      onSaved={({ data }) =>
        data
          ? stack.replace(STOCK_DOCUMENT_KINDS[kind].draft, {
              ...data,
              title: draftTitle(kind, data.trans_no),
            })
          : stack.goBack()
      }
    >
      {children}
      <InputDate title={language.modGlobal.date} value={values.date} onChange={(date) => set({ date })} />
      <Input multiline title={language.modGlobal.notes} {...text('note')} />
    </FormScreen>
  );
}

export const InventoryIncomingForm = () => <DocumentForm kind="incoming" />;
export const InventoryProductionForm = () => <DocumentForm kind="production" />;
export const InventoryOpnameForm = () => <DocumentForm kind="opname" />;

export function InventoryOutgoingForm() {
  const [isTransfer, setTransfer] = useState(false);
  const [target, setTarget] = useState<ListOption>();
  return (
    <DocumentForm kind="outgoing" more={isTransfer ? { is_transfer: 1, to_store_id: target?.id } : undefined}>
      <SwitchBar
        title={language.modInventory.outOrTrans}
        bars={[language.modInventory.outgoingSingular, language.modGlobal.transfer]}
        index={isTransfer ? 1 : 0}
        onChange={(index) => setTransfer(index === 1)}
      />
      {isTransfer && <OtherStore value={target} onChange={setTarget} />}
    </DocumentForm>
  );
}

type StoreProps = { value?: ListOption; onChange: (store: ListOption) => void };

function OtherStore({ value, onChange }: StoreProps) {
  const here = useSelectedStore().store_id;
  const stores = usePagedList(GET_INVENTORY_OUTGOING_STORES_ACTION, {
    query: { per_page: 999, sort_column: 'is_store_active', sort_type: 'desc' },
  });
  return (
    <InputList
      {...pickFrom(stores)}
      title={language.modGlobal.transferTo}
      empty={language.modStore.noOtherStore}
      data={stores.items
        .filter(({ store_id }) => !sameId(store_id, here))
        .map((store) => ({ id: store.store_id, value: store.name }))}
      value={value ?? null}
      onChange={onChange}
    />
  );
}
