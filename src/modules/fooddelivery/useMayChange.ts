import { useMay } from '@/components/SharedComponents';

/** Whether the user may change anything at the delivery partners, or only look. */
export const useMayChange = () => useMay('food_delivery_courier')('update');
