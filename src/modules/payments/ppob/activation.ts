import type { ThirdPartyGroup } from '@/actions/ServiceFacade';
import { sameId } from '@/utils';

const PPOB = 6;

/** Whether the store sells digital products, waits to be let in, or has never asked. */
export type Stage = 'new' | 'waiting' | 'active';

const stages: Record<string, Stage> = { 1: 'active', A: 'active', 2: 'waiting', P: 'waiting' };

/** Nothing for a status that says neither. */
export function stageOf(groups: ThirdPartyGroup[]): Stage | undefined {
  const [service] = groups.find(({ id }) => sameId(id, PPOB))?.thirdparty_items ?? [];
  const [application] = service?.main_store ?? [];
  return application ? stages[application.activation_status] : 'new';
}
