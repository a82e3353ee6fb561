import { useState } from 'react';
import { UPDATE_PRODUCT_ORDER_NOTES_ACTION } from '@/actions/ServiceFacade';
import { useParentProduct } from '../../shared/useOpenProduct';
import { FormScreen, Input, InputWords, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { notesOf, toText } from './notes';

export function AddOrderNotes() {
  const { productId } = useParams('PRODUCT_NAVIGATOR', 'ADD_ORDER_NOTES_SCREEN');
  const { product, record } = useParentProduct(productId);
  const mayChange = useCanEditProducts();
  const [added, setAdded] = useState<string[]>([]);
  const save = () =>
    UPDATE_PRODUCT_ORDER_NOTES_ACTION(
      { predefined_order_notes: toText([...notesOf(product), ...added]) },
      productId,
    );
  return (
    <FormScreen record={record} isLocked={!mayChange} onSave={added.length ? save : undefined}>
      <NoteHints />
      {mayChange ? (
        <InputWords
          placeholder={language.orderNoteEx}
          words={added}
          onAdd={(notes) => setAdded([...added, ...notes])}
          onRemove={(place) => setAdded(added.filter((_note, index) => index !== place))}
        />
      ) : (
        <Input placeholder={language.orderNoteEx} readOnly />
      )}
    </FormScreen>
  );
}
