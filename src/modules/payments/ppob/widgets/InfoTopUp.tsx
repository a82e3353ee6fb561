import { Notice } from '@/components/SharedComponents';

/** What to know before money is moved. */
export const InfoTopUp = ({ info }: { info: readonly string[] }) => (
  <Notice kind="warning" text={info.map((text) => `• ${text}`).join('\n')} />
);
