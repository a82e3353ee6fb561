/*
 * Lets the user pick Lazada orders of the selected store and print one kind of document for them
 * all. The main button opens a menu of document types, and choosing one closes the menu and prints
 * the picks.
 */
import { useState } from 'react';
import { closeThen, ModalOptions, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { documentOptions, printDocuments } from '../shared/lazadaDocuments';
import { LAZADA } from '../markets';
import { SearchableBulkOrders } from './BulkOrders';
import { useBulkOrders } from './useBulkOrders';

export function LazadaBulkPrintOrder() {
  const { selectedStore } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'LAZADA_BULK_PRINT_ORDER_SCREEN');
  // No isSaved filter is given here, unlike in BulkSave, so the query does not ask for unsaved
  // orders alone.
  const { list, picks } = useBulkOrders(LAZADA, { shop: selectedStore });
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  return (
    <>
      <SearchableBulkOrders
        market={LAZADA}
        list={list}
        picks={picks}
        title={language.headings.printOrders}
        onPress={() => setChoosing(true)}
      />
      <ModalOptions
        fitsContent
        isVisible={isChoosing}
        onClose={close}
        options={documentOptions((type) => closeThen(close, () => void printDocuments(picks.picked, type)))}
      />
    </>
  );
}
