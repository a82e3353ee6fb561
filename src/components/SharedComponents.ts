export { Button, DeleteButton, MainButton, SideButton } from './buttons/Button';
export { ButtonSheet } from './buttons/ButtonSheet';
export { Touch } from './buttons/Touch';
export { FormScreen } from './forms/FormScreen';
export { useDraft, type Draft } from './forms/useDraft';
export { pickFrom } from './forms/pickFrom';
export { choosePlace, INDONESIA, regionIds, regionOf, type Place, type Region } from './forms/region';
export { RegionFields } from './forms/RegionFields';
export { useSavedSettings } from './forms/useSavedSettings';
export { useOnce } from './hooks/useOnce';
export { useRecord } from './hooks/useRecord';
export { Foot } from './layout/Foot';
export { Page } from './layout/Page';
export { screen } from './layout/screen';
export { TabShell, type Tab } from './layout/TabShell';
export { DashboardHeader } from './headers/DashboardHeader';
export { DetailHeader } from './headers/DetailHeader';
export { FormHeader } from './headers/FormHeader';
export { useRights } from './hooks/useRights';
export { useParams, useStack } from './hooks/useRoute';
export { useScreen } from './hooks/useScreen';
export { useFront } from './hooks/useFront';
export { Input } from './inputs/Input';
export { InputDate } from './inputs/InputDate';
export { InputDateRange } from './inputs/InputDateRange';
export { InputLabel } from './inputs/InputLabel';
export { InputList } from './inputs/InputList';
export { InputListItem } from './inputs/InputListItem';
export { InputMultiplier } from './inputs/InputMultiplier';
export { InputTime } from './inputs/InputTime';
export type { ListOption } from './inputs/options';
export type { DateRangeValue, Period } from './inputs/periods';
export { CheckBox } from './inputs/CheckBox';
export { Radio } from './inputs/Radio';
export { SwitchBar } from './inputs/SwitchBar';
export { SwitchLabel } from './inputs/SwitchLabel';
export { InputSearch } from './inputs/InputSearch';
export { ListScreen } from './lists/ListScreen';
export { Row } from './lists/Row';
export { usePagedList } from './lists/usePagedList';
export {
  ConfirmDialog,
  ModalConfirm,
  ModalConfirmCancel,
  ModalConfirmDelete,
  ModalDelete,
} from './dialogs/ConfirmDialog';
export { ModalExportOptions } from './dialogs/ModalExportOptions';
export { ModalOptions, ModalRanges, type SheetOption } from './dialogs/ModalOptions';
export { closeThen, Modal, useCloseThen } from './overlays/Modal';
export { ModalLoading } from './overlays/ModalLoading';
export { ModalMediaPreview } from './overlays/ModalMediaPreview';
export { ErrorToast, SuccessToast } from './overlays/Toasts';
export { SideBar } from './menu/SideBar';
export { Icon } from './views/Icon';
export { ImageFallback } from './views/ImageFallback';
export { Loading, Loadmore } from './views/Loading';
export { NoInternet } from './views/NoInternet';
export { Notice } from './views/Notice';
export { Problem } from './views/Problem';
export { ServicePage } from './views/ServicePage';
export { Shadowed } from './views/Shadowed';
export { SkletonView } from './views/SkletonView';
