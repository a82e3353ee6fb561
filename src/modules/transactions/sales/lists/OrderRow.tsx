/*
 * Draws one sales order as a DocumentRow and opens its detail screen on a tap. The list that uses
 * the row chooses the logo map, and may add a status badge.
 */
import type { ReactNode } from 'react';
import type { SalesOrderRecord } from '@/actions/ServiceFacade';
import { DocumentRow, PaidBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IcBlibli, IcBukalapak, IcLazada, IcShopee, IcTokopedia, IcZemtak, type Picture } from '@/theme';

/** Marketplace logos by `order_source` code; closed orders use different codes. */
export const OPEN_SOURCES: Record<string, Picture> = {
  H: IcShopee,
  K: IcTokopedia,
  L: IcLazada,
  A: IcBlibli,
  B: IcBukalapak,
};
/**
 * Not interchangeable with OPEN_SOURCES: B is Blibli here but Bukalapak there, and Shopee is Z
 * instead of H.
 */
export const CLOSED_SOURCES: Record<string, Picture> = {
  Z: IcShopee,
  K: IcTokopedia,
  L: IcLazada,
  B: IcBlibli,
};

type Props = {
  order: SalesOrderRecord;
  sources: Record<string, Picture>;
  status?: ReactNode;
};

/**
 * A missing or unlisted source falls back to IcZemtak. The order is spread after `title` in the
 * route parameters, so a `title` field on the order would replace the number.
 */
export const OrderRow = ({ order, sources, status }: Props) => (
  <DocumentRow
    picture={sources[order.order_source ?? ''] ?? IcZemtak}
    number={order.order_no}
    date={order.order_date}
    status={status}
    facts={[
      { label: language.total, value: order.ftotal_amount, badge: <PaidBadge paid={order.is_paid} /> },
      { label: language.customer, value: order.customer_text },
    ]}
    onPress={() =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', {
        screen: 'DETAIL_ORDER_SCREEN',
        params: { title: order.order_no, ...order },
      })
    }
  />
);
