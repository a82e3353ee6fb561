import { toast } from '@/state/overlays';
import { serveFetch } from '../../local-service/testing/fetch';
import {
  UPDATE_INVENTORY_INCOMING_EVERYTHING_ACTION,
  UPDATE_INVENTORY_OUTGOING_EVERYTHING_ACTION,
} from './inventory';

const service = serveFetch();
jest.spyOn(console, 'log').mockImplementation();
afterEach(toast.hide);

const incoming = () => UPDATE_INVENTORY_INCOMING_EVERYTHING_ACTION({}, 'additem');
const outgoing = () => UPDATE_INVENTORY_OUTGOING_EVERYTHING_ACTION({}, 'additem');
const reason = () => UPDATE_INVENTORY_OUTGOING_EVERYTHING_ACTION({}, 'updatereason', false);

test.each([
  [incoming, '/stockinouts/additem', 'code'],
  [outgoing, '/stockinoutsfifo/additem', 'words'],
  [reason, '/stockinouts/updatereason', 'words'],
])('a rejected draft change shows the error for its kind', async (change, path, told) => {
  service.plan(path, { status: 422, body: { error: { error: 'code', message: 'words' } } });
  expect((await change()).status).toBe(false);
  expect(service.lines().at(-1)).toMatch(new RegExp(`^POST .*${path}$`));
  expect(toast.get()).toMatchObject({ type: 'error', props: { desc: told } });
});
