import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Page, SaveSheet, type Draft, type LoadedRecord } from '@/components/SharedComponents';
import { TextStyles } from '@/theme';

type Props = {
  title?: string;
  record: LoadedRecord<unknown> & { reloadThen: (next: () => void) => Promise<void> };
  draft: Pick<Draft<object>, 'isChanged' | 'dropSaved'>;
  /** Offers Save although nothing was edited. */
  isIncomplete?: boolean;
  onSave: () => Promise<{ status: boolean }>;
  children: ReactNode;
};

/** Settings that are typed: a button saves them, which is there while they differ from what the service has. */
export function SettingsForm({ title, record, draft, isIncomplete = false, onSave, children }: Props) {
  const isChanged = draft.isChanged || isIncomplete;
  async function save() {
    const { status } = await onSave();
    if (status) await record.reloadThen(draft.dropSaved);
  }
  return (
    <Page
      record={record}
      foot={<SaveSheet isShown={isChanged} onSave={save} />}
      style={isChanged ? besideMenu : overMenu}
    >
      {title && (
        <Text role="heading" style={TextStyles.bold2}>
          {title}
        </Text>
      )}
      {children}
    </Page>
  );
}

/** The last control stays free of the floating menu. */
export const overMenu = { paddingBottom: 136 };
const besideMenu = { paddingBottom: 72 };
