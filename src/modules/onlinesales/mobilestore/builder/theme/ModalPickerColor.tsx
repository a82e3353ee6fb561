import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import ColorPicker, { BrightnessSlider, Panel3, Swatches } from 'reanimated-color-picker';
import { Button, Icon, Input, Modal, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_DARK, SPACE, TextStyles } from '@/theme';
import type { OpeningProps } from '../kit/useRecordDialog';
import { checkColorLight } from './colors';

type Props = OpeningProps<string> & { onApply: (color: string) => void };

const channel = (color: string, at: number) => String(parseInt(color.slice(at, at + 2), 16) || 0);

export function ModalPickerColor({ record = '#FFFFFF', isVisible, onClose, onApply }: Props) {
  const { height } = useScreen();
  const [color, setColor] = useState(record);
  const contrast = checkColorLight(color);
  const backgroundColor = color === record ? BLUE_DARK : color;
  const values = { HEX: color, R: channel(color, 1), G: channel(color, 3), B: channel(color, 5) };
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <View style={[styles.bar, { backgroundColor: color }]}>
        <Text role="heading" style={[TextStyles.bold1, styles.title, { color: contrast }]}>
          {language.modMobileStore.settingColor}
        </Text>
        <Icon name="x" size={20} color={contrast} label="cancel" onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <ColorPicker
          value={record}
          thumbSize={20}
          sliderThickness={18}
          onChangeJS={({ hex }) => setColor(hex.slice(0, 7).toUpperCase())}
          style={[styles.picker, { width: Math.min(240, height * 0.3) }]}
        >
          <Panel3 />
          <BrightnessSlider />
          <Swatches swatchStyle={styles.swatch} />
        </ColorPicker>
        <View style={styles.values}>
          {Object.entries(values).map(([name, value]) => (
            <Input
              key={name}
              readOnly
              title={name}
              value={value}
              container={name === 'HEX' ? styles.hex : styles.value}
            />
          ))}
        </View>
        <Button
          title={language.apply}
          onPress={() => {
            onApply(color);
            onClose();
          }}
          style={{ backgroundColor }}
          textStyle={{ color: checkColorLight(backgroundColor) }}
        />
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACE.l,
    paddingRight: SPACE.s,
    minHeight: 48,
  },
  title: { flex: 1 },
  body: { padding: SPACE.l, gap: SPACE.l },
  picker: { alignSelf: 'center', gap: SPACE.m },
  swatch: { width: 20, height: 20, borderRadius: 10, marginHorizontal: 2, marginBottom: 4 },
  values: { flexDirection: 'row', gap: SPACE.s },
  hex: { flex: 1.6, minWidth: 0 },
  value: { flex: 1, minWidth: 0 },
});
