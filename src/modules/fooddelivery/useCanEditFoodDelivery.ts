import { useMay } from '@/components/SharedComponents';

/** Whether the user may change anything at the delivery partners, or only look. */
export const useCanEditFoodDelivery = () => useMay('food_delivery_courier')('update');
