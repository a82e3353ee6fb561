import { useState } from 'react';
import { Alert } from 'react-native';
import { maySave } from '@/actions/ServiceFacade';
import { EmptyOrError } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PdfPage } from '@/platform/ui/PdfPage';
import type { ReadResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';

type Download = () => Promise<{ status: boolean; data?: string }>;

/** Downloads a preview. That is a file on the device, so a refused permission is reported in an alert. */
export async function readPreview(download: Download): Promise<ReadResult<string>> {
  const inStore = pinStore();
  const isAllowed = await maySave({}, () =>
    Alert.alert(language.permission_header, language.shoul_allow_storage_access),
  );
  const { data } = isAllowed ? await inStore(download) : {};
  return data ? { status: true, data } : { status: false };
}

type Props = { uri?: string; maxZoom?: number; reload: () => Promise<void> };

/** A downloaded PDF. If it is missing or unreadable, it can be downloaded again. */
export function Preview({ uri, maxZoom, reload }: Props) {
  const [broken, setBroken] = useState<string>();
  function retry() {
    setBroken(undefined);
    void reload();
  }
  if (!uri || broken === uri) return <EmptyOrError text={language.loadFailed} onRetry={retry} />;
  return <PdfPage key={uri} uri={uri} maxZoom={maxZoom} onError={() => setBroken(uri)} />;
}
