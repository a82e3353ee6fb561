import { useState, type ReactNode } from 'react';
import type { InventoryDocument, InventoryDocumentLine } from '@/actions/ServiceFacade';
import {
  countColor,
  DeleteRecord,
  FormScreen,
  Input,
  InputDate,
  InputTime,
  useDraft,
  useParams,
  withUnit,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { WriteOutcome } from '@/services/factories';
import { WHITE1 } from '@/theme';
import { isOn } from '@/utils';
import { STOCK_DOCUMENT_KINDS, type StockDocumentKind } from '../kinds';
import { LineCard } from '../LineCard';
import { trackingOf } from '../lineLayouts';
import { RULES } from './rules';
import { lineValues, saveLine } from './saveLine';

type Line = InventoryDocumentLine;
type Fields = (draft: Draft<Line>) => ReactNode;

/** `before` and `after` are the fields around the quantity. */
function LineEditor({ kind, before, after }: { kind: StockDocumentKind; before?: Fields; after?: Fields }) {
  const { id, item, qty, onSaved } = useParams('INVENTORY_NAVIGATOR', STOCK_DOCUMENT_KINDS[kind].line);
  const { edit, names, removal } = RULES[kind];
  const [start] = useState(() => lineValues({ ...item, qty: qty ?? item.qty }));
  const draft = useDraft<Line>(start);
  // The stepper has sent its quantity already, so putting it back here is an edit too.
  const withStep = { over: (latest: Line) => ({ ...draft.over(latest), qty: draft.values.qty }) };
  async function show(change: Promise<WriteOutcome<InventoryDocument>>) {
    const result = await change;
    if (result.status) onSaved?.(result.data);
    return result;
  }
  const isCount = kind === 'opname';
  const qtyTitle = isCount ? language.modInventory.actualQty : language.modGlobal.qtyBig;
  return (
    <FormScreen onSave={() => show(saveLine(kind, id, item.id, qty === undefined ? draft : withStep))}>
      <LineCard
        line={item}
        texts={[
          item.product_variant_name,
          item.product_sku || '-',
          withUnit(isCount ? item.qty_sys : item.qty, item.uom_name),
        ]}
        backgroundColor={isCount ? countColor(item, WHITE1) : undefined}
      />
      {before?.(draft)}
      <Input
        decimal
        multiplier
        title={item.uom_name ? `${qtyTitle} (${item.uom_name})` : qtyTitle}
        {...draft.text('qty')}
      />
      {after?.(draft)}
      <DeleteRecord
        title={language.modProduct.deleteProd}
        question={removal(item)}
        onDelete={() => show(edit(names(id, item.id), 'removeitem'))}
      />
    </FormScreen>
  );
}

const serials: Fields = ({ values, text }) =>
  isOn(values.order_with_serial) && (
    <Input
      multiline
      title={language.modInventory.inputSerialSplitted}
      placeholder={language.modInventory.inputSerial}
      {...text('serials')}
    />
  );

const price: Fields = ({ text }) => (
  <Input decimal currency title={language.modGlobal.buyPrice} {...text('new_buy_price')} />
);

const place: Fields = ({ values, set, text }) => {
  const { date, rack } = trackingOf(values);
  return (
    <>
      {date && (
        <InputDate
          title={language.modCustomer.expiryDate}
          value={values.expired_date}
          onChange={(expired_date) => set({ expired_date })}
        />
      )}
      {rack && (
        <Input
          title={language.modInventory.rack}
          placeholder={language.modInventory.inputRack}
          {...text('rack')}
        />
      )}
    </>
  );
};

const time: Fields = ({ values, set }) => (
  <InputTime title={language.modGlobal.time} value={values.ftime} onChange={(ftime) => set({ ftime })} />
);

export const InventoryIncomingDetailProduct = () => (
  <LineEditor kind="incoming" before={price} after={serials} />
);
export const InventoryOutgoingDetailProduct = () => <LineEditor kind="outgoing" after={serials} />;
export const InventoryProductionDetailProduct = () => <LineEditor kind="production" before={place} />;
export const InventoryOpnameDetailProduct = () => <LineEditor kind="opname" before={time} />;
