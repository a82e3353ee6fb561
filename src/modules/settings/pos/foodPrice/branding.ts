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
  /** The rights module needed to see it. */
  module: string;
  logo: Picture;
  greyLogo: Picture;
  /** Text colour of its prices; `backgroundColor` is the background of its products. */
  color: string;
  backgroundColor: string;
};

const orange = { color: '#EE4E2C', backgroundColor: '#FDE9E5' };

/** Keyed by delivery service id. */
const looks: Record<string, Look> = {
  1: {
    module: 'food_delivery_gofood',
    logo: IcGofood,
    greyLogo: IcGofoodGrayscale,
    color: '#EE2937',
    backgroundColor: '#FDE5E6',
  },
  2: {
    module: 'food_delivery_grabfood',
    logo: IcGrabfood,
    greyLogo: IcGrabfoodGrayscale,
    color: '#00AE41',
    backgroundColor: '#E0F4E9',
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

export function useVisibleServices() {
  const can = useRights();
  return ({ ojek_online_food_id }: { ojek_online_food_id: Id }) => {
    const { module } = partnerBranding(ojek_online_food_id);
    return module !== undefined && can({ permission: { module, feature: 'index' } });
  };
}

export const partnerBranding = (id: Id): Partial<Look> & typeof orange => looks[String(id)] ?? orange;
