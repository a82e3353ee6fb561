import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { HoursBadge, Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY5 } from '@/theme';
import { hoursText, isOpenDay, slotsOf } from './times';

type Props = {
  day: OnlineOrderDayRecord<DeliveryTime | TimeWindow>;
  /** A disabled day shows "inactive" instead of its times. */
  hidesTimes?: boolean;
  left?: ReactNode;
  /** Trailing icon, which shows whether the row opens for editing or viewing. */
  icon?: string;
  onPress?: () => void;
};

export function DayRow({ day, hidesTimes, left, icon = 'chevron-right', onPress }: Props) {
  const isOn = isOpenDay(day);
  const times = hidesTimes && !isOn ? '' : hoursText(slotsOf(day.times));
  const text = times || (isOn ? '' : language.modGlobal.innactive);
  return (
    <Row
      title={day.day_name}
      left={left}
      onPress={onPress}
      right={
        <>
          {text !== '' && <HoursBadge isOff={!isOn}>{text}</HoursBadge>}
          {icon !== '' && <Icon name={icon} color={GRAY5} container={styles.icon} />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 20 } });
