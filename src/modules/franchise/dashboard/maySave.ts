import { language } from '@/languages';
import { askToSave } from '@/platform/files';
import { toast } from '@/state/overlays';

/** Whether files may be saved on the device; a refusal is told. */
export async function maySave() {
  try {
    if (await askToSave()) return true;
    toast.error(language.shoul_allow_storage_access);
  } catch (error) {
    console.warn('[SAVE]: ', error instanceof Error ? error.message : String(error));
  }
  return false;
}
