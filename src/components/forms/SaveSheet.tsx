import { language } from '@/languages';
import { ButtonSheet } from '../buttons/ButtonSheet';
import { Appearing } from '../views/Appearing';
import { useSave } from './useSave';

type Props = { /** While something differs from what is stored. */ isShown: boolean; onSave: () => unknown };

/** The save button of a page that is only there while there is something to save. */
export function SaveSheet({ isShown, onSave }: Props) {
  const [save, isSaving] = useSave(
    async () => {
      await onSave();
      return { status: true };
    },
    () => undefined,
  );
  if (!isShown) return null;
  return (
    <Appearing from="below" lasting={450}>
      <ButtonSheet title={language.save} disabled={isSaving} onPress={save} />
    </Appearing>
  );
}
