import { useState } from 'react';
import { DeleteRecord, FormScreen, Input, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { saveNotes } from './notes';

export function EditOrderNotes() {
  const { productId, notes, item, index } = useParams('PRODUCT_NAVIGATOR', 'EDIT_ORDER_NOTES_SCREEN');
  const mayChange = useCanEditProducts();
  const [text, setText] = useState(item);
  const save = () =>
    saveNotes(
      productId,
      notes,
      notes.map((note) => (note === item ? text : note)),
    );
  const remove = () =>
    saveNotes(
      productId,
      notes,
      notes.filter((_note, place) => place !== index),
    );

  return (
    <FormScreen onSave={text.trim() && text !== item ? save : undefined}>
      <NoteHints />
      <Input placeholder={language.orderNoteEx} value={text} onChangeText={setText} readOnly={!mayChange} />
      <DeleteRecord ignoresBackdrop question={language.confirmDeleteNote} onDelete={remove} />
    </FormScreen>
  );
}
