import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'react-native';
import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { TextStyles } from '@/theme';
import { newDate } from '@/utils';
import { countdownText, secondsLeft } from './countdown';

type Props = { dataDetail: Pick<BukalapakOrder, 'estimated_time'>; onExpired: (isExpired: true) => void };

export function CountdownExpired({ dataDetail, onExpired }: Props) {
  const [deadline] = useState(dataDetail.estimated_time);
  const [left, setLeft] = useState('');
  const tick = useEffectEvent((end: Date) => {
    const seconds = secondsLeft(end, new Date());
    if (seconds < 0) onExpired(true);
    else setLeft(countdownText(seconds));
  });
  useEffect(() => {
    if (!deadline) return undefined;
    const end = newDate(deadline);
    const timer = setInterval(() => tick(end), 1000);
    return () => clearInterval(timer);
  }, [deadline]);
  return <Text style={TextStyles.regularOrange}>{left}</Text>;
}
