import { useState } from 'react';
import { GET_THIRD_PARTY_ACTION, type ThirdPartyGroup } from '@/actions/ServiceFacade';
import { Page, useRecord } from '@/components/SharedComponents';
import { stageOf, type Stage } from './activation';
import { Invitation } from './Invitation';
import { PPOBTabs } from './PPOBTabs';
import { Waiting } from './Waiting';

const query = { sort_column: 'view_sort', sort_type: 'asc' };

export function PPOBActivation() {
  const record = useRecord<ThirdPartyGroup[]>(() => GET_THIRD_PARTY_ACTION(query), { onFocus: true });
  const [stage, setStage] = useState<Stage>('active');
  const found = record.data && stageOf(record.data);
  if (found && found !== stage) setStage(found);

  if (record.phase !== 'ready') return <Page record={record} />;
  if (stage === 'new') return <Invitation />;
  return stage === 'waiting' ? <Waiting /> : <PPOBTabs />;
}
