import { useState, type ComponentProps, type ReactNode } from 'react';
import { toast } from '@/state/overlays';
import { FormButtons } from '../buttons/SaveButton';
import { ModalConfirm } from '../dialogs/ConfirmDialog';
import { useGoBack } from '../hooks/useRoute';
import { Foot } from '../layout/Foot';
import { Page } from '../layout/Page';
import { LoadSave } from '../views/Loading';
import { useSave, type Save, type Saved } from './useSave';

type Props<Result extends { status: boolean }> = Pick<
  ComponentProps<typeof Page>,
  'record' | 'style' | 'isRefreshing' | 'onRefresh'
> & {
  children: ReactNode;
  /**
   * Sends the form; absent while something is missing that it needs. After a success the form closes, unless
   * `onSaved` does something else.
   */
  onSave: Save<Result>;
  /** Says what is wrong with what was entered; the form is not sent then. */
  check?: () => string | undefined;
  /** Who may not change the record sees it without the buttons. */
  isLocked?: boolean;
  /** Asked before the form is sent. */
  question?: string;
  onSaved?: Saved<Result>;
  /** Tells the opener to read its list again. */
  reload?: () => void;
  saveTitle?: string;
  /** Shows the "Saving..." badge, for a request that has no loading overlay. */
  hasSavingBadge?: boolean;
  /** A field that must be seen before saving, such as the store checklist; it stays above the buttons. */
  footField?: ReactNode;
  /** The button beside save; null for none. */
  onCancel?: (() => void) | null;
};

/** A form with its buttons: one press, one write. */
export function FormScreen<Result extends { status: boolean }>(props: Props<Result>) {
  const { children, onSave, question, reload, onCancel, ...page } = props;
  const close = useGoBack();
  const [isAsking, setAsking] = useState(false);
  const finish: Saved<Result> = async (result) => {
    reload?.();
    await (props.onSaved ?? close)(result);
  };
  const [save, isSaving] = useSave(onSave, finish, Boolean(question));
  function press() {
    const wrong = props.check?.();
    if (wrong) toast.error(wrong, BRIEFLY);
    else if (question) setAsking(true);
    else void save();
  }
  return (
    <>
      <LoadSave load={props.hasSavingBadge && isSaving} />
      <Page
        record={page.record}
        isRefreshing={page.isRefreshing}
        onRefresh={page.onRefresh}
        style={page.style}
        foot={
          !props.isLocked && (
            <Foot above={props.footField}>
              <FormButtons
                onCancel={onCancel === null ? undefined : (onCancel ?? close)}
                saveTitle={props.saveTitle}
                canSave={Boolean(onSave) && !isSaving}
                onSave={press}
              />
            </Foot>
          )
        }
      >
        {children}
        <ModalConfirm
          isVisible={isAsking}
          onClose={() => setAsking(false)}
          delay={500}
          onConfirm={() => void save()}
          text={question}
        />
      </Page>
    </>
  );
}

const BRIEFLY = 3000;
