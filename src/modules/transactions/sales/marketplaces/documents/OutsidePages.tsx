/*
 * Shows two web pages inside the app, a tracking page from the route's address and the seller page
 * from the config, neither restricting where it may load.
 */
import { config } from '@/actions/ServiceFacade';
import { ServicePage, useParams } from '@/components/SharedComponents';

const staysInside = () => true;

export function BukalapakLiveTracking() {
  const { dataTracking } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_LIVE_TRACKING_SCREEN');
  return <ServicePage keepMounted url={dataTracking} canLoadInPlace={staysInside} />;
}

export const BukalapakSellerCenter = () => (
  <ServicePage keepMounted url={config.settings.sellerCentrePage} canLoadInPlace={staysInside} />
);
