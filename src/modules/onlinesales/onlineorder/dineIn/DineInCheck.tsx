import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OnlineOrderSettingChange, OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { Icon, Notice, Radio, Row, Shadowed, SheetForm, useMay } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { generateRandomChar, isOn } from '@/utils';

type Props = {
  settings: OnlineOrderSettingRecord;
  onSave: (change: OnlineOrderSettingChange) => Promise<{ status: boolean }>;
  onClose: () => void;
};

const newCode = () => generateRandomChar().toUpperCase();

/** Chooses how a dine-in guest is verified: by radius or by a code. */
export function DineInCheck({ settings, onSave, onClose }: Props) {
  const { modOnlineOrder } = language;
  const mayChange = useMay('online_order_dinein')('update');
  const [byRadius, setByRadius] = useState(isOn(settings.use_radius_checking_dinein));
  const [code, setCode] = useState(
    () => settings.unique_code_checking_dinein || (mayChange && !byRadius ? newCode() : ''),
  );

  function choose(radius: boolean) {
    if (!mayChange || radius === byRadius) return;
    setByRadius(radius);
    if (!radius) setCode(newCode());
  }

  const save = () =>
    onSave({
      use_radius_checking_dinein: byRadius ? 1 : 0,
      use_unique_code_checking_dinein: byRadius ? 0 : 1,
      unique_code_checking_dinein: code,
    });

  const option = (radius: boolean, title: string) => (
    <Row
      title={title}
      isSelected={byRadius === radius}
      onPress={() => choose(radius)}
      right={<Radio active={byRadius === radius} />}
      style={styles.option}
    />
  );

  return (
    <SheetForm title={modOnlineOrder.dineChecking} isLocked={!mayChange} onSave={save} onClose={onClose}>
      <Notice text={modOnlineOrder.dineInCheckDesc} />
      {option(true, modOnlineOrder.useRadius100)}
      {option(false, modOnlineOrder.use6Digits)}
      {!byRadius && (
        <View style={styles.code}>
          <Shadowed style={styles.box}>
            <Text style={[TextStyles.bold2, styles.letters]}>{code}</Text>
            {mayChange && (
              <Icon
                name="refresh-cw"
                color={PRIMARY_COLOR}
                label="ordering.newCode"
                onPress={() => setCode(newCode())}
              />
            )}
          </Shadowed>
          <Text style={TextStyles.regularSmallGreyDark}>{modOnlineOrder.dineCodeDesc}</Text>
        </View>
      )}
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  option: { marginBottom: 0 },
  code: { alignItems: 'center', gap: SPACE.s },
  box: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE.l, minHeight: 52 },
  letters: { letterSpacing: 8 },
});
