import type { DashboardData } from '@/actions/ServiceFacade';
import type { LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { byDay } from '../series';
import { ChartCard } from './ChartCard';

type Props = { store: Partial<StoreRecord>; dataC: LoadedRecord<DashboardData> };

export const CardReturns = ({ store, dataC }: Props) => (
  <ChartCard
    title={language.modGlobal.return}
    icon={{ name: 'corner-down-left' }}
    store={store}
    from={dataC}
    points={byDay(dataC.data?.returns)}
    lines={[{ name: language.modGlobal.return, color: '#fa6490' }]}
  />
);
