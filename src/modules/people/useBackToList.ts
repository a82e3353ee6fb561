import { useEffect, useEffectEvent } from 'react';
import { useParams, useStack } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';

type Detail = 'CUSTOMER_DETAIL_SCREEN' | 'SUPPLIER_DETAIL_SCREEN';

/** After a create, the back arrow of the new profile leads to its list. */
export function useBackToList(detail: Detail, tab?: 'SUPPLIER_SCREEN') {
  const { from_form } = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', detail);
  const { setParams } = useStack('CUSTOMER_SUPPLIER_NAVIGATOR');
  const setBackTarget = useEffectEvent(() => setParams({ onBack: () => toList(tab) }));
  useEffect(() => {
    if (from_form) setBackTarget();
  }, [from_form]);
}

const toList = (tab?: 'SUPPLIER_SCREEN') =>
  NavigationService.navigate('DASHBOARD_NAVIGATOR', {
    screen: 'CUSTOMER_SUPPLIERS_SCREEN',
    params: tab && { screen: tab },
  });
