import { Notice, SideButton, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Says that one part of a page could not be read, and asks again; nothing while all is well. */
export const NotRead = ({ record }: { record: LoadedRecord<unknown> }) =>
  (record.phase === 'failed' || record.hasReloadFailed) && (
    <Notice kind="warning" text={language.loadFailed}>
      <SideButton title={language.tryAgain} onPress={() => void record.reload()} />
    </Notice>
  );
