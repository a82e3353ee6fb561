import { useState } from 'react';
import { useParentProduct } from '../../shared/useOpenProduct';
import { FormScreen, Input, InputWords, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { saveNotes } from './notes';

export function AddOrderNotes() {
  const { productId } = useParams('PRODUCT_NAVIGATOR', 'ADD_ORDER_NOTES_SCREEN');
  const { record } = useParentProduct(productId);
  const mayChange = useCanEditProducts();
  const [added, setAdded] = useState<string[]>([]);
  const save = () => saveNotes(productId, (notes) => [...notes, ...added]);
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
