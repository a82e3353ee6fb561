import { GREEN1, RED } from '@/theme';

export const rewardAppearance = {
  D: { name: 'tag', color: RED },
  P: { name: 'gift', color: GREEN1 },
};
