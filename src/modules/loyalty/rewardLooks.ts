import { GREEN1, RED } from '@/theme';

/** A discount and a free product, told apart at a glance. */
export const rewardLooks = {
  D: { name: 'tag', color: RED },
  P: { name: 'gift', color: GREEN1 },
};
