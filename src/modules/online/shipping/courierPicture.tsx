import { Image } from 'expo-image';
import type { ShippingCourierOption } from '@/actions/ServiceFacade';
import { IcCustomCourier } from '@/assets/icons';

/** For the row of a catalogue: a courier that the store names itself has no logo. */
export const courierPicture = ({ image_url }: ShippingCourierOption) =>
  image_url
    ? { image: image_url }
    : { left: <Image source={IcCustomCourier} contentFit="contain" style={{ width: 44, height: 44 }} /> };
