/*
 * Builds several yes/no dialogs on one private component, whose `kind` picks the default button
 * texts and colours. Confirming goes through `closeThen`, which is given the close callback, the
 * action and the delay, while the other button calls `onClose` alone. Visibility is held by the
 * caller, so a dialog disappears only when the caller changes `isVisible`.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { language } from '@/languages';
import { GREEN1, RED, RED_LIGHT, SPACE, TextStyles } from '@/theme';
import { Button, SideButton } from '../buttons/Button';
import { closeThen } from '../overlays/afterDialog';
import { Modal } from '../overlays/Modal';

export type ConfirmProps = {
  isVisible?: boolean;
  /**
   * Called by the "no" button and also handed to the `Modal`; it should set `isVisible` to false.
   */
  onClose?: () => void;
  /** Runs after `onClose`, with the values of the render in which it was confirmed. */
  onConfirm?: () => void;
  /** Milliseconds between `onClose` and `onConfirm`, during which input is blocked. */
  delay?: number;
  /**
   * An empty string counts as no title, which also changes the default style of the text.
   */
  title?: string;
  /**
   * Also shown when `content` is given but returns null or undefined.
   */
  text?: string;
  /** Replaces the text. */
  content?: () => ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /** A tap outside doesn't close the dialog. */
  ignoresBackdrop?: boolean;
  /**
   * Defaults to `language.back` for the `cancel` kind, where "cancel" could be taken for the
   * action being confirmed, and to `language.cancel` otherwise.
   */
  btnNoText?: string;
  btnYesText?: string;
  btnYesStyle?: StyleProp<ViewStyle>;
  btnYesTextStyle?: StyleProp<TextStyle>;
};

type Props = ConfirmProps & {
  /** Sets the confirm button's default text and colours. */
  kind: 'confirm' | 'delete' | 'cancel';
  /** Leaves it to `onConfirm` to close the dialog. */
  staysOpen?: boolean;
};

/**
 * Holds keys of `language`, not texts, so the text is looked up at each render. `as const` keeps
 * the literal types that the lookup needs.
 */
const yesKeys = { confirm: 'confirm', delete: 'yesDelete', cancel: 'yesCancel' } as const;

function ConfirmDialog({ kind, isVisible = false, onClose, title, text = '', ...props }: Props) {
  // `staysOpen` works by passing no close callback here; the "no" button and the `Modal` still get
  // the real `onClose`.
  const confirm = () =>
    closeThen(props.staysOpen ? undefined : onClose, () => props.onConfirm?.(), props.delay ?? 0);
  const look = looks[kind];
  // The caller's style comes last in the list, so it overrides the default one.
  const textStyle = [title ? TextStyles.regular : TextStyles.semiBold1, props.textStyle];
  return (
    <Modal
      isQuestion
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={props.ignoresBackdrop ? () => undefined : undefined}
      backdropOpacity={0.4}
      style={styles.card}
    >
      <ScrollView style={styles.body} contentContainerStyle={styles.question}>
        {title ? (
          <Text role="heading" style={[TextStyles.bold2, styles.title]}>
            {title}
          </Text>
        ) : null}
        {props.content?.() ?? <Text style={textStyle}>{text}</Text>}
      </ScrollView>
      <View style={styles.buttons}>
        <SideButton
          title={props.btnNoText ?? (kind === 'cancel' ? language.back : language.cancel)}
          onPress={onClose}
          containerStyle={styles.button}
        />
        <Button
          isShadow
          title={props.btnYesText ?? language[yesKeys[kind]]}
          onPress={confirm}
          containerStyle={styles.button}
          style={[{ backgroundColor: look.backgroundColor }, props.btnYesStyle]}
          textStyle={[look.text, props.btnYesTextStyle]}
        />
      </View>
    </Modal>
  );
}

/** A confirmation dialog with a green confirm button. */
export const ModalConfirm = (props: ConfirmProps) => <ConfirmDialog kind="confirm" {...props} />;
/** A confirmation dialog for deleting something. */
export const ModalConfirmDelete = (props: ConfirmProps) => <ConfirmDialog kind="delete" {...props} />;
/** A confirmation dialog for cancelling or discarding something. */
export const ModalConfirmCancel = (props: ConfirmProps) => <ConfirmDialog kind="cancel" {...props} />;

/**
 * `ModalDelete` uses the `cancel` kind for its solid red button and replaces both button texts,
 * which would otherwise speak of cancelling. `actionDelete` is responsible for hiding the dialog.
 */
type DeleteProps = { isVisible?: boolean; onBackEverythingPress?: () => void; actionDelete?: () => void };

/** The confirmation for deleting a discount. */
export const ModalDelete = ({ isVisible, onBackEverythingPress, actionDelete }: DeleteProps) => (
  <ConfirmDialog
    kind="cancel"
    staysOpen
    isVisible={isVisible}
    onClose={onBackEverythingPress}
    onConfirm={actionDelete}
    text={language.modDiscount.deleteConfirmDisc}
    textStyle={styles.centred}
    btnNoText={language.modGlobal.cancel}
    btnYesText={language.modGlobal.yesDeleteIt}
  />
);

/**
 * Colours of the confirm button by `kind`. They are placed before `btnYesStyle` and
 * `btnYesTextStyle`, so a caller can override them.
 */
const looks = {
  confirm: { backgroundColor: GREEN1, text: TextStyles.bold1White },
  delete: { backgroundColor: RED_LIGHT, text: [TextStyles.bold1, { color: RED }] },
  cancel: { backgroundColor: RED, text: TextStyles.bold1White },
};

/**
 * `body` may shrink but not grow: a short question keeps the card small, and a long one scrolls
 * while the buttons stay in view.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.m },
  body: { flexGrow: 0, flexShrink: 1 },
  question: { padding: SPACE.xs, paddingBottom: SPACE.l + 2 },
  title: { marginBottom: SPACE.s },
  centred: { ...TextStyles.bold1, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: SPACE.s },
  button: { flex: 1 },
});
