import { config } from '@/actions/ServiceFacade';
import { ServicePage, useParams } from '@/components/SharedComponents';

const staysInside = () => true;

export function BukalapakLiveTracking() {
  const { dataTracking } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_LIVE_TRACKING_SCREEN');
  return <ServicePage keepMounted url={dataTracking} stays={staysInside} />;
}

export const BukalapakSellerCenter = () => (
  <ServicePage keepMounted url={config.settings.sellerCentrePage} stays={staysInside} />
);
