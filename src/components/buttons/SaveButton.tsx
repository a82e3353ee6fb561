import { StyleSheet } from 'react-native';
import { language } from '@/languages';
import { GREEN1, PRIMARY_COLOR, TextStyles } from '@/theme';
import { useIsUploading } from '../media/uploads';
import { MainButton, SideButton, type ButtonProps } from './Button';
import { ButtonsWait } from './ButtonsWait';

/** The green button that submits a form or one of its steps. It waits for the photos that the screen uploads. */
export function SaveButton({ title = language.save, disabled, style, ...button }: ButtonProps) {
  const isUploading = useIsUploading();
  return (
    <MainButton
      {...button}
      title={isUploading ? language.uploading : title}
      disabled={disabled || isUploading}
      style={[styles.green, style]}
    />
  );
}

type Props = {
  /** Omit to hide the Cancel button. */
  onCancel?: () => void;
  /** Omit to hide the Save button. */
  onSave?: () => void;
  canSave?: boolean;
  /** Save is disabled, and Cancel reads "Close", since the request can't be taken back. */
  isSaving?: boolean;
  cancelTitle?: string;
  saveTitle?: string;
  /** Smaller and in the primary colour, for an inline editor. */
  isCompact?: boolean;
};

/** Cancel and Save, as children of a `Foot` or another row. */
export function FormButtons(props: Props) {
  const { onCancel, onSave, canSave = true, isSaving, saveTitle, isCompact } = props;
  const cancelTitle = props.cancelTitle ?? (isSaving ? language.close : language.cancel);
  const size = isCompact ? styles.compact : styles.wide;
  return (
    <ButtonsWait value={false}>
      {onCancel && (
        <SideButton
          title={cancelTitle}
          onPress={onCancel}
          containerStyle={size}
          textStyle={isCompact && TextStyles.semiBold}
        />
      )}
      {onSave && (
        <SaveButton
          title={saveTitle}
          disabled={!canSave || isSaving}
          onPress={onSave}
          containerStyle={size}
          style={isCompact && styles.primary}
          textStyle={isCompact && TextStyles.semiBoldWhite}
        />
      )}
    </ButtonsWait>
  );
}

const styles = StyleSheet.create({
  green: { backgroundColor: GREEN1 },
  primary: { backgroundColor: PRIMARY_COLOR },
  wide: { flex: 1, height: 44 },
  compact: { minWidth: 96 },
});
