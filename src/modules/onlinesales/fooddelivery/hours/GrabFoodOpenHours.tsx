import { Text } from 'react-native';
import { Notice, Page, useShieldWhenMoved } from '@/components/SharedComponents';
import { language } from '@/languages';
import { markRequests } from '@/services/pinStore';
import { TextStyles } from '@/theme';
import { durationText, isOn } from '@/utils';
import { useListing } from '../shared/listing';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { WeekHours } from '../shared/WeekHours';
import { CountDown } from './CountDown';
import { PauseCard } from './PauseCard';
import { useOpenHours } from './useOpenHours';

export function GrabFoodOpenHours() {
  const { store, reload } = useListing();
  const { record, days, toggle, set } = useOpenHours(store.id);
  const isLocked = !useCanEditFoodDelivery();
  const isPaused = isOn(store.isPause);
  useShieldWhenMoved(isPaused);
  const readAgain = () => void markRequests({ isQuiet: true })(reload);

  return (
    <Page record={record} onRefresh={() => Promise.all([record.reload(), reload()])}>
      <PauseCard isLocked={isLocked} />
      {isPaused && store.duration_pause && (
        <Notice
          text={
            <>
              {language.modMarketplace.autoOpenIn}
              <CountDown
                start_time={store.pause_start_date}
                lengthCounterType={store.duration_pause}
                onCount={({ hour, minute, second }) => hour + minute + second === 0 && readAgain()}
                render={({ hour: hours, minute: minutes, second: seconds }) => (
                  <Text style={TextStyles.bold}>
                    {durationText({ hours, minutes, seconds }, { always: 'seconds' })}
                  </Text>
                )}
              />
            </>
          }
        />
      )}
      <WeekHours days={days} onToggle={toggle} onSet={set} isLocked={isLocked} />
    </Page>
  );
}
