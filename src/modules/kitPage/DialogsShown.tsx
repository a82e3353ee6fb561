import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import * as Kit from '@/components/SharedComponents';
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
    <Kit.ModalConfirm
      {...dialog}
      onConfirm={() => report('confirmed')}
      text="200.000 pts?"
      textStyle={styles.centred}
    />
  ),
  ModalConfirmDelete: (dialog, report) => (
    <Kit.ModalConfirmDelete {...dialog} onConfirm={() => report('deleted')} text={LONG} />
  ),
  ModalConfirmCancel: (dialog, report) => (
    <Kit.ModalConfirmCancel
      {...dialog}
      onConfirm={() => report('cancelled')}
      content={() => <Text style={TextStyles.regular1}>INV/2026/00042</Text>}
    />
  ),
  'ModalConfirmCancel (title)': (dialog) => (
    <Kit.ModalConfirmCancel
      {...dialog}
      ignoresBackdrop
      title={language.modGlobal.cancelPopupHead}
      text={LONG}
      btnNoText={language.no}
    />
  ),
  SheetForm: (dialog) => (
    <Kit.Modal {...dialog} place="bottom">
      <Kit.SheetForm title={LONG} onSave={accept} onClose={dialog.onClose}>
        <Kit.Input title={language.title} />
      </Kit.SheetForm>
    </Kit.Modal>
  ),
  SearchSheet: (dialog) => (
    <Kit.SearchSheet {...dialog} data={['Bandung', 'Bogor']}>
      {(city) => <Kit.Row title={city} onPress={dialog.onClose} />}
    </Kit.SearchSheet>
  ),
  OtpDialog: (dialog) => (
    <Kit.OtpDialog {...dialog} title="OtpDialog">
      <Text style={TextStyles.regular}>{LONG}</Text>
    </Kit.OtpDialog>
  ),
  ModalDelete: ({ isVisible, onClose }) => (
    <Kit.ModalDelete isVisible={isVisible} onBackEverythingPress={onClose} actionDelete={onClose} />
  ),
  ModalOptions: (dialog) => (
    <Kit.ModalOptions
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
    <Kit.ModalFilter
      {...dialog}
      onClose={report}
      SORT={sort()}
      textTopButton={language.export}
      iconTopButton="download"
      actionTopButton={() => report('export')}
    />
  ),
  ModalFilterPromotion: (dialog, report) => (
    <Kit.ModalFilterPromotion {...dialog} onClose={report} SORT={sort()} />
  ),
  FilterSheet: (dialog, report) => (
    <Kit.FilterSheet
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
    <Kit.ModalImagePicker isVisible={isVisible} setVisible={onClose} onFinishedSelect={report} />
  ),
  'ModalImagePicker, documents': ({ isVisible, onClose }, report) => (
    <Kit.ModalImagePicker
      isVisible={isVisible}
      setVisible={onClose}
      isDocument
      onFinishedSelectDocument={report}
    />
  ),
  ModalVideoYoutube: (dialog) => <Kit.ModalVideoYoutube {...dialog} videoId="M7lc1UVf-VE" title={LONG} />,
  ModalViewStore: (dialog) => <AnotherStore {...dialog} />,
  ModalAuthPassword: (dialog, report) => (
    <Kit.ModalAuthPassword {...dialog} onAuthenticated={(text) => report(text.length)} />
  ),
  'ModalVerifyPhone 0': ({ isVisible }, report) => (
    <Kit.ModalVerifyPhone step={isVisible ? 0 : null} onClose={report} />
  ),
  'ModalVerifyPhone 3': ({ isVisible }, report) => (
    <Kit.ModalVerifyPhone step={isVisible ? 3 : null} onClose={report} />
  ),
  ...pickerSamples,
  ModalJoinPartner: ({ isVisible, onClose }) => (
    <Kit.ModalJoinPartner isVisible={isVisible} closeModal={onClose} />
  ),
  ModalRanges: (dialog, report) => <Kit.ModalRanges {...dialog} onSelect={report} />,
  ModalConfirmInventory: (dialog, report) => (
    <Kit.ModalConfirmInventory
      {...dialog}
      onConfirm={() => report('posted')}
      text={LONG}
      textConfirm={language.yes}
      buttonConfirmColor={GREEN1}
    />
  ),
  ModalEditQtyInventory: (dialog, report) => <Kit.ModalEditQtyInventory {...dialog} onConfirm={report} />,
  ModalSetReasonInventory: (dialog, report) => <Kit.ModalSetReasonInventory {...dialog} onConfirm={report} />,
};

function AnotherStore(props: Dialog) {
  const stores = useAppSelector((state) => state.auth.stores);
  return <Kit.ModalViewStore {...props} store={stores[1]} />;
}

function Captchas({ report }: { report: Report }) {
  const visible = useRef<Kit.CaptchaHandle>(null);
  const invisible = useRef<Kit.CaptchaHandle>(null);
  return (
    <>
      <Kit.SideButton title="ModalRecaptcha" onPress={() => visible.current?.open()} />
      <Kit.ModalRecaptcha
        ref={visible}
        siteKey="key"
        onVerified={(token) => report('v2', token ?? 'nothing')}
      />
      <Kit.SideButton title="ModalRecaptchaV3" onPress={() => invisible.current?.open()} />
      <Kit.ModalRecaptchaV3 ref={invisible} siteKey="key" onVerified={(token) => report('v3', token)} />
    </>
  );
}

export function DialogsShown() {
  const [open, setOpen] = useState('');
  const [reported, setReported] = useState('');
  const targets = Kit.useTargetStores();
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
          <Kit.SideButton title={name} onPress={() => setOpen(name)} />
          {draw({ isVisible: open === name, onClose: close }, report)}
        </View>
      ))}
      <Kit.PlaceMap point={MONAS} onPress={() => setOpen('ModalGetMapLocation, from a record')} />
      <Kit.ModalSelectStore onChange={({ name }) => report(name)} />
      <Kit.ModalChecklistStore stores={targets} value={stores} onChange={setStores} />
      <Captchas report={report} />
      <Kit.ModalExportOptions onSelect={report} />
      <Kit.SideButton title="ModalLoading" onPress={() => Kit.ModalLoading.show(2000)} />
      <Kit.SideButton
        title="ModalMediaPreview"
        onPress={() => Kit.ModalMediaPreview.show({ src: IMG_BANNER_DEPOSIT })}
      />
      <Kit.SideButton
        title="ModalMediaPreview, missing"
        onPress={() => Kit.ModalMediaPreview.show({ src: { uri: `${config.BASE_URL}/none.png` } })}
      />
      <Kit.SideButton
        title="ModalMediaPreview, document"
        onPress={() =>
          Kit.ModalMediaPreview.show({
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
