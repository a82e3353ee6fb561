import { setStringAsync } from 'expo-clipboard';
import { language } from '@/languages';
import { toast } from '@/state/overlays';

export async function copyToClipboard(text: string) {
  await setStringAsync(text);
  toast.success(language.copied);
}
