import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  FormScreen,
  Input,
  InputMultiplier,
  Notice,
  SwitchLabel,
  useDraft,
  useConfirmLeave,
  useReturnToList,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import {
  BLUE_DARK,
  GRAY1,
  GRAY4,
  GRAY_DARK,
  IcWalletDeposit,
  IcWalletDepositBW,
  PRIMARY_COLOR,
  SPACE,
  TextStyles,
  WHITE,
} from '@/theme';
import { monthsText, programmeError, type Programme } from './programme';
import { TextInputCurrency } from './TextInputCurrency';

type Props = {
  start: Programme;
  onSave: (draft: Draft<Programme>) => Promise<{ status: boolean }>;
  isLocked?: boolean;
  children?: ReactNode;
};

export function ProgrammeForm({ start, onSave, isLocked, children }: Props) {
  const toDeposits = useReturnToList('DEPOSIT_SCREEN');
  const draft = useDraft(start);
  const { values } = draft;
  const { name: _name, earned_amount: _amount, ...weighty } = draft.changes;
  const { leave, question } = useConfirmLeave(Object.keys(weighty).length > 0);
  const { modDeposit, modGlobal } = language;
  const flag = (name: keyof Programme) => ({ ...draft.flag(name), disabled: isLocked });
  return (
    <FormScreen
      check={() => programmeError(values)}
      onSave={() => onSave(draft)}
      onSaved={toDeposits}
      onCancel={leave}
      isLocked={isLocked}
    >
      <Balance isActive={values.is_active === 1} isLocked={isLocked} {...draft.text('earned_amount')} />
      <Notice text={modDeposit.combineDepoWarn} />
      <Input title={modDeposit.depoName} disabled={isLocked} {...draft.text('name')} />
      <Input
        decimal
        currency
        title={modGlobal.sellPrice}
        disabled={isLocked}
        {...draft.text('payable_amount')}
      />
      <View>
        <SwitchLabel label={modGlobal.active} {...flag('is_active')} />
        <SwitchLabel label={modDeposit.lastsForever} {...flag('no_expiry')} />
        {values.no_expiry === 0 && (
          <View style={styles.days}>
            <InputMultiplier
              whole
              title={`${modGlobal.validityPeriod} (${modGlobal.dayPlural})`}
              minNumber={1}
              disabled={isLocked}
              {...draft.text('up_to_days')}
            />
            <Text style={[TextStyles.regularSmallGreyDark, styles.months]}>
              {monthsText(values.up_to_days)}
            </Text>
          </View>
        )}
        <SwitchLabel label={modDeposit.displayPOS} {...flag('show_in_pos')} />
      </View>
      {children}
      {question}
    </FormScreen>
  );
}

type BalanceProps = {
  isActive: boolean;
  isLocked?: boolean;
  value: number;
  onChangeText: (value: number) => void;
};

function Balance({ isActive, isLocked, ...input }: BalanceProps) {
  const [isFocused, setFocused] = useState(false);
  const [usual, focused] = isActive ? [PRIMARY_COLOR, BLUE_DARK] : [GRAY1, GRAY4];
  return (
    <View>
      <Text style={[TextStyles.smallSemiBold, styles.label]}>{language.modDeposit.nominalDepo}</Text>
      <View style={[styles.balance, { backgroundColor: isFocused ? focused : usual }]}>
        <Image source={isActive ? IcWalletDeposit : IcWalletDepositBW} style={styles.wallet} />
        <TextInputCurrency
          {...input}
          label={language.modDeposit.nominalDepo}
          readOnly={isLocked}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[TextStyles.bold5, styles.amount, { color: isActive ? WHITE : GRAY_DARK }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SPACE.m,
    paddingLeft: SPACE.l,
    paddingRight: SPACE.l + 44,
    borderRadius: 10,
  },
  wallet: { width: 44, height: 44 },
  amount: { textAlign: 'center' },
  days: { paddingVertical: SPACE.s },
  months: { minHeight: 20, marginTop: SPACE.xs, textAlign: 'center' },
});
