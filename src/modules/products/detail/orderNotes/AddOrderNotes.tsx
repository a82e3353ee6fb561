import { useState } from 'react';
import { FormScreen, Input, InputWords, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { saveNotes } from './notes';

export function AddOrderNotes() {
  const { productId, notes } = useParams('PRODUCT_NAVIGATOR', 'ADD_ORDER_NOTES_SCREEN');
  const mayChange = useCanEditProducts();
  const [added, setAdded] = useState<string[]>([]);
  const save = () => saveNotes(productId, notes, [...notes, ...added]);
  return (
    <FormScreen onSave={added.length ? save : undefined}>
      <NoteHints />
      {mayChange ? (
        <InputWords
          placeholder={language.orderNoteEx}
          words={added}
          onAdd={(more) => setAdded([...added, ...more])}
          onRemove={(place) => setAdded(added.filter((_note, index) => index !== place))}
        />
      ) : (
        <Input placeholder={language.orderNoteEx} readOnly />
      )}
    </FormScreen>
  );
}
