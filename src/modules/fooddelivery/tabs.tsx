/*
 * Hands the store from `useListing` to each screen, so that the tabs can be mounted without props.
 */
import { GrabFoodPromotion } from './campaigns/GrabFoodPromotion';
import { GrabFoodOpenHours } from './hours/GrabFoodOpenHours';
import { useListing } from './listing';

export const OpenHoursTab = () => <GrabFoodOpenHours grabFoodStoreParent={useListing().store} />;

export const PromotionTab = () => <GrabFoodPromotion grabFoodStoreParent={useListing().store} />;
