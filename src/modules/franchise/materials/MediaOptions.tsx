import { closeThen, ModalOptions, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED } from '@/theme';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onEdit: () => void;
  onShow: () => void;
  onDelete: () => void;
};

export function MediaOptions({ isVisible, onClose, onEdit, onShow, onDelete }: Props) {
  const entry = (option: string, name: string, next: () => void, color?: string): SheetOption => ({
    option,
    icon: { name, color },
    textStyle: color ? { color } : undefined,
    handler: () => closeThen(onClose, next, 500),
  });
  return (
    <ModalOptions
      fitsContent
      isVisible={isVisible}
      onClose={onClose}
      options={[
        entry(language.edit, 'edit-2', onEdit),
        entry(language.show, 'play-circle', onShow),
        entry(language.delete, 'trash-2', onDelete, RED),
      ]}
    />
  );
}
