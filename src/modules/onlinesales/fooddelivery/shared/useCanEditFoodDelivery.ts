import { useMay } from '@/components/SharedComponents';

export const useCanEditFoodDelivery = () => useMay('food_delivery_grabfood')('update');
