import { StyleSheet, Text, View } from 'react-native';
import {
  GET_POS_RECEIPT_NOTE_ACTION,
  UPDATE_POS_RECEIPT_NOTE_ACTION,
  type PosReceiptNote,
  type ReceiptText,
} from '@/actions/ServiceFacade';
import {
  Input,
  Notice,
  SettingsScreen,
  SideButton,
  SwitchLabel,
  useDraft,
  useRecord,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { update } from '@/services/update';
import { SPACE, TextStyles } from '@/theme';
import { toFlag } from '@/utils';

const texts: { field: ReceiptText; title: TextKey; desc: TextKey }[] = [
  { field: 'pos_receipt_header', title: 'posReceiptTitle', desc: 'modPOS.titleReceiptDesc' },
  { field: 'pos_receipt_email_title', title: 'posReceiptTitleEmail', desc: 'modPOS.titleEmailDesc' },
  { field: 'pos_receipt_note', title: 'posReceiptNote', desc: 'modPOS.titleNoteDesc' },
];

const readForm = (record: PosReceiptNote = {}) => ({
  pos_receipt_header: record.pos_receipt_header ?? '',
  pos_receipt_email_title: record.pos_receipt_email_title ?? '',
  pos_receipt_note: record.pos_receipt_note ?? '',
  pos_hide_order_no: toFlag(record.pos_hide_order_no),
});

const saveNote = update(UPDATE_POS_RECEIPT_NOTE_ACTION, {
  read: () => GET_POS_RECEIPT_NOTE_ACTION(),
  values: readForm,
});

/** The preview shows the saved texts, not the draft. */
export function ReceiptNote() {
  const record = useRecord<PosReceiptNote>(GET_POS_RECEIPT_NOTE_ACTION);
  const draft = useDraft(readForm(record.data));
  const preview = () =>
    NavigationService.navigate('RECEIPT_NOTE_NAVIGATOR', { screen: 'PREVIEW_RECEIPT_NOTE' });
  return (
    <SettingsScreen record={record} draft={draft} onSave={() => saveNote(draft)}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold2, styles.title]}>
          {language.receiptNote}
        </Text>
        <SideButton
          title={language.modGlobal.preview}
          iconBefore={{ name: 'eye', size: 16 }}
          onPress={preview}
          textStyle={TextStyles.semiBold}
        />
      </View>
      <Notice text={language.modPOS.receiptNoteDesc} />
      {texts.map(({ field, title, desc }) => (
        <Input key={field} multiline title={textOf(title)} desc={textOf(desc)} {...draft.text(field)} />
      ))}
      <SwitchLabel label={language.hideReceiptOrderNumber} {...draft.flag('pos_hide_order_no')} />
    </SettingsScreen>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { flex: 1 },
});
