/*
 * Combines the pause card, a countdown to the automatic reopening and the weekly hours of one
 * store. The store is kept in local state, which PauseCard can replace; its id feeds useOpenHours,
 * which supplies the days and their handlers.
 */
import { Text } from 'react-native';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { Notice, Page, useOnce } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { useState } from 'react';
import { useMayChange } from '../useMayChange';
import { WeekHours } from '../WeekHours';
import { CountDown } from './CountDown';
import { leftText } from './leftText';
import { PauseCard } from './PauseCard';
import { useOpenHours } from './useOpenHours';

type Props = { grabFoodStoreParent?: Partial<GrabFoodStoreRecord> };

/** When the store takes orders at the partner, and its pauses. */
export function GrabFoodOpenHours({ grabFoodStoreParent }: Props) {
  const [followed, setFollowed] = useState(grabFoodStoreParent);
  const [store, setStore] = useState(grabFoodStoreParent);
  // Adopts a new prop during render, compared by identity. followed must be set as well, or the
  // condition would hold again on each render. A prop without an id leaves the current store in
  // place.
  if (followed !== grabFoodStoreParent) {
    setFollowed(grabFoodStoreParent);
    if (grabFoodStoreParent?.id !== undefined) setStore(grabFoodStoreParent);
  }
  const { record, days, toggle, set } = useOpenHours(store?.id);
  const [refresh, isRefreshing] = useOnce(record.reload);
  // The hook has to stand first: behind the || it would be skipped on some renders, which React
  // forbids.
  const isLocked = !useMayChange() || store?.id === undefined;
  const reopensAlone = isOn(store?.isPause) && store?.duration_pause;

  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      <PauseCard store={store} onChange={setStore} isLocked={isLocked} />
      {reopensAlone && (
        <Notice
          text={
            <>
              {language.modMarketplace.autoOpenIn}
              <CountDown
                start_time={store.pause_start_date}
                lengthCounterType={store.duration_pause}
                render={(left) => <Text style={TextStyles.bold}>{leftText(left)}</Text>}
              />
            </>
          }
        />
      )}
      <WeekHours days={days} onToggle={toggle} onSet={set} isLocked={isLocked} />
    </Page>
  );
}
