import { useState } from 'react';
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
import { generateRandomChar, isOn } from '@/utils';
import { savingTogether } from '../useOnlineSettings';

type Props = { settings: OnlineOrderSettingRecord; onClose: () => void };

const newCode = () => generateRandomChar().toUpperCase();

/** Chooses how a dine-in guest is verified: by radius or by a code. */
export function DineInCheck({ settings, onClose }: Props) {
  const { modOnlineOrder } = language;
  const mayChange = useMay('online_order_dinein')('update');
  const [firstCode] = useState(newCode);
  const valuesOf = (stored: OnlineOrderSettingRecord) => {
    const byRadius = isOn(stored.use_radius_checking_dinein);
    return {
      byRadius,
      code: stored.unique_code_checking_dinein || (mayChange && !byRadius ? firstCode : ''),
    };
  };
  const draft = useDraft(valuesOf(settings));
  const { byRadius, code } = draft.values;

  const choose = (radius: boolean) =>
    mayChange &&
    radius !== byRadius &&
    draft.set(radius ? { byRadius: true } : { byRadius: false, code: newCode() });

  const saveCheck = savingTogether({
    values: valuesOf,
    body: (values) => ({
      use_radius_checking_dinein: values.byRadius ? 1 : 0,
      use_unique_code_checking_dinein: values.byRadius ? 0 : 1,
      unique_code_checking_dinein: values.code,
    }),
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
    <SheetForm
      title={modOnlineOrder.dineChecking}
      isLocked={!mayChange}
      onSave={() => saveCheck(draft)}
      onClose={onClose}
    >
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
