import type { TokopediaOrder } from '@/actions/ServiceFacade';

/** The marketplace counts up: below 100 an order was called off, from 500 on it is on its way to the buyer. */
export function canReject({ status_code_tokopedia: code }: TokopediaOrder) {
  return code === undefined || (Number(code) >= 100 && Number(code) < 500);
}
