import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import {
  FilterSheet,
  Input,
  Modal,
  ModalAuthPassword,
  ModalChecklistStore,
  ModalConfirm,
  ModalConfirmCancel,
  ModalConfirmDelete,
  ModalConfirmInventory,
  ModalDelete,
  ModalEditQtyInventory,
  ModalExportOptions,
  ModalFilter,
  ModalFilterPromotion,
  ModalImagePicker,
  ModalJoinPartner,
  ModalLoading,
  ModalMediaPreview,
  ModalOptions,
  ModalRanges,
  ModalRecaptcha,
  ModalRecaptchaV3,
  ModalSelectStore,
  ModalSetReasonInventory,
  ModalVerifyPhone,
  ModalVideoYoutube,
  ModalViewStore,
  OtpDialog,
  PlaceMap,
  Row,
  SearchSheet,
  SheetForm,
  SideButton,
  useTargetStores,
  type CaptchaHandle,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector, useSelectedStore } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { GREEN1, IMG_BANNER_DEPOSIT, RED, SPACE, TextStyles } from '@/theme';
import { pickerSamples, type Dialog, type DialogRenderer, type Report } from './pickers';
import { accept, MONAS } from './samples';

const LONG =
  'Apakah Anda yakin ingin menghapus produk "Kopi Susu Gula Aren Ukuran Besar dengan Tambahan Boba dan Krim Keju"?';

const sort = () => [
  { value: 'order_no', name: language.number },
  { value: 'customer_name', name: language.customer },
  { value: 'order_date', name: language.date },
];

const dialogs: Record<string, DialogRenderer> = {
  ModalConfirm: (dialog, report) => (
    <ModalConfirm
      {...dialog}
      onConfirm={() => report('confirmed')}
      text="200.000 pts?"
      textStyle={styles.centred}
    />
  ),
  ModalConfirmDelete: (dialog, report) => (
    <ModalConfirmDelete {...dialog} onConfirm={() => report('deleted')} text={LONG} />
  ),
  ModalConfirmCancel: (dialog, report) => (
    <ModalConfirmCancel
      {...dialog}
      onConfirm={() => report('cancelled')}
      content={() => <Text style={TextStyles.regular1}>INV/2026/00042</Text>}
    />
  ),
  'ModalConfirmCancel (title)': (dialog) => (
    <ModalConfirmCancel
      {...dialog}
      ignoresBackdrop
      title={language.modGlobal.cancelPopupHead}
      text={LONG}
      btnNoText={language.no}
    />
  ),
  SheetForm: (dialog) => (
    <Modal {...dialog} place="bottom">
      <SheetForm title={LONG} onSave={accept} onClose={dialog.onClose}>
        <Input title={language.title} />
      </SheetForm>
    </Modal>
  ),
  SearchSheet: (dialog) => (
    <SearchSheet {...dialog} data={['Bandung', 'Bogor']}>
      {(city) => <Row title={city} onPress={dialog.onClose} />}
    </SearchSheet>
  ),
  OtpDialog: (dialog) => (
    <OtpDialog {...dialog} title="OtpDialog">
      <Text style={TextStyles.regular}>{LONG}</Text>
    </OtpDialog>
  ),
  ModalDelete: ({ isVisible, onClose }) => (
    <ModalDelete isVisible={isVisible} onBackEverythingPress={onClose} actionDelete={onClose} />
  ),
  ModalOptions: (dialog) => (
    <ModalOptions
      {...dialog}
      title={LONG}
      options={[
        { option: language.edit, icon: { name: 'edit-2' }, handler: dialog.onClose },
        {
          option: language.delete,
          icon: { name: 'trash-2', color: RED },
          textStyle: { color: RED },
          handler: dialog.onClose,
        },
      ]}
    />
  ),
  ModalFilter: (dialog, report) => (
    <ModalFilter
      {...dialog}
      onClose={report}
      SORT={sort()}
      textTopButton={language.export}
      iconTopButton="download"
      actionTopButton={() => report('export')}
    />
  ),
  ModalFilterPromotion: (dialog, report) => (
    <ModalFilterPromotion {...dialog} onClose={report} SORT={sort()} />
  ),
  FilterSheet: (dialog, report) => (
    <FilterSheet
      {...dialog}
      onClose={report}
      statuses={[
        { value: 'P', name: language.pending },
        { value: 'A', name: language.confirmed },
        { value: 'S', name: language.shipp },
      ]}
      sort={sort()}
    />
  ),
  ModalImagePicker: ({ isVisible, onClose }, report) => (
    <ModalImagePicker isVisible={isVisible} setVisible={onClose} onFinishedSelect={report} />
  ),
  'ModalImagePicker, documents': ({ isVisible, onClose }, report) => (
    <ModalImagePicker
      isVisible={isVisible}
      setVisible={onClose}
      isDocument
      onFinishedSelectDocument={report}
    />
  ),
  ModalVideoYoutube: (dialog) => <ModalVideoYoutube {...dialog} videoId="M7lc1UVf-VE" title={LONG} />,
  ModalViewStore: (dialog) => <AnotherStore {...dialog} />,
  ModalAuthPassword: (dialog, report) => (
    <ModalAuthPassword {...dialog} onAuthenticated={(text) => report(text.length)} />
  ),
  'ModalVerifyPhone 0': ({ isVisible }, report) => (
    <ModalVerifyPhone step={isVisible ? 0 : null} onClose={report} />
  ),
  'ModalVerifyPhone 3': ({ isVisible }, report) => (
    <ModalVerifyPhone step={isVisible ? 3 : null} onClose={report} />
  ),
  ...pickerSamples,
  ModalJoinPartner: ({ isVisible, onClose }) => (
    <ModalJoinPartner isVisible={isVisible} closeModal={onClose} />
  ),
  ModalRanges: (dialog, report) => <ModalRanges {...dialog} onSelect={report} />,
  ModalConfirmInventory: (dialog, report) => (
    <ModalConfirmInventory
      {...dialog}
      onConfirm={() => report('posted')}
      text={LONG}
      textConfirm={language.yes}
      buttonConfirmColor={GREEN1}
    />
  ),
  ModalEditQtyInventory: (dialog, report) => <ModalEditQtyInventory {...dialog} onConfirm={report} />,
  ModalSetReasonInventory: (dialog, report) => <ModalSetReasonInventory {...dialog} onConfirm={report} />,
};

function AnotherStore(props: Dialog) {
  const stores = useAppSelector((state) => state.auth.stores);
  return <ModalViewStore {...props} store={stores[1]} />;
}

function Captchas({ report }: { report: Report }) {
  const visible = useRef<CaptchaHandle>(null);
  const invisible = useRef<CaptchaHandle>(null);
  return (
    <>
      <SideButton title="ModalRecaptcha" onPress={() => visible.current?.open()} />
      <ModalRecaptcha ref={visible} siteKey="key" onVerified={(token) => report('v2', token ?? 'nothing')} />
      <SideButton title="ModalRecaptchaV3" onPress={() => invisible.current?.open()} />
      <ModalRecaptchaV3 ref={invisible} siteKey="key" onVerified={(token) => report('v3', token)} />
    </>
  );
}

export function DialogsShown() {
  const [open, setOpen] = useState('');
  const [reported, setReported] = useState('');
  const targets = useTargetStores();
  const [stores, setStores] = useState([useSelectedStore() as StoreRecord]);
  const close = () => setOpen('');
  const report: Report = (...what) => {
    setReported(JSON.stringify(what));
    close();
  };
  return (
    <View style={styles.list}>
      <Text testID="told" style={TextStyles.regularGrey}>
        {reported}
      </Text>
      {Object.entries(dialogs).map(([name, draw]) => (
        <View key={name}>
          <SideButton title={name} onPress={() => setOpen(name)} />
          {draw({ isVisible: open === name, onClose: close }, report)}
        </View>
      ))}
      <PlaceMap point={MONAS} onPress={() => setOpen('ModalGetMapLocation, from a record')} />
      <ModalSelectStore onChange={({ name }) => report(name)} />
      <ModalChecklistStore stores={targets} value={stores} onChange={setStores} />
      <Captchas report={report} />
      <ModalExportOptions onSelect={report} />
      <SideButton title="ModalLoading" onPress={() => ModalLoading.show(2000)} />
      <SideButton
        title="ModalMediaPreview"
        onPress={() => ModalMediaPreview.show({ src: IMG_BANNER_DEPOSIT })}
      />
      <SideButton
        title="ModalMediaPreview, missing"
        onPress={() => ModalMediaPreview.show({ src: { uri: `${config.BASE_URL}/none.png` } })}
      />
      <SideButton
        title="ModalMediaPreview, document"
        onPress={() =>
          ModalMediaPreview.show({
            src: { uri: `${config.BASE_URL}/pictures/document/guide.pdf` },
            pdf: true,
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACE.m },
  centred: { textAlign: 'center' },
});
