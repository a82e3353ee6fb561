import { useState } from 'react';
import { UPDATE_PRODUCT_ORDER_NOTES_ACTION } from '@/actions/ServiceFacade';
import { useParentProduct } from '../../shared/useOpenProduct';
import { DeleteRecord, FormScreen, Input, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from '../../useCanEditProducts';
import { NoteHints } from './NoteHints';
import { notesOf, toText } from './notes';

export function EditOrderNotes() {
  const { productId, item, index } = useParams('PRODUCT_NAVIGATOR', 'EDIT_ORDER_NOTES_SCREEN');
  const { product, record } = useParentProduct(productId);
  const mayChange = useCanEditProducts();
  const [text, setText] = useState(item);
  const notes = notesOf(product);
  // The list may have reloaded since the note was opened.
  const place = notes[index] === item ? index : notes.indexOf(item);

  const send = (changed: string[]) =>
    UPDATE_PRODUCT_ORDER_NOTES_ACTION({ predefined_order_notes: toText(changed) }, productId);
  const save = () => send(notes.map((note) => (note === item ? text : note)));
  const remove = () => send(notes.filter((_note, at) => at !== place));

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
