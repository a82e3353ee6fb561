import { useState } from 'react';
import { useParentProduct } from '../../shared/useOpenProduct';
import { DeleteRecord, FormScreen, Input, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { saveNotes } from './notes';

export function EditOrderNotes() {
  const { productId, item, index } = useParams('PRODUCT_NAVIGATOR', 'EDIT_ORDER_NOTES_SCREEN');
  const { record } = useParentProduct(productId);
  const mayChange = useCanEditProducts();
  const [text, setText] = useState(item);
  const save = () =>
    saveNotes(productId, (notes) =>
      notes.includes(item) ? notes.map((note) => (note === item ? text : note)) : [...notes, text],
    );
  const remove = () =>
    saveNotes(productId, (notes) => {
      // The notes may have changed since this one was opened.
      const place = notes[index] === item ? index : notes.indexOf(item);
      return notes.filter((_note, at) => at !== place);
    });

  return (
    <FormScreen
      record={record}
      isLocked={!mayChange}
      onSave={text.trim() && text !== item ? save : undefined}
    >
      <NoteHints />
      <Input placeholder={language.orderNoteEx} value={text} onChangeText={setText} readOnly={!mayChange} />
      {mayChange && <DeleteRecord ignoresBackdrop question={language.confirmDeleteNote} onDelete={remove} />}
    </FormScreen>
  );
}
