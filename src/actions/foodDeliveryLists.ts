// The service may omit empty lists; these helpers fill them in so that records match their types.
import type {
  GrabFoodAddOnGroupRecord,
  GrabFoodCampaignRecord,
  GrabFoodItemRecord,
  GrabFoodSectionRecord,
  GrabFoodStoreRecord,
} from './foodDeliveryRecords';

export const completeAddOnGroup = (group: GrabFoodAddOnGroupRecord): GrabFoodAddOnGroupRecord => ({
  ...group,
  addon_items: group.addon_items ?? [],
});

const completeItem = (item: GrabFoodItemRecord): GrabFoodItemRecord =>
  item.addon_group?.length ? { ...item, addon_group: item.addon_group.map(completeAddOnGroup) } : item;

export const completeSection = (section: GrabFoodSectionRecord): GrabFoodSectionRecord => ({
  ...section,
  days_available: section.days_available ?? [],
  categories: (section.categories ?? []).map((category) => ({
    ...category,
    menus: (category.menus ?? []).map(completeItem),
  })),
});

export const completeStore = (store: GrabFoodStoreRecord): GrabFoodStoreRecord =>
  store.group_menu ? { ...store, group_menu: store.group_menu.map(completeSection) } : store;

export const completeCampaign = (campaign: GrabFoodCampaignRecord): GrabFoodCampaignRecord => ({
  ...campaign,
  disc_scope_items: campaign.disc_scope_items ?? [],
  periods: (campaign.periods ?? []).map((day) => ({ ...day, periods: day.periods ?? [] })),
});
