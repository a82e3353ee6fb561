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
import { pickerSamples, type DialogRenderer } from './pickers';
import { accept, MONAS } from './samples';

const LONG =
  'Apakah Anda yakin ingin menghapus produk "Kopi Susu Gula Aren Ukuran Besar dengan Tambahan Boba dan Krim Keju"?';

const dialogs: Record<string, DialogRenderer> = {
  ModalConfirm: (isVisible, onClose, report) => (
    <ModalConfirm
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => report('confirmed')}
      text="200.000 pts?"
      textStyle={styles.centred}
    />
  ),
  ModalConfirmDelete: (isVisible, onClose, report) => (
    <ModalConfirmDelete
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => report('deleted')}
      text={LONG}
    />
  ),
  ModalConfirmCancel: (isVisible, onClose, report) => (
    <ModalConfirmCancel
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => report('cancelled')}
      content={() => <Text style={TextStyles.regular1}>INV/2026/00042</Text>}
    />
  ),
  'ModalConfirmCancel (title)': (isVisible, onClose) => (
    <ModalConfirmCancel
      ignoresBackdrop
      title={language.modGlobal.cancelPopupHead}
      isVisible={isVisible}
      onClose={onClose}
      text={LONG}
      btnNoText={language.no}
    />
  ),
  SheetForm: (isVisible, onClose) => (
    <Modal place="bottom" isVisible={isVisible} onClose={onClose}>
      <SheetForm title={LONG} onSave={accept} onClose={onClose}>
        <Input title={language.title} />
      </SheetForm>
    </Modal>
  ),
  SearchSheet: (isVisible, onClose) => (
    <SearchSheet isVisible={isVisible} onClose={onClose} data={['Bandung', 'Bogor']}>
      {(city) => <Row title={city} onPress={onClose} />}
    </SearchSheet>
  ),
  OtpDialog: (isVisible, onClose) => (
    <OtpDialog isVisible={isVisible} title="OtpDialog" onClose={onClose}>
      <Text style={TextStyles.regular}>{LONG}</Text>
    </OtpDialog>
  ),
  ModalDelete: (isVisible, onClose) => (
    <ModalDelete isVisible={isVisible} onBackEverythingPress={onClose} actionDelete={onClose} />
  ),
  ModalOptions: (isVisible, onClose) => (
    <ModalOptions
      isVisible={isVisible}
      onClose={onClose}
      title={LONG}
      options={[
        { option: language.edit, icon: { name: 'edit-2' }, handler: onClose },
        { option: language.copy, icon: { name: 'copy' }, handler: onClose },
        {
          option: language.delete,
          icon: { name: 'trash-2', color: RED },
          textStyle: { color: RED },
          handler: onClose,
        },
      ]}
    />
  ),
  ModalFilter: (isVisible, close, report) => (
    <ModalFilter
      isVisible={isVisible}
      onClose={(...what) => (report(...what), close())}
      SORT={[
        { value: 'order_no', name: language.number },
        { value: 'customer_name', name: language.customer },
        { value: 'order_date', name: language.date },
        { value: 'is_paid', name: language.payment },
      ]}
      textTopButton={language.export}
      iconTopButton="download"
      actionTopButton={() => report('export')}
    />
  ),
  ModalFilterPromotion: (isVisible, close, report) => (
    <ModalFilterPromotion
      isVisible={isVisible}
      onClose={(...what) => (report(...what), close())}
      SORT={[
        { value: 'title', name: language.title },
        { value: 'start_date', name: language.modGlobal.startDate },
        { value: 'end_date', name: language.modGlobal.endDate },
      ]}
    />
  ),
  FilterSheet: (isVisible, close, report) => (
    <FilterSheet
      isVisible={isVisible}
      onClose={(...what) => (report(...what), close())}
      statuses={[
        { value: 'P', name: language.pending },
        { value: 'A', name: language.confirmed },
        { value: 'S', name: language.shipp },
        { value: 'T', name: language.shipped },
      ]}
      sort={[
        { value: 'order_no', name: language.number },
        { value: 'order_date', name: language.date },
      ]}
    />
  ),
  ModalImagePicker: (isVisible, close, report) => (
    <ModalImagePicker isVisible={isVisible} setVisible={close} onFinishedSelect={report} />
  ),
  'ModalImagePicker, documents': (isVisible, close, report) => (
    <ModalImagePicker isVisible={isVisible} setVisible={close} isDocument onFinishedSelectDocument={report} />
  ),
  ModalVideoYoutube: (isVisible, onClose) => (
    <ModalVideoYoutube isVisible={isVisible} onClose={onClose} videoId="M7lc1UVf-VE" title={LONG} />
  ),
  ModalViewStore: (isVisible, onClose) => <AnotherStore isVisible={isVisible} onClose={onClose} />,
  ModalAuthPassword: (isVisible, onClose, report) => (
    <ModalAuthPassword
      isVisible={isVisible}
      onClose={onClose}
      onAuthenticated={(text) => report(text.length)}
    />
  ),
  'ModalVerifyPhone 0': (isVisible, close, report) => (
    <ModalVerifyPhone step={isVisible ? 0 : null} onClose={(success) => (report(success), close())} />
  ),
  'ModalVerifyPhone 3': (isVisible, close, report) => (
    <ModalVerifyPhone step={isVisible ? 3 : null} onClose={(success) => (report(success), close())} />
  ),
  ...pickerSamples,
  ModalJoinPartner: (isVisible, onClose) => <ModalJoinPartner isVisible={isVisible} closeModal={onClose} />,
  ModalRanges: (isVisible, onClose, report) => (
    <ModalRanges isVisible={isVisible} onClose={onClose} onSelect={report} />
  ),
  ModalConfirmInventory: (isVisible, onClose, report) => (
    <ModalConfirmInventory
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => report('posted')}
      text={LONG}
      textConfirm={language.yes}
      buttonConfirmColor={GREEN1}
    />
  ),
  ModalEditQtyInventory: (isVisible, onClose, report) => (
    <ModalEditQtyInventory isVisible={isVisible} onClose={onClose} onConfirm={report} />
  ),
  ModalSetReasonInventory: (isVisible, onClose, report) => (
    <ModalSetReasonInventory isVisible={isVisible} onClose={onClose} onConfirm={report} />
  ),
};

function AnotherStore(props: { isVisible: boolean; onClose: () => void }) {
  const stores = useAppSelector((state) => state.auth.stores);
  return <ModalViewStore {...props} store={stores[1]} />;
}

function Captchas({ report }: { report: (...what: unknown[]) => void }) {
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
  const report = (...what: unknown[]) => setReported(JSON.stringify(what));
  return (
    <View style={styles.list}>
      <Text testID="told" style={TextStyles.regularGrey}>
        {reported}
      </Text>
      {Object.entries(dialogs).map(([name, draw]) => (
        <View key={name}>
          <SideButton title={name} onPress={() => setOpen(name)} />
          {draw(open === name, () => setOpen(''), report)}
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
