import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_BANKS_ACTION, GET_PRODUCT_ONLY_ACTION, type BankRecord } from '@/actions/ServiceFacade';
import {
  BusinessField,
  CHANNEL,
  ChannelChoice,
  DeleteRecord,
  FindField,
  FindMany,
  FormSection,
  HtmlEditor,
  HtmlText,
  INDONESIA,
  Input,
  LinkFields,
  LinkName,
  LookupField,
  MapArea,
  MapField,
  DEFAULT_MAP_DELTA,
  OtpCode,
  Pair,
  PartnerField,
  PaymentMethodFields,
  paymentValues,
  PhotoRow,
  PhotoStrip,
  PickField,
  readLink,
  RegionFields,
  RowsField,
  SITE_LINK_TYPES,
  SwitchList,
  useDraft,
  usePhotos,
  useRecord,
  type OtpChannel,
  type FoundProduct,
  type ListOption,
  type Region,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { Group } from './Part';
import { accept, LONG_NAME, MONAS, noop, picture, refuse } from './samples';

export const FormsShown = () => (
  <>
    <Layouts />
    <Lookups />
    <Places />
    <Photos />
    <Codes />
    <Group name="HtmlEditor, HtmlText">
      <HtmlEditor start={HTML} onChange={noop} />
      <View style={styles.room}>
        <HtmlText html={HTML} />
      </View>
    </Group>
  </>
);

const HTML = `<h3>Syarat pemesanan</h3><p>${LONG_NAME}</p><ul><li>Bayar di muka</li></ul>`;
const nameOf = ({ name }: { name: string }) => name;

function Layouts() {
  const draft = useDraft({ paid: 1 });
  const [link, setLink] = useState(readLink({ link_type_id: 'PGR' }));
  return (
    <Group name="FormSection, Pair, SwitchList, LinkFields, DeleteRecord">
      <FormSection title="Ukuran" icon={{ name: 'box' }}>
        <Pair>
          <Input title="Panjang" rightPlaceholder="cm" />
          <Input title="Lebar" rightPlaceholder="cm" />
        </Pair>
        <SwitchList rows={[{ field: 'paid', label: 'paid' }]} flag={draft.flag} />
      </FormSection>
      <>
        <LinkFields link={link} onChange={setLink} types={SITE_LINK_TYPES()} />
        <LinkName name={LONG_NAME} />
      </>
      <DeleteRecord onDelete={accept} onDeleted={noop} />
    </Group>
  );
}

function Lookups() {
  const [business, setBusiness] = useState<ListOption>();
  const [product, setProduct] = useState<FoundProduct>();
  const [products, setProducts] = useState<FoundProduct[]>([]);
  const banks = useRecord<BankRecord[]>(() => GET_BANKS_ACTION({ per_page: 100 }));
  const payment = useDraft(paymentValues());
  const found = { read: GET_PRODUCT_ONLY_ACTION, textOf: nameOf };
  return (
    <Group name="What is chosen from the service">
      <BusinessField value={business} onChange={setBusiness} />
      <RowsField title="RowsField" rows={banks} textOf={nameOf} onChange={noop} />
      <LookupField
        title="LookupField"
        read={async () => ({ ...(await refuse()), data: [] })}
        textOf={String}
        onChange={noop}
      />
      <FindField {...found} title="FindField" value={product?.name} onPick={setProduct} />
      <FindMany {...found} title="FindMany" picked={products} onPick={setProducts} />
      <PickField
        title="PickField"
        placeholder={language.selectProduct}
        action={GET_PRODUCT_ONLY_ACTION}
        picked={products}
        onPick={setProducts}
      />
      <PartnerField {...found} title="PartnerField" value={product?.name} onPick={setProduct} />
      <PaymentMethodFields
        kind="BT"
        draft={payment}
        titles={PAYMENT}
        banks={banks}
        currencies={[]}
        cities={null}
      />
    </Group>
  );
}

/** Each field is titled with its own name. */
const PAYMENT = Object.fromEntries(Object.keys(paymentValues()).map((name) => [name, name])) as Parameters<
  typeof PaymentMethodFields
>[0]['titles'];

function Places() {
  const [region, setRegion] = useState<Region>({ country: INDONESIA });
  const [point, setPoint] = useState<typeof MONAS>();
  return (
    <Group name="RegionFields, MapField, MapArea">
      <RegionFields region={region} onChange={setRegion} />
      <MapField point={point} onChange={setPoint} />
      <View style={styles.room}>
        <MapArea region={{ ...MONAS, ...DEFAULT_MAP_DELTA }} marker={MONAS} />
      </View>
    </Group>
  );
}

function Photos() {
  const { photos, shown } = usePhotos([{ id: 1, photo_md: picture() }], () => refuse().then(noop));
  return (
    <Group name="PhotoRow, PhotoStrip">
      <PhotoRow title="Foto KTP" upload={refuse} onChange={noop} />
      <PhotoRow title={LONG_NAME} photo={picture()} isPreviewable upload={refuse} onChange={noop} />
      <PhotoStrip photos={photos} shown={shown} />
    </Group>
  );
}

function Codes() {
  const [channel, setChannel] = useState<OtpChannel>();
  const phone = '+6281234567890';
  return (
    <Group name="ChannelChoice, OtpCode">
      <ChannelChoice phone={phone} first={CHANNEL.call} onPick={setChannel} />
      {channel && (
        <OtpCode
          key={channel}
          channel={channel}
          phone={phone}
          caller="+62 21 5099"
          onVerify={async () => 'Kode salah'}
          onSend={async () => true}
        />
      )}
    </Group>
  );
}

const styles = StyleSheet.create({ room: { height: 300 } });
