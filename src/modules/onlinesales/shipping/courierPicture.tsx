import { Image } from 'expo-image';
import type { ShippingCourierOption } from '@/actions/ServiceFacade';
import { IcCustomCourier } from '@/assets/icons';

/** A custom courier has no logo, so it gets a generic icon. */
export const courierPicture = ({ image_url }: ShippingCourierOption) =>
  image_url
    ? { image: image_url }
    : { left: <Image source={IcCustomCourier} contentFit="contain" style={{ width: 44, height: 44 }} /> };
