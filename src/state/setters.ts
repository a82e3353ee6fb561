import { auth } from './auth';
import { dashboard, products, transaction } from './features';
import { blibliOrder, bukalapakOrder, lazadaOrder, shopeeOrder } from './marketplaces';
import { mobilestore } from './mobilestore';
import { componentCtx, global, notification, phoneInfo } from './shell';

export const {
  setStageCredential,
  setProfile,
  setStores,
  setStoreInfo,
  setLanguageInAuth,
  setLangInAuth,
  setUser,
  setUserPermission,
  setStore,
  clearUser,
  setCSATSurvey,
  setCSATSurveys,
  setNetPromotorSurvey,
  setNetPromotorSurveys,
} = auth.setters;
export const { setContactPerson, setCampaign } = global.setters;
export const { setInfoInset, setLanguage } = phoneInfo.setters;
export const { setNotifications } = notification.setters;
export const { setActiveInputList } = componentCtx.setters;
export const { setNews, setCompareSale, setDashboardF, setDashboardH, setDashboardC, setClickCsat } =
  dashboard.setters;
export const { setProduct, addDeletedProduct } = products.setters;
export const { setAttachment } = transaction.setters;
export const { setDataMobileStore, setDataPreviewMobileStore } = mobilestore.setters;
export const { setBukalapakZemtakProduct, setBukalapakSearchZemtakProduct } = bukalapakOrder.setters;

// Nothing calls the setters below: their screens keep this data in local state, so these fields of the
// store always hold their initial values.
export const { clearInfo } = phoneInfo.setters;
export const {
  setLoadingMobileStore,
  setLoadingSearchMobileStore,
  setLoadingEditMobileStore,
  setLoadingPreviewMobileStore,
  setUpdateThemeMobileStore,
  setDetailBannerMobileStore,
  setDetailArticleMobileStore,
  setDataTypeLinkMobileStore,
  setDataCategoryProductMobileStore,
  setDataCollectionProductMobileStore,
  setDataWebPageMobileStore,
  setDataTagMobileStore,
  setDetailHighlightMobileStore,
  setDetailLookbookMobileStore,
  setSubLookbookGroupMobileStore,
  setDataProductMobileStore,
  setDataSettingMobileStore,
  setDataUploadMobileStore,
  setBannerMobileStore,
  setDataNavigationMobileStore,
  setDataHighlightMobileStore,
  setDataLookbookMobileStore,
  setDataLookbookGroupMobileStore,
  setDataBerandaMobileStore,
  setDataArticleMobileStore,
} = mobilestore.setters;
export const {
  setLazadaOrder,
  setLazadaOrderDetail,
  setLazadaMerchant,
  setLazadaZemtakProduct,
  setLazadaSearchZemtakProduct,
  setLazadaPage,
  setLazadaLastPage,
  setLazadaTotalSaved,
  setLazadaTotalUnsaved,
} = lazadaOrder.setters;
export const {
  setBukalapakOrder,
  setBukalapakOrderDetail,
  setBukalapakMerchant,
  setBukalapakPage,
  setBukalapakLastPage,
  setBukalapakTotalSaved,
  setBukalapakTotalUnsaved,
} = bukalapakOrder.setters;
export const { setBlibliOrder } = blibliOrder.setters;
export const {
  setShopeeOrder,
  setShopeeMerchant,
  setShopeePage,
  setShopeeLastPage,
  setShopeeTotalSaved,
  setShopeeTotalUnsaved,
} = shopeeOrder.setters;
