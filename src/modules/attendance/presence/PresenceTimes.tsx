import { StyleSheet, Text, View } from 'react-native';
import { config, type PresenceRecord } from '@/actions/ServiceFacade';
import { Icon } from '@/components/SharedComponents';
import { GREEN1, GREEN_LIGHT2, ORANGE3, ORANGE_LIGHT, TextStyles, WHITE1 } from '@/theme';
import { formatMinutesShort } from '../clock';

/** Late takes precedence over early. */
export function punctuality({ time_late = 0, time_earlier = 0 }: PresenceRecord) {
  if (time_late > 0) return { minutes: time_late, sign: '-', backgroundColor: ORANGE_LIGHT, color: ORANGE3 };
  if (time_earlier > 0)
    return { minutes: time_earlier, sign: '+', backgroundColor: GREEN_LIGHT2, color: GREEN1 };
  return { minutes: 0, sign: '', backgroundColor: WHITE1, color: undefined };
}

export function PresenceTimes({ presence }: { presence: PresenceRecord }) {
  const { minutes, sign, backgroundColor, color } = punctuality(presence);
  const isJudged = !config.PUBLISHED && minutes > 0;
  return (
    <View style={[styles.badge, { backgroundColor: isJudged ? backgroundColor : WHITE1 }]}>
      {isJudged && (
        <Text style={[TextStyles.smallBold, { color }]}>
          {sign} {formatMinutesShort(minutes)}
        </Text>
      )}
      <View style={styles.times}>
        <Clock time={presence.time_coming} />
        <Text style={TextStyles.smallSemiBold}> - </Text>
        <Clock time={presence.time_going} />
      </View>
    </View>
  );
}

function Clock({ time }: { time?: string | null }) {
  if (time && time !== '-') return <Text style={TextStyles.smallSemiBold}>{time}</Text>;
  if (config.PUBLISHED) return <Text style={TextStyles.smallSemiBold}>-- : --</Text>;
  return (
    <Icon
      name="information-circle-outline"
      source="ii"
      size={16}
      color={ORANGE3}
      container={{ width: 32, height: 16 }}
    />
  );
}

const styles = StyleSheet.create({
  badge: { minWidth: 104, alignItems: 'center', gap: 2, padding: 8, borderRadius: 8 },
  times: { flexDirection: 'row', alignItems: 'center' },
});
