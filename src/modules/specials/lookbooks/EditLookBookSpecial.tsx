import {
  DELETE_LOOKBOOK_ACTION,
  GET_LOOKBOOKS_DETAIL_ACTION,
  type LookBookRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Page,
  useMay,
  useParams,
  useRecord,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { LookBookInfo } from './LookBookInfo';
import { LookBookProducts } from './LookBookProducts';
import { useRelatedProducts } from './useRelatedProducts';

export function EditLookBookSpecial() {
  const { id } = useParams('SPECIAL_TYPE_NAVIGATOR', 'EDIT_LOOKBOOK_SPECIAL_SCREEN');
  const record = useRecord(() => GET_LOOKBOOKS_DETAIL_ACTION(id), { key: id });
  // Refetch if the response lacks the products: the next save would otherwise remove them all.
  const showSaved = (saved?: LookBookRecord | null) => record.replace(saved?.relateds ? saved : undefined);
  if (!record.data) return <Page record={record} />;
  return <LookBookPage record={record} book={record.data} onSaved={showSaved} />;
}

type Props = {
  record: LoadedRecord<LookBookRecord>;
  book: LookBookRecord;
  onSaved: (book?: LookBookRecord) => void;
};

function LookBookPage({ record, book, onSaved }: Props) {
  const may = useMay('lookbookgroup');
  const related = useRelatedProducts(book, onSaved);

  function remove() {
    related.discardOrder();
    return DELETE_LOOKBOOK_ACTION(book.id);
  }

  return (
    <Page isSortable record={record}>
      <LookBookInfo book={book} mayChange={may('update')} onSaved={onSaved} />
      <LookBookProducts
        products={related.products}
        mayChange={may('update')}
        onSort={related.sort}
        onChange={(products) => void related.save(products)}
      />
      {may('destroy') && <DeleteRecord question={language.modProduct.confirmDelLookBook} onDelete={remove} />}
    </Page>
  );
}
