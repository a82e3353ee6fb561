import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Foot, Input, MainButton, Page } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT, GRAY3, SPACE, TextStyles } from '@/theme';
import { BreakpointField } from './BreakpointField';
import { DividerField } from './DividerField';
import { ModeBar } from './ModeBar';
import { CENT, isBreakpoint, resultText, roundBill, type Mode } from './rounding';

/** Tries out what rounding does to a bill; nothing is stored. */
export function RoundingSimulation() {
  const { modGlobal, modPurchase, modSetting } = language;
  const { goBack } = useNavigation();
  const [bill, setBill] = useState(0);
  const [divider, setDivider] = useState(0);
  const [mode, setMode] = useState<Mode>('down');
  const [breakpoint, setBreakpoint] = useState(CENT);
  const [typed, setTyped] = useState(CENT);
  const rounded = roundBill(bill, divider, mode, breakpoint);

  /** One out of range is shown with its fault, and not used. */
  function take(next: number, within = divider) {
    setTyped(next);
    if (isBreakpoint(next, within)) setBreakpoint(next);
  }

  return (
    <Page
      foot={
        <Foot>
          <MainButton title={modGlobal.okay} onPress={goBack} containerStyle={styles.button} />
        </Foot>
      }
    >
      <Input decimal currency title={modPurchase.totalBilled} value={bill} onChangeText={setBill} />
      <DividerField
        value={divider}
        onChange={(next) => {
          setDivider(next);
          take(next / 2, next);
        }}
      />
      <View style={[styles.box, { backgroundColor: GRAY3 }]}>
        <Text style={TextStyles.regular}>
          {modSetting.nominalRounded}{' '}
          <Text style={TextStyles.bold}>{bill && divider ? rounded.remainder.toFixed(2) : ''}</Text>
        </Text>
      </View>
      <ModeBar mode={mode} onChange={setMode} />
      {mode === 'automatic' && bill !== 0 && divider !== 0 && (
        <BreakpointField value={typed} divider={divider} onChange={(next) => take(next)} />
      )}
      <View style={[styles.box, { backgroundColor: BLUE_LIGHT }]}>
        <Text style={TextStyles.regularSmallGreyDark}>{modGlobal.roundResult}</Text>
        <Text style={TextStyles.bold2}>{resultText(rounded)}</Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: 44 },
  box: { padding: SPACE.l, borderRadius: 10, gap: SPACE.xs },
});
