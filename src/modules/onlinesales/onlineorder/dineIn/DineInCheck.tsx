import { StyleSheet, Text, View } from 'react-native';
import type { OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import {
  Icon,
  Notice,
  Radio,
  Row,
  Shadowed,
  SheetForm,
  useDraft,
  useMay,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { generateRandomChar } from '@/utils';
import { savingTogether } from '../useOnlineSettings';
import { checkNames, checkOf, type Check } from './check';

type Props = { settings: OnlineOrderSettingRecord; onClose: () => void };

const newCode = () => generateRandomChar().toUpperCase();

const valuesOf = (stored: OnlineOrderSettingRecord) => ({
  check: checkOf(stored),
  code: stored.unique_code_checking_dinein ?? '',
});

const saveCheck = savingTogether({
  values: valuesOf,
  body: ({ check, code }) => ({
    use_radius_checking_dinein: check === 'radius' ? 1 : 0,
    use_unique_code_checking_dinein: check === 'radius' ? 0 : 1,
    unique_code_checking_dinein: code,
  }),
});

/** Chooses how a dine-in guest is verified: by radius or by a code. */
export function DineInCheck({ settings, onClose }: Props) {
  const { modOnlineOrder } = language;
  const mayChange = useMay('online_order_dinein')('update');
  const draft = useDraft(valuesOf(settings));
  const { check, code } = draft.values;

  const choose = (next: Check) =>
    mayChange &&
    next !== check &&
    draft.set(next === 'code' ? { check: next, code: newCode() } : { check: next });

  const option = (kind: Check) => (
    <Row
      title={checkNames()[kind]}
      isSelected={check === kind}
      onPress={() => choose(kind)}
      right={<Radio active={check === kind} />}
      style={styles.option}
    />
  );

  return (
    <SheetForm
      title={modOnlineOrder.dineChecking}
      isLocked={!mayChange}
      onSave={check && (() => saveCheck(draft))}
      onClose={onClose}
    >
      <Notice text={modOnlineOrder.dineInCheckDesc} />
      {option('radius')}
      {option('code')}
      {check === 'code' && (
        <View style={styles.code}>
          <Shadowed style={styles.box}>
            <Text style={[TextStyles.bold2, styles.letters]}>{code}</Text>
            {mayChange && (
              <Icon
                name="refresh-cw"
                color={PRIMARY_COLOR}
                label="ordering.newCode"
                onPress={() => draft.set({ code: newCode() })}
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
