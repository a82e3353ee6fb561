import {
  EXPORT_INVENTORY_INCOMING_DETAIL_ACTION,
  EXPORT_INVENTORY_OPNAME_DETAIL_ACTION,
  EXPORT_INVENTORY_OUTGOING_DETAIL_ACTION,
  EXPORT_INVENTORY_PRODUCTION_DETAIL_ACTION,
  UPDATE_INVENTORY_OPNAME_POST_ACTION,
  UPDATE_INVENTORY_OUTGOING_POST_ACTION,
  type InventoryDocument,
} from '@/actions/ServiceFacade';
import { Sum } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { isOn, toMoney } from '@/utils';
import { STOCK_DOCUMENT_KINDS } from '../kinds';
import { Creation, Notes, TextCard } from './cards';
import { StockDocumentView } from './StockDocumentView';
import { LINE_LAYOUTS, type LineLayout } from '../lineLayouts';
import { StockLines } from './StockLines';

type Document = InventoryDocument;

const status = ({ status: letter, status_desc }: Document) => ({ status: letter, statusName: status_desc });

const toProfitLoss = (send: (id: Id) => Promise<{ status: boolean }>) => ({
  title: language.modInventory.postToProfitLoss,
  send,
});

/** A cancelled document moved no stock, so there is no loss to book. */
const canPost = ({ status: letter, already_post_to_profitloss }: Document) =>
  letter === 'P' && !isOn(already_post_to_profitloss);

const plainParts = (look: LineLayout) => (document: Document) => (
  <>
    <StockLines look={look} id={document.id} lines={document.items} />
    <Creation document={document} />
    <Notes text={document.note} />
  </>
);

export const InventoryIncomingView = () => (
  <StockDocumentView
    isCompact
    {...STOCK_DOCUMENT_KINDS.incoming}
    status={status}
    onDownload={({ id, trans_no }) =>
      EXPORT_INVENTORY_INCOMING_DETAIL_ACTION({ id }, `Stock_Incoming_Detail_${trans_no}.pdf`)
    }
  >
    {(document) => (
      <>
        <Creation document={document} />
        <TextCard icon="supplier" title={language.modGlobal.supplier} text={document.supplier_name} />
        <StockLines
          look={LINE_LAYOUTS.incoming}
          id={document.id}
          lines={document.items}
          total={<Sum isTotal label={language.total} value={totalOf(document)} />}
        />
        <Notes text={document.note} />
      </>
    )}
  </StockDocumentView>
);

const totalOf = ({ items = [] }: Document) =>
  toMoney(items.reduce((sum, { qty }) => sum + (Number(qty) || 0), 0));

export const InventoryOpnameView = () => (
  <StockDocumentView
    {...STOCK_DOCUMENT_KINDS.opname}
    status={status}
    onDownload={({ id, trans_no }) =>
      EXPORT_INVENTORY_OPNAME_DETAIL_ACTION({ id }, `Stock_Opname_Detail_${trans_no}.xlsx`)
    }
    postOf={(document) => canPost(document) && toProfitLoss(UPDATE_INVENTORY_OPNAME_POST_ACTION)}
  >
    {plainParts(LINE_LAYOUTS.opname)}
  </StockDocumentView>
);

export const InventoryOutgoingView = () => (
  <StockDocumentView
    {...STOCK_DOCUMENT_KINDS.outgoing}
    status={status}
    onDownload={({ id, trans_no }) =>
      EXPORT_INVENTORY_OUTGOING_DETAIL_ACTION({ id }, `Stock_Outgoing_Detail_${trans_no}.pdf`)
    }
    postOf={(document) =>
      !document.to_store_id && canPost(document) && toProfitLoss(UPDATE_INVENTORY_OUTGOING_POST_ACTION)
    }
  >
    {(document) => (
      <>
        <StockLines look={LINE_LAYOUTS.outgoing} id={document.id} lines={document.items} />
        <TextCard icon="store" title={language.modGlobal.transferTo} text={document.to_store_name} />
        <Creation document={document} />
        <Notes text={document.note} />
        <TextCard
          icon="reason"
          title={language.modInventory.reason}
          text={document.reason_other || document.reason}
          none={language.modGlobal.notSet}
        />
      </>
    )}
  </StockDocumentView>
);

export const InventoryProductionView = () => (
  <StockDocumentView
    {...STOCK_DOCUMENT_KINDS.production}
    status={status}
    onDownload={({ id, trans_no }) =>
      EXPORT_INVENTORY_PRODUCTION_DETAIL_ACTION({ id }, `Stock_Production_Detail_${trans_no}.pdf`)
    }
  >
    {plainParts(LINE_LAYOUTS.production)}
  </StockDocumentView>
);
