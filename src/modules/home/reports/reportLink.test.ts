import { readReportLink } from './reportLink';

const page = 'https://shop.test/reports-mobile';
const document = (screen: string, title: string) => ({
  kind: 'document',
  screen,
  params: { id: '45', title },
});

test.each([
  [`${page}/order,SO%2F12,SO,45,0`, document('DETAIL_ORDER_SCREEN', 'SO/12')],
  [`${page}/return,SR-1,SR,45,0`, document('DETAIL_RETURN_ORDER_SCREEN', 'SR-1')],
  [`${page}/purchase,PO-12,RE,45,x`, document('DETAIL_PURCHASE_RETURN_SCREEN', 'PO-12')],
  [`${page}/purchase,PO-12,PO,45,x`, document('DETAIL_PURCHASE_SCREEN', 'PO-12')],
  [`${page}/order,a.pdf,b`, { kind: 'file', address: `${page}/order`, name: 'a.pdf' }],
  [`${page}/sales.xlsx`, undefined],
  [`${page}?path=orders`, undefined],
])('%s', (link, meaning) => expect(readReportLink(link)).toEqual(meaning));
