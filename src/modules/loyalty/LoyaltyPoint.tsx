import { screen, TabShell } from '@/components/SharedComponents';
import { language } from '@/languages';

const rules = screen(() => import('./LoyaltyRules'), 'LoyaltyRules');
const rewards = screen(() => import('./LoyaltyRewards'), 'LoyaltyRewards');

export const LoyaltyPoint = () => (
  <TabShell
    tabs={[
      { name: 'LOYALTY_RULES', title: language.loyalty.rules, screen: rules },
      { name: 'LOYALTY_REWARDS', title: language.loyalty.rewards, screen: rewards },
    ]}
  />
);
