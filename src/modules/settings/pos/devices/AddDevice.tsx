import { ADD_POS_DEVICE_ACTION } from '@/actions/ServiceFacade';
import { Input, Notice, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_DEVICE_EX } from '@/theme';

export function AddDevice({ onClose }: { onClose: () => void }) {
  const draft = useDraft({ serial: '', remark: '' });
  return (
    <SheetForm
      title={language.addDevice}
      onSave={draft.values.serial.trim() ? () => ADD_POS_DEVICE_ACTION(draft.values) : undefined}
      onClose={onClose}
    >
      <Input title={`${language.seri} *`} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <Notice picture={IMG_DEVICE_EX} text={language.get_serail_info} />
    </SheetForm>
  );
}
