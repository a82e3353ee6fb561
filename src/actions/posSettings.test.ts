import { posSwitches } from './posSettings';

jest.mock('./files', () => ({ savePreview: () => () => undefined }));

test('each POS switch is read from its own level of the response', () => {
  const inner = { offline_sales: 1, pos_track_server: 1, pos_hide_stock: '1' };
  expect(posSwitches({ pos_hide_order_no: '1', disable_dine_in: 2, extsetting: inner })).toMatchObject({
    pos_hide_order_no: 1,
    disable_dine_in: 0,
    pos_track_server: 0,
    pos_hide_stock: 1,
    offline_sales: 1,
  });
  expect(posSwitches({ offline_sales: 0, extsetting: inner }).offline_sales).toBe(0);
  expect(posSwitches({ extsetting: null }).mandatory_gender).toBe(0);
});
