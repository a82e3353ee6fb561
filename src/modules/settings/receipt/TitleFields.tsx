import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReceiptTitle } from '@/actions/ServiceFacade';
import { Icon, Input, ModalOptions, Notice, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY5, SPACE } from '@/theme';
import { titles } from './fields';

type Props = {
  draft: Draft<Record<ReceiptTitle, string>>;
  /** Saves the titles, with one that was just submitted. */
  onDone: (title: Partial<Record<ReceiptTitle, string>>) => void;
};

/** Custom labels for the receipt's fields. */
export function TitleFields({ draft, onDone }: Props) {
  const texts = language.modSalesReceipt;
  const [chosen, setChosen] = useState<ReceiptTitle>();
  /** Saved with the next change. */
  const reset = () => {
    setChosen(undefined);
    if (chosen) draft.set({ [chosen]: '' });
  };
  return (
    <View style={styles.fields}>
      {titles.map(({ field, label, icon }) => (
        <View key={field} style={styles.row}>
          <View style={styles.field}>
            <Input
              title={texts[label]}
              placeholder={texts[`${label}Placeholder`]}
              renderLeftComponent={() => <Icon {...icon} size={16} color={GRAY5} container={styles.icon} />}
              returnKeyType="done"
              onSubmit={(text) => onDone(text === draft.values[field] ? {} : { [field]: text })}
              {...draft.text(field)}
            />
          </View>
          <Icon
            name="more-vertical"
            color={GRAY5}
            label="modSalesReceipt.resetLabelTitle"
            onPress={() => setChosen(field)}
            container={styles.more}
          />
        </View>
      ))}
      <Notice text={texts.saveTitles} />
      <ModalOptions
        fitsContent
        isVisible={chosen !== undefined}
        onClose={() => setChosen(undefined)}
        options={[{ option: texts.resetLabelTitle, icon: { name: 'rotate-ccw' }, handler: reset }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACE.xs },
  field: { flex: 1 },
  icon: { width: 28, alignItems: 'flex-end' },
  more: { width: 40, height: 44 },
});
