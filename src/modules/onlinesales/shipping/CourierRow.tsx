import type { ShippingCourierRecord } from '@/actions/ServiceFacade';
import { Icon, Row } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';
import { isOn } from '@/utils';

type Props = {
  courier: ShippingCourierRecord;
  /** Set in the postal code list, whose detail screens differ. */
  postalcode?: true;
  isDomestic?: true;
};

/** Opens the courier's services or, for a custom courier, its rates. */
export const CourierRow = ({ courier, ...from }: Props) => (
  <Row
    title={courier.name}
    image={courier.photo_xs ?? courier.image_url ?? null}
    right={<Icon name="chevron-right" color={GRAY5} />}
    onPress={() =>
      NavigationService.navigate('SHIPPING_NAVIGATOR', {
        screen: isOn(courier.is_custom) ? 'DETAIL_SHIPPING_CUSTOM_SCREEN' : 'DETAIL_COURIER_SHIPPING_SCREEN',
        params: { ...courier, ...from },
      })
    }
  />
);
