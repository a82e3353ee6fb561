import type { SupportAccessGrant } from '@/actions/ServiceFacade';

/** Such as "7 days"; the unit comes from the response. */
export const lengthOf = ({ access_number, access_title }: SupportAccessGrant) =>
  `${access_number ?? ''} ${access_title ?? ''}`.trim();
