import { useState } from 'react';
import { Page } from '@/components/SharedComponents';
import { useApplications } from '../useApplications';
import { stageOf, type Stage } from './activation';
import { Invitation } from './Invitation';
import { PPOBTabs } from './PPOBTabs';
import { Waiting } from './Waiting';

export function PPOBActivation() {
  const record = useApplications();
  const [stage, setStage] = useState<Stage>('active');
  const found = record.data && stageOf(record.data);
  if (found && found !== stage) setStage(found);

  if (record.phase !== 'ready') return <Page record={record} />;
  if (stage === 'new') return <Invitation />;
  return stage === 'waiting' ? <Waiting /> : <PPOBTabs />;
}
