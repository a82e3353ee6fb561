import { modules } from '@/constants/modules';
import { clickForCampaign } from '@/services/campaigns';
import { NavigationService } from '@/services/NavigationService';

let timer: ReturnType<typeof setTimeout> | undefined;

/** Tells the campaigns which feature the user has come to, once for a burst of changes. */
export function reportVisit() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const module = modules[NavigationService.getCurrentRoute()?.name ?? ''];
    if (module) void clickForCampaign({ module });
  }, 50);
}
