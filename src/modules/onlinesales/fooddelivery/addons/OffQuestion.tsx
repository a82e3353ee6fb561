/*
 * A confirmation dialog whose visibility follows from its target: it shows while one is set and
 * hides when it is undefined.
 */
import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type OffTarget = { kind: 'group' | 'item'; name: string };

type Props = { target?: OffTarget; onClose: () => void; onConfirm: () => void };

/** Confirms making an add-on or a group unavailable. */
export function OffQuestion({ target, onClose, onConfirm }: Props) {
  const { itemAddonUnavail, groupAddonUnavail } = language.modMarketplace;
  // Without a target the item wording is picked, which does not show because the dialog is hidden
  // then.
  const [before, after] = target?.kind === 'group' ? groupAddonUnavail : itemAddonUnavail;
  return (
    <ModalConfirmCancel
      isVisible={target !== undefined}
      onClose={onClose}
      onConfirm={onConfirm}
      text={`${before} ${target?.name} ${after}`}
      btnNoText={language.modGlobal.cancel}
      btnYesText={language.modGlobal.yesContinue}
    />
  );
}
