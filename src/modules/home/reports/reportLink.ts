import type { ScreenName } from '@/services/NavigationService';
import { plainText } from '@/utils/values';

type Screen = ScreenName<'TRANSACTION_NAVIGATOR'> &
  `DETAIL_${'ORDER' | 'RETURN_ORDER' | 'PURCHASE' | 'PURCHASE_RETURN'}_SCREEN`;

type ReportLink =
  | { kind: 'file'; address: string; name: string }
  | { kind: 'document'; screen: Screen; params: { id: string; title: string } };

/** A substring of the document link, and the screen that it opens. */
const DOCUMENTS: [mark: string, screenFor: (kind?: string) => Screen][] = [
  ['order,', () => 'DETAIL_ORDER_SCREEN'],
  ['/return,', () => 'DETAIL_RETURN_ORDER_SCREEN'],
  ['purchase,', (kind) => (kind === 'RE' ? 'DETAIL_PURCHASE_RETURN_SCREEN' : 'DETAIL_PURCHASE_SCREEN')],
];

/** The report page's links are comma-separated: "…/order,SO-0012,SO,45,0". */
export function readReportLink(link: string): ReportLink | undefined {
  const [address = '', name = '', kind, id] = link.split(',');
  if (/\.pdf|\.xlsx/.test(link)) return name ? { kind: 'file', address, name } : undefined;
  const [, screenFor] = DOCUMENTS.find(([mark]) => link.includes(mark)) ?? [];
  return screenFor && id
    ? { kind: 'document', screen: screenFor(kind), params: { id, title: plainText(name) } }
    : undefined;
}
