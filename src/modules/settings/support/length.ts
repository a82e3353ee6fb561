import type { SupportAccessGrant } from '@/actions/ServiceFacade';

/** "7 days", in the words of the service. */
export const lengthOf = ({ access_number, access_title }: SupportAccessGrant) =>
  `${access_number ?? ''} ${access_title ?? ''}`.trim();
