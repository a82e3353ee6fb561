/*
 * Expects GET /nothing on seeded data to answer with status 400 or above.
 */
import { handle } from './handle';
import { seed } from './seed';
test('x', () => { expect(handle({ method: 'GET', path: '/nothing', headers: {}, body: undefined } as any, seed()).status).toBeGreaterThan(399); });
