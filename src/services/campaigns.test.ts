import { storage } from '@/platform/storage';
import { dispatch } from '@/state';
import { info } from '@/state/overlays';
import type { CampaignRecord } from '@/state/records';
import { setCampaign } from '@/state/setters';
import { clickForCampaign } from './campaigns';

const open = {
  id: 1,
  status: 'O',
  end_date: '2999-12-31',
  module: [{ key: 'sales' }],
  module_visit_count: 3,
};

/** Returns which of six visits open the campaign. Resets the count after each showing, as the dialog does. */
async function visits(campaign: Partial<CampaignRecord>, module = 'sales') {
  await storage.remove('c1');
  dispatch(setCampaign([{ ...open, ...campaign }]));
  const due = [];
  for (let visit = 1; visit <= 6; visit += 1) {
    await clickForCampaign({ module });
    if (info.get()) due.push(visit);
    if (info.get() && campaign.module_visit_count !== 1) await storage.remove('c1');
    info.hide();
  }
  return due;
}

test.each<[string, Partial<CampaignRecord>, string | undefined, number[]]>([
  ['after three counted visits', {}, undefined, [4]],
  ['at each visit', { module_visit_count: 1 }, undefined, [1, 2, 3, 4, 5, 6]],
  ['as the count comes as a text', { module_visit_count: '2' }, undefined, [3, 6]],
  ['from any screen without targets', { module: [], module_visit_count: 1 }, 'stock', [1, 2, 3, 4, 5, 6]],
  ['never elsewhere', { module_visit_count: 1 }, 'stock', []],
  ['never when it is over', { end_date: '2020-01-01', module_visit_count: 1 }, undefined, []],
  ['never when it is closed', { status: 'C', module_visit_count: 1 }, undefined, []],
])('a campaign shows %s', async (_case, campaign, module, due) => {
  expect(await visits(campaign, module)).toEqual(due);
});

test('a finished campaign does not open again', async () => {
  await storage.set('bc1', '1');
  expect(await visits({ module_visit_count: 1 })).toEqual([]);
});
