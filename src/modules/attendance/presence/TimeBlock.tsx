import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { PresenceRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import {
  IcClockInGreen,
  IcClockInOrange,
  IcOvertimeGray,
  IcOvertimeGreen,
  IcOvertimeOrange,
  SPACE,
  TextStyles,
  type Picture,
} from '@/theme';
import { formatMinutesShort } from '../clock';
import { punctuality } from './PresenceTimes';

/** Deviation from the shift; renders nothing when there is none. */
export function TimeBlock({ presence }: { presence: PresenceRecord }) {
  const { time_late, time_earlier, overtime } = presence;
  const { minutes, backgroundColor } = punctuality(presence);
  if (!minutes && !overtime) return null;
  return (
    <View style={[styles.block, { backgroundColor }]}>
      {minutes > 0 && (
        <Part
          label={time_late ? language.late : language.early}
          minutes={minutes}
          picture={time_late ? IcClockInOrange : IcClockInGreen}
        />
      )}
      {overtime ? (
        <Part
          label={language.overtime}
          minutes={overtime}
          picture={time_late ? IcOvertimeOrange : time_earlier ? IcOvertimeGreen : IcOvertimeGray}
        />
      ) : null}
    </View>
  );
}

const Part = ({ label, minutes, picture }: { label: string; minutes: number; picture: Picture }) => (
  <View style={styles.part}>
    <View style={styles.texts}>
      <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
      <Text style={TextStyles.bold2}>{formatMinutesShort(minutes)}</Text>
    </View>
    <Image source={picture} contentFit="contain" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: SPACE.l, padding: SPACE.l, borderRadius: 10 },
  part: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
  picture: { width: 36, height: 36 },
});
