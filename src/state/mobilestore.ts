import { makeSlice } from './slice';

/** A record of the shop app's builder, as the service sends it. */
type Entry = Record<string, unknown>;

const initial = {
  loadingMobilestore: false,
  loadingSearchMobilestore: false,
  loadingEditMobilestore: false,
  loadingPreview: false,
  dataMobilestore: undefined as Record<string, unknown> | undefined,
  updateTheme: [] as Entry[],
  bannerMobilestore: [] as Entry[],
  detailBannerMobilestore: [] as Entry[],
  detailArticle: [] as Entry[],
  navigationMobilestore: [] as Entry[],
  dataTypeLink: [] as Entry[],
  dataCategoryProduct: [] as Entry[],
  dataCollectionProduct: [] as Entry[],
  dataWebPage: [] as Entry[],
  dataTag: [] as Entry[],
  dataHighlight: [] as Entry[],
  detailHighlight: [] as Entry[],
  dataLookbook: [] as Entry[],
  detailLookbook: [] as Entry[],
  dataLookbookGroup: [] as Entry[],
  subLookbookGroup: [] as Entry[],
  dataUpload: [] as Entry[],
  dataProduct: [] as Entry[],
  dataSetting: [] as Entry[],
  dataBeranda: [] as Entry[],
  dataArticle: [] as Entry[],
  dataPreview: [] as Entry[],
};

/** What the screens of the shop app's builder share. */
export const mobilestore = makeSlice(
  'mobilestore',
  initial,
  {
    setLoadingMobileStore: 'loadingMobilestore',
    setLoadingSearchMobileStore: 'loadingSearchMobilestore',
    setLoadingEditMobileStore: 'loadingEditMobilestore',
    setLoadingPreviewMobileStore: 'loadingPreview',
    setDataMobileStore: 'dataMobilestore',
    setUpdateThemeMobileStore: 'updateTheme',
    setBannerMobileStore: 'bannerMobilestore',
    setDetailBannerMobileStore: 'detailBannerMobilestore',
    setDetailArticleMobileStore: 'detailArticle',
    setDataNavigationMobileStore: 'navigationMobilestore',
    setDataTypeLinkMobileStore: 'dataTypeLink',
    setDataCategoryProductMobileStore: 'dataCategoryProduct',
    setDataCollectionProductMobileStore: 'dataCollectionProduct',
    setDataWebPageMobileStore: 'dataWebPage',
    setDataTagMobileStore: 'dataTag',
    setDataHighlightMobileStore: 'dataHighlight',
    setDetailHighlightMobileStore: 'detailHighlight',
    setDataLookbookMobileStore: 'dataLookbook',
    setDetailLookbookMobileStore: 'detailLookbook',
    setDataLookbookGroupMobileStore: 'dataLookbookGroup',
    setSubLookbookGroupMobileStore: 'subLookbookGroup',
    setDataProductMobileStore: 'dataProduct',
    setDataSettingMobileStore: 'dataSetting',
    setDataBerandaMobileStore: 'dataBeranda',
    setDataArticleMobileStore: 'dataArticle',
    setDataPreviewMobileStore: 'dataPreview',
  },
  {
    setDataUploadMobileStore: (state, added: Entry | Entry[] | undefined) =>
      added ? { ...state, dataUpload: state.dataUpload.concat(added) } : state,
  },
);
