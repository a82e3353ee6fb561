import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { language } from '@/languages';
import { GREEN1 } from '@/theme';
import { wait } from '@/utils/values';
import { MainButton, SideButton } from '../buttons/Button';
import { ModalConfirm } from '../dialogs/ConfirmDialog';
import { useOnce } from '../hooks/useOnce';
import { Foot } from '../layout/Foot';
import { Page } from '../layout/Page';

type Props = Pick<ComponentProps<typeof Page>, 'record' | 'style'> & {
  children: ReactNode;
  /**
   * Sends the form; absent while something is missing that it needs. After a success the form closes, unless
   * `onSaved` does something else.
   */
  onSave: (() => Promise<{ status: boolean }>) | undefined;
  /** Asked before the form is sent. */
  question?: string;
  onSaved?: () => unknown;
  /** Tells the opener to read its list again. */
  reload?: () => void;
  saveTitle?: string;
  /** The button beside save; null for none. */
  onCancel?: (() => void) | null;
};

/** A form with its buttons: one press, one write. */
export function FormScreen(props: Props) {
  const { children, onSave, question, reload, onCancel, ...page } = props;
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const close = () => navigation.goBack();
  const latest = useRef(onSave);
  useEffect(() => {
    latest.current = onSave;
  });
  const [save, isSaving] = useOnce(async () => {
    // What is typed in the field that is left now belongs to the form too.
    Keyboard.dismiss();
    await wait(question ? AFTER_DIALOG : AFTER_FIELD);
    const result = await latest.current?.();
    if (!result?.status) return;
    reload?.();
    await (props.onSaved ?? close)();
  });
  return (
    <Page
      record={page.record}
      style={page.style}
      foot={
        <Foot>
          {onCancel !== null && (
            <SideButton title={language.cancel} onPress={onCancel ?? close} containerStyle={half} />
          )}
          <MainButton
            title={props.saveTitle ?? language.save}
            disabled={!onSave || isSaving}
            onPress={question ? () => setAsking(true) : save}
            containerStyle={half}
            style={{ backgroundColor: GREEN1 }}
          />
        </Foot>
      }
    >
      {children}
      <ModalConfirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => void save()}
        text={question}
      />
    </Page>
  );
}

/** The dialog has gone by then. */
const AFTER_DIALOG = 500;
const AFTER_FIELD = 50;
const half = { flex: 1, height: 44 };
