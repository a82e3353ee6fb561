import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { language } from '@/languages';
import { RED, SPACE, WHITE } from '@/theme';
import { MainButton, SideButton } from '../buttons/Button';
import { ModalConfirmCancel, type ConfirmProps } from '../dialogs/ConfirmDialog';
import { Input } from '../inputs/Input';
import { Pair } from '../layout/Pair';
import { Modal } from '../overlays/Modal';

type ConfirmInventoryProps = Pick<
  ConfirmProps,
  'isVisible' | 'onClose' | 'onConfirm' | 'text' | 'content'
> & {
  textCancel?: string;
  textConfirm: string;
  textConfirmColor?: string;
  buttonConfirmColor?: string;
};

/** The confirmation dialog for an action on a stock document. */
export const ModalConfirmInventory = ({
  textCancel = language.no,
  textConfirm,
  textConfirmColor = WHITE,
  buttonConfirmColor = RED,
  ...question
}: ConfirmInventoryProps) => (
  <ModalConfirmCancel
    {...question}
    btnNoText={textCancel}
    btnYesText={textConfirm}
    btnYesStyle={{ backgroundColor: buttonConfirmColor }}
    btnYesTextStyle={{ color: textConfirmColor }}
  />
);

type EntryProps<Value> = {
  isVisible?: boolean;
  onClose?: () => void;
  /** Called after `onClose`. */
  onConfirm?: (value: Value) => void;
};

type FrameProps = { isVisible?: boolean; onClose?: () => void; children: ReactNode };

/** The entry state lives in the children, so it resets on each opening. */
const EntryDialog = ({ isVisible = false, onClose, children }: FrameProps) => (
  <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
    {children}
  </Modal>
);

const Buttons = ({ onCancel, onApply }: { onCancel?: () => void; onApply: () => void }) => (
  <Pair>
    <SideButton title={language.cancel} onPress={onCancel} />
    <MainButton title={language.modGlobal.apply} onPress={onApply} />
  </Pair>
);

type QtyProps = EntryProps<number | string> & { qty?: number | string };

export const ModalEditQtyInventory = (props: QtyProps) => (
  <EntryDialog {...props}>
    <Qty {...props} />
  </EntryDialog>
);

function Qty({ qty = '1.00', onClose, onConfirm }: QtyProps) {
  const [value, setValue] = useState(qty);
  function apply() {
    onClose?.();
    onConfirm?.(value);
  }
  return (
    <>
      <Input decimal title={language.modSetting.qtyProd} value={value} onChangeText={setValue} />
      <Buttons onCancel={onClose} onApply={apply} />
    </>
  );
}

type ReasonProps = EntryProps<string> & { txt?: string };

export const ModalSetReasonInventory = (props: ReasonProps) => (
  <EntryDialog {...props}>
    <Reason {...props} />
  </EntryDialog>
);

function Reason({ txt = '', onClose, onConfirm }: ReasonProps) {
  const [reason, setReason] = useState(txt);
  const [isMissing, setMissing] = useState(false);
  function apply() {
    if (!reason.trim()) return setMissing(true);
    onClose?.();
    onConfirm?.(reason);
  }
  return (
    <>
      <Input
        title={language.modInventory.reason}
        value={reason}
        onChangeText={setReason}
        errMsg={isMissing && !reason.trim() && language.modInventory.enterReason}
      />
      <Buttons onCancel={onClose} onApply={apply} />
    </>
  );
}

const styles = StyleSheet.create({ card: { padding: SPACE.l, gap: SPACE.l } });
