import { modules } from '@/constants/modules';
import { clickForCampaign } from '@/services/campaigns';
import { NavigationService } from '@/services/NavigationService';

let timer: ReturnType<typeof setTimeout> | undefined;

/** Reports the focused feature for campaigns, debounced. */
export function reportVisit() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const module = modules[NavigationService.getCurrentRoute()?.name ?? ''];
    if (module) void clickForCampaign({ module });
  }, 50);
}
