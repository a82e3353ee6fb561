import {
  IcGofood,
  IcGofoodGrayscale,
  IcGrabfood,
  IcGrabfoodGrayscale,
  IcMaximfood,
  IcMaximfoodGrayscale,
  IcShopeefood,
  IcShopeefoodGrayscale,
  IcTravelokaeats,
  IcTravelokaeatsGrayscale,
} from '@/assets/partners';
import { useRights } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import type { Picture } from '@/theme';

type Look = {
  /** The right that shows it. */
  module: string;
  logo: Picture;
  greyLogo: Picture;
  /** Of its prices, and behind its products. */
  color: string;
  ground: string;
};

const orange = { color: '#EE4E2C', ground: '#FDE9E5' };

/** The delivery services that the app knows, by their ids. */
const looks: Record<string, Look> = {
  1: {
    module: 'food_delivery_gofood',
    logo: IcGofood,
    greyLogo: IcGofoodGrayscale,
    color: '#EE2937',
    ground: '#FDE5E6',
  },
  2: {
    module: 'food_delivery_grabfood',
    logo: IcGrabfood,
    greyLogo: IcGrabfoodGrayscale,
    color: '#00AE41',
    ground: '#E0F4E9',
  },
  3: { module: 'food_delivery_shopeefood', logo: IcShopeefood, greyLogo: IcShopeefoodGrayscale, ...orange },
  4: {
    module: 'food_delivery_travelokaeats',
    logo: IcTravelokaeats,
    greyLogo: IcTravelokaeatsGrayscale,
    ...orange,
  },
  5: { module: 'food_delivery_maximfood', logo: IcMaximfood, greyLogo: IcMaximfoodGrayscale, ...orange },
};

/** Tells of a delivery service whether the user sees it. */
export function useSeenServices() {
  const can = useRights();
  return ({ ojek_online_food_id }: { ojek_online_food_id: Id }) => {
    const { module } = partnerBranding(ojek_online_food_id);
    return module !== undefined && can({ permission: { module, feature: 'index' } });
  };
}

export const partnerBranding = (id: Id): Partial<Look> & typeof orange => looks[String(id)] ?? orange;
