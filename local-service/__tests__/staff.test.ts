import type { Row } from '../engine/types';
import { client } from '../testing/client';

test('a module can be seen while any of its features can', () => {
  const { ask } = client();
  const find = (tree: Row[]) => tree.find(({ key }) => key === 'voucher_and_discount')!;
  const [{ id_key, key }] = find(ask('GET', '/permission/v2?role_id=ST')).child;
  const grant = (access: string) =>
    find(ask('POST', '/permission/v2/update?role_id=ST', [{ id_key, key, access }])).accesses[0];
  expect(grant('index,show')).toMatchObject({ name: 'index', can_access: 1 });
  expect(grant('')).toMatchObject({ name: 'index', can_access: 0 });
});

test('a removed device stays in the list, and its serial number can be used again', () => {
  const { ask } = client();
  const serial = 'TAB-1';
  const states = () =>
    ask('GET', '/pos-device-bystore')
      .filter((device: Row) => device.serial === serial)
      .map((device: Row) => device.device_status);
  for (const name of ['Kasir', 'Dapur']) {
    ask('POST', '/store-device', { name, serial, device_status: 1 });
    ask('DELETE', '/del-device', { serial, device_status: 0 });
  }
  expect(states()).toEqual([0, 0]);
});
