import type { ReactNode } from 'react';
import type { PurchaseRecord } from '@/actions/ServiceFacade';
import { DocumentRow, PaidBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';

type Props = {
  purchase: PurchaseRecord;
  status?: ReactNode;
  /** Replaces the date. */
  subtitle?: string;
};

export const PurchaseRow = ({ purchase, status, subtitle }: Props) => (
  <DocumentRow
    number={purchase.purchase_no}
    date={purchase.purchase_date}
    subtitle={subtitle}
    status={status}
    facts={[
      { label: language.supplier, value: purchase.supplier_name },
      { label: language.total, value: purchase.ftotal_amount, badge: <PaidBadge paid={purchase.is_paid} /> },
    ]}
    onPress={() =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', {
        screen: 'DETAIL_PURCHASE_SCREEN',
        params: { title: purchase.purchase_no, ...purchase },
      })
    }
  />
);
