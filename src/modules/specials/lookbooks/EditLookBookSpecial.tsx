import { DELETE_LOOKBOOK_ACTION, GET_LOOKBOOKS_DETAIL_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, Page, useMay, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { LookBookInfo } from './LookBookInfo';
import { LookBookProducts } from './LookBookProducts';

/** A look book: what it is called and shown with, and its products in their order. */
export function EditLookBookSpecial() {
  const { id, reload } = useParams('SPECIAL_TYPE_NAVIGATOR', 'EDIT_LOOKBOOK_SPECIAL_SCREEN');
  const record = useRecord(() => GET_LOOKBOOKS_DETAIL_ACTION(id), { key: id });
  const may = useMay('lookbookgroup');
  if (!record.data) return <Page record={record} />;
  const parts = {
    book: record.data,
    mayChange: may('update'),
    onChange: record.replace,
    reload,
  };
  return (
    <Page isSortable>
      <LookBookInfo {...parts} />
      <LookBookProducts {...parts} />
      {may('destroy') && (
        <DeleteRecord
          question={language.modProduct.confirmDelLookBook}
          reload={reload}
          onDelete={() => DELETE_LOOKBOOK_ACTION(id)}
        />
      )}
    </Page>
  );
}
