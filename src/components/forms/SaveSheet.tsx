import { language } from '@/languages';
import { ButtonSheet } from '../buttons/ButtonSheet';
import { useOnce } from '../hooks/useOnce';
import { Appearing } from '../views/Appearing';

type Props = { /** While something differs from what is stored. */ isShown: boolean; onSave: () => unknown };

/** The save button of a page that is only there while there is something to save. */
export function SaveSheet({ isShown, onSave }: Props) {
  const [save, isSaving] = useOnce(onSave);
  if (!isShown) return null;
  return (
    <Appearing from="below" lasting={450}>
      <ButtonSheet title={language.save} disabled={isSaving} onPress={save} />
    </Appearing>
  );
}
