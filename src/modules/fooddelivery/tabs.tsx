import { GrabFoodOpenHours } from './hours/GrabFoodOpenHours';
import { useListing } from './listing';

export const OpenHoursTab = () => <GrabFoodOpenHours grabFoodStoreParent={useListing().store} />;
