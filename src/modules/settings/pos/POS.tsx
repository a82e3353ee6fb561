import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils';

const screens = {
  general: screen(() => import('./general/PosSetting'), 'PosSetting'),
  restaurant: screen(() => import('./restaurant/RestoMode'), 'RestoMode'),
  satisfaction: screen(() => import('./satisfaction/CustomerSatisfaction'), 'CustomerSatisfaction'),
  dailyCash: screen(() => import('./balances/DailyCash'), 'DailyCash'),
  shiftBalance: screen(() => import('./balances/ShiftBalance'), 'ShiftBalance'),
  foodPrice: screen(() => import('./foodPrice/FoodPrice'), 'FoodPrice'),
};

/** POS settings. The staff role sees the customer satisfaction tab at most. */
export function POS() {
  const can = useRights();
  const hasTables = isOn(useSelectedStore().pos_resto_mode);
  const isManager = can({ blocked_roles: [ROLES.ST.id] });
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'SETTING_SCREEN',
          title: language.posSetting,
          screen: screens.general,
          shown: isManager,
        },
        {
          name: 'RESTO_MODE_SCREEN',
          title: language.restoMode,
          screen: screens.restaurant,
          shown: isManager && hasTables,
        },
        {
          name: 'CUSTOMER_SATISFACTION_SCREEN',
          title: language.customer_satisfaction,
          screen: screens.satisfaction,
          shown: sees('rating_customer'),
        },
        {
          name: 'DAILY_CASH_BALANCE_SCREEN',
          title: language.dailyCashBalance,
          screen: screens.dailyCash,
          shown: isManager && sees('setting_daily_cash_balance'),
        },
        {
          name: 'SHIFT_BALANCE_SCREEN',
          title: language.shiftSummary,
          screen: screens.shiftBalance,
          shown: isManager && sees('setting_shifts_summary'),
        },
        {
          name: 'FOOD_DELIVERY_SCREEN',
          title: language.foodDelivery,
          screen: screens.foodPrice,
          shown: isManager,
        },
      ]}
    />
  );
}
