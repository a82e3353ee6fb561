import type { SalesOrderRecord } from '@/actions/ServiceFacade';
import { documentPath, documentsFor } from './ModalDownload';

const order = (status: string): SalesOrderRecord => ({ id: 12, order_no: 'SO-12', status });
const pathsOf = (status: string) =>
  documentsFor(status).map((paper) => documentPath(order(status), paper).replace(/^.*\/(?=\w+\/\w+\?)/, '/'));

test('a pending order offers all documents except the order itself', () => {
  const paths = pathsOf('P');
  expect(paths).toHaveLength(12);
  expect(paths[0]).toBe('/openorder/deliveryorderpdf?id=12');
  expect(paths[3]).toBe('/openorder/invoicepdf?id=12&type=3&paper=a5');
  expect(paths[5]).toBe('/openorder/packinglabelpdf?id=12&type=');
});

test('a completed order offers all thirteen documents, from the open orders endpoint', () =>
  expect(pathsOf('Z').filter((path) => path.startsWith('/openorder/'))).toHaveLength(13));

test('a cancelled order is downloaded from the closed orders endpoint', () =>
  expect(pathsOf('X')).toEqual(['/closeorder/pdf?id=12']));
