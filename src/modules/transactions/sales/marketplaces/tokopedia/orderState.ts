import type { TokopediaOrder } from '@/actions/ServiceFacade';

/** Codes below 100 mean cancelled; from 500 on, shipped. */
export function canReject({ status_code_tokopedia: code }: TokopediaOrder) {
  return code === undefined || (Number(code) >= 100 && Number(code) < 500);
}
