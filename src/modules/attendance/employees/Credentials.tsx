import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Input, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, IMG_APP_POS, PRIMARY_COLOR, SPACE, TextStyles, WHITE, WHITE1 } from '@/theme';
import { isTooShort, newPin, type EmployeeForm } from './employee';

type Props = { isPersonnel: boolean; isNew: boolean; draft: Draft<EmployeeForm> };

export function Credentials({ isPersonnel, isNew, draft }: Props) {
  if (isPersonnel) {
    const { password } = draft.values;
    return (
      <View style={styles.box}>
        <Text style={TextStyles.semiBold1}>{language.personnelAccount}</Text>
        <Input title={`${language.email} *`} keyboardType="email-address" {...draft.text('email')} />
        <Input
          secure
          title={`${language.password}${isNew ? ' *' : ''}`}
          placeholder={isNew ? undefined : '********'}
          errMsg={isNew && password && isTooShort(password) ? language.passwordLength : undefined}
          {...draft.text('password')}
        />
      </View>
    );
  }
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <Text style={TextStyles.semiBold1}>{language.attendancePIN}</Text>
          <Text style={TextStyles.regularSmallGreyDark}>{language.usedAttendancePOS}</Text>
        </View>
        <Image source={IMG_APP_POS} contentFit="contain" style={styles.app} />
      </View>
      <View style={[styles.line, styles.pin]}>
        <View aria-label={draft.values.pin} style={styles.digits}>
          {[...draft.values.pin].map((digit, place) => (
            <Text key={place} style={TextStyles.semiBold5}>
              {digit}
            </Text>
          ))}
        </View>
        <Icon
          name="refresh"
          source="mi"
          size={28}
          color={PRIMARY_COLOR}
          label="change"
          onPress={() => draft.set({ pin: newPin() })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: SPACE.m, padding: SPACE.m, borderRadius: 10, backgroundColor: WHITE1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1, gap: 2 },
  app: { width: 44, height: 44 },
  pin: {
    height: 52,
    paddingLeft: SPACE.m,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: GRAY1,
    backgroundColor: WHITE,
  },
  digits: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
});
