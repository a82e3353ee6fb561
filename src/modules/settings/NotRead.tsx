import { Notice, SideButton, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = {
  record: Pick<LoadedRecord<unknown>, 'phase' | 'hasReloadFailed'> & { reload: () => unknown };
};

/** Retry notice for a section whose read or reload failed. */
export const NotRead = ({ record }: Props) =>
  (record.phase === 'failed' || record.hasReloadFailed) && (
    <Notice kind="warning" text={language.loadFailed}>
      <SideButton title={language.tryAgain} onPress={() => void record.reload()} />
    </Notice>
  );
