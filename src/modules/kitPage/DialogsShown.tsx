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
  type CaptchaHandle,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { GREEN1, IMG_BANNER_DEPOSIT, RED, SPACE, TextStyles } from '@/theme';
import { pickers, type Shown } from './pickers';
import { accept, MONAS } from './samples';

const LONG =
  'Apakah Anda yakin ingin menghapus produk "Kopi Susu Gula Aren Ukuran Besar dengan Tambahan Boba dan Krim Keju"?';

const dialogs: Record<string, Shown> = {
  ModalConfirm: (isVisible, onClose, tell) => (
    <ModalConfirm
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => tell('confirmed')}
      text="200.000 pts?"
      textStyle={styles.centred}
    />
  ),
  ModalConfirmDelete: (isVisible, onClose, tell) => (
    <ModalConfirmDelete
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => tell('deleted')}
      text={LONG}
    />
  ),
  ModalConfirmCancel: (isVisible, onClose, tell) => (
    <ModalConfirmCancel
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => tell('cancelled')}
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
  ModalFilter: (isVisible, close, tell) => (
    <ModalFilter
      isVisible={isVisible}
      onClose={(...what) => (tell(...what), close())}
      SORT={[
        { value: 'order_no', name: language.number },
        { value: 'customer_name', name: language.customer },
        { value: 'order_date', name: language.date },
        { value: 'is_paid', name: language.payment },
      ]}
      textTopButton={language.export}
      iconTopButton="download"
      actionTopButton={() => tell('export')}
    />
  ),
  ModalFilterPromotion: (isVisible, close, tell) => (
    <ModalFilterPromotion
      isVisible={isVisible}
      onClose={(...what) => (tell(...what), close())}
      SORT={[
        { value: 'title', name: language.title },
        { value: 'start_date', name: language.modGlobal.startDate },
        { value: 'end_date', name: language.modGlobal.endDate },
      ]}
    />
  ),
  FilterSheet: (isVisible, close, tell) => (
    <FilterSheet
      isVisible={isVisible}
      onClose={(...what) => (tell(...what), close())}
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
  ModalImagePicker: (isVisible, close, tell) => (
    <ModalImagePicker isVisible={isVisible} setVisible={close} onFinishedSelect={tell} />
  ),
  'ModalImagePicker, documents': (isVisible, close, tell) => (
    <ModalImagePicker isVisible={isVisible} setVisible={close} isDocument onFinishedSelectDocument={tell} />
  ),
  ModalVideoYoutube: (isVisible, onClose) => (
    <ModalVideoYoutube isVisible={isVisible} onClose={onClose} videoId="M7lc1UVf-VE" title={LONG} />
  ),
  ModalViewStore: (isVisible, onClose) => <AnotherStore isVisible={isVisible} onClose={onClose} />,
  ModalAuthPassword: (isVisible, onClose, tell) => (
    <ModalAuthPassword
      isVisible={isVisible}
      onClose={onClose}
      onAuthenticated={(text) => tell(text.length)}
    />
  ),
  'ModalVerifyPhone 0': (isVisible, close, tell) => (
    <ModalVerifyPhone step={isVisible ? 0 : null} onClose={(success) => (tell(success), close())} />
  ),
  'ModalVerifyPhone 3': (isVisible, close, tell) => (
    <ModalVerifyPhone step={isVisible ? 3 : null} onClose={(success) => (tell(success), close())} />
  ),
  ...pickers,
  ModalJoinPartner: (isVisible, onClose) => <ModalJoinPartner isVisible={isVisible} closeModal={onClose} />,
  ModalRanges: (isVisible, onClose, tell) => (
    <ModalRanges isVisible={isVisible} onClose={onClose} onSelect={tell} />
  ),
  ModalConfirmInventory: (isVisible, onClose, tell) => (
    <ModalConfirmInventory
      isVisible={isVisible}
      onClose={onClose}
      onConfirm={() => tell('posted')}
      text={LONG}
      textConfirm={language.yes}
      buttonConfirmColor={GREEN1}
    />
  ),
  ModalEditQtyInventory: (isVisible, onClose, tell) => (
    <ModalEditQtyInventory isVisible={isVisible} onClose={onClose} onConfirm={tell} />
  ),
  ModalSetReasonInventory: (isVisible, onClose, tell) => (
    <ModalSetReasonInventory isVisible={isVisible} onClose={onClose} onConfirm={tell} />
  ),
};

function AnotherStore(props: { isVisible: boolean; onClose: () => void }) {
  const stores = useAppSelector((state) => state.auth.stores);
  return <ModalViewStore {...props} store={stores[1]} />;
}

function Captchas({ tell }: { tell: (...what: unknown[]) => void }) {
  const visible = useRef<CaptchaHandle>(null);
  const invisible = useRef<CaptchaHandle>(null);
  return (
    <>
      <SideButton title="ModalRecaptcha" onPress={() => visible.current?.open()} />
      <ModalRecaptcha ref={visible} siteKey="key" onVerified={(token) => tell('v2', token ?? 'nothing')} />
      <SideButton title="ModalRecaptchaV3" onPress={() => invisible.current?.open()} />
      <ModalRecaptchaV3 ref={invisible} siteKey="key" onVerified={(token) => tell('v3', token)} />
    </>
  );
}

export function DialogsShown() {
  const [open, setOpen] = useState('');
  const [told, setTold] = useState('');
  const tell = (...what: unknown[]) => setTold(JSON.stringify(what));
  return (
    <View style={styles.list}>
      <Text testID="told" style={TextStyles.regularGrey}>
        {told}
      </Text>
      {Object.entries(dialogs).map(([name, draw]) => (
        <View key={name}>
          <SideButton title={name} onPress={() => setOpen(name)} />
          {draw(open === name, () => setOpen(''), tell)}
        </View>
      ))}
      <PlaceMap point={MONAS} onPress={() => setOpen('ModalGetMapLocation, from a record')} />
      <ModalSelectStore onChange={({ name }) => tell(name)} />
      <ModalChecklistStore onChange={(stores) => tell(stores.length)} />
      <Captchas tell={tell} />
      <ModalExportOptions onSelect={tell} />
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
