import type { ThirdPartyGroup } from '@/actions/ServiceFacade';
import { sameId } from '@/utils';

const PPOB = 6;

export type Stage = 'new' | 'waiting' | 'active';

const stages: Record<string, Stage> = { 1: 'active', A: 'active', 2: 'waiting', P: 'waiting' };

/** Undefined for any other status. Such a store may still have a balance, so it isn't invited like a new one. */
export function stageOf(groups: ThirdPartyGroup[]): Stage | undefined {
  const [service] = groups.find(({ id }) => sameId(id, PPOB))?.thirdparty_items ?? [];
  const [application] = service?.main_store ?? [];
  return application ? stages[application.activation_status] : 'new';
}
