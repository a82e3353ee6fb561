import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT, GRAY3, GRAY5, GRAY_TEXT, PRIMARY_COLOR, TextStyles } from '@/theme';
import { hoursText, isOpen, slotsOf } from './times';

type Props = {
  day: OnlineOrderDayRecord<DeliveryTime | TimeWindow>;
  /** A day that is off says so in place of its times. */
  hidesTimes?: boolean;
  left?: ReactNode;
  /** At the end: that the row leads to a change, or only to a look. */
  icon?: string;
  onPress?: () => void;
};

/** A day of a schedule with its first and last time. */
export function DayRow({ day, hidesTimes, left, icon = 'chevron-right', onPress }: Props) {
  const isOn = isOpen(day);
  const times = hidesTimes && !isOn ? '' : hoursText(slotsOf(day.times));
  const text = times || (isOn ? '' : language.modGlobal.innactive);
  return (
    <Row
      title={day.day_name}
      left={left}
      onPress={onPress}
      right={
        <>
          {text !== '' && (
            <Text style={[TextStyles.semiBold, styles.badge, !isOn && styles.off]}>{text}</Text>
          )}
          {icon !== '' && <Icon name={icon} color={GRAY5} container={styles.icon} />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: PRIMARY_COLOR,
    backgroundColor: BLUE_LIGHT,
  },
  off: { color: GRAY_TEXT, backgroundColor: GRAY3 },
  icon: { width: 20 },
});
