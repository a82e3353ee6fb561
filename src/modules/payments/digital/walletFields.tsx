import { UPLOAD_FOOD_DELIVERY_SERVICE_ACTION } from '@/actions/ServiceFacade';
import {
  BusinessField,
  Input,
  InputList,
  InputPhone,
  MapField,
  ONLINE_STORE_PLACES,
  Pair,
  PhotoRow,
  RegionFields,
  useFindAddress,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_SAMPLE_KTP, IMG_SAMPLE_NPWP, type Picture } from '@/theme';
import { PAPERS, type OutletData, type WalletOwner, type Photo } from './walletApplication';

type Props<Values> = { values: Values; onChange: (change: Partial<Values>) => void };

/** Builds input and photo props by field name. */
function fieldsOf<Values>({ values, onChange }: Props<Values>) {
  const change = (name: keyof Values, value: unknown) => onChange({ [name]: value } as Partial<Values>);
  return {
    text: (name: keyof Values) => ({
      value: values[name] as string,
      onChangeText: (text: string) => change(name, text),
    }),
    photo: (name: keyof Values, sample?: Picture) => ({
      sample,
      photo: values[name] as Photo,
      upload: UPLOAD_FOOD_DELIVERY_SERVICE_ACTION,
      onChange: ({ photo_md }: { photo_md?: string | null }) => change(name, photo_md ?? null),
    }),
  };
}

export function OwnerFields(props: Props<WalletOwner>) {
  const { text, photo } = fieldsOf(props);
  const { application, modProfile } = language;
  const optional = (title: string) => `${title} (${language.optional})`;
  return (
    <>
      <PhotoRow title={modProfile.ktpPhoto} {...photo('photoId', IMG_SAMPLE_KTP)} />
      <Input title={language.name} {...text('name')} />
      <Input title={language.email} keyboardType="email-address" {...text('email')} />
      <InputPhone title={language.phoneNumber} {...text('phoneNumber')} />
      <Input title={language.id_card_number} keyboardType="numeric" maxLength={16} {...text('idNo')} />
      <Input title={application.idAddress} multiline {...text('addressAsId')} />
      <Pair>
        <Input title={application.neighbourUnit} keyboardType="numeric" {...text('neighborAssociation')} />
        <Input title={application.citizenUnit} keyboardType="numeric" {...text('citizenAssociation')} />
      </Pair>
      <Input title={application.village} {...text('subDistrict')} />
      <Input title={language.district} {...text('district')} />
      <PhotoRow title={optional(modProfile.npwpPhoto)} {...photo('photoTax', IMG_SAMPLE_NPWP)} />
      <Input title={optional(language.tax_number)} keyboardType="numeric" {...text('taxIdNo')} />
      <Input title={optional(application.taxAddress)} multiline {...text('addressAsTax')} />
    </>
  );
}

export function BusinessFields({ isPersonal, ...props }: Props<OutletData> & { isPersonal: boolean }) {
  const { values, onChange } = props;
  const { text, photo } = fieldsOf(props);
  const { application, modDigitalPay } = language;
  const findAddress = useFindAddress(
    values.region,
    ({ postal_code, ...found }) =>
      onChange({ ...found, ...(postal_code !== undefined && { postalCode: postal_code ?? '' }) }),
    { places: ONLINE_STORE_PLACES, clearsCity: 'ifUnlisted' },
  );
  const papers = {
    photoBusinessNpwp: modDigitalPay.photoBusinessTaxID,
    photoMenkumham: modDigitalPay.decreeLawRights,
    photoAktaPendirian: application.deed,
    photoAktaPerubahan: application.amendment,
    photoSiupTdpNib: modDigitalPay.businessLicenseOther,
  };
  return (
    <>
      <PhotoRow title={modDigitalPay.companyLogo} {...photo('photoCompany')} />
      <BusinessField
        value={values.businessType}
        onChange={({ id, value }) => onChange({ businessType: { id, value } })}
      />
      <InputList
        title={application.premises}
        placeholder={application.premisesHint}
        data={[
          { id: 1, value: application.owned },
          { id: 2, value: application.rented },
        ]}
        value={{ id: values.statusLocationBusiness }}
        onChange={({ id }) => onChange({ statusLocationBusiness: id })}
      />
      <MapField
        point={values.point}
        onChange={async (point) => {
          onChange({ point });
          await findAddress(point);
        }}
      />
      <Input title={modDigitalPay.storeAddress} multiline {...text('address')} />
      <RegionFields
        places={ONLINE_STORE_PLACES}
        levels={['province', 'city', 'district']}
        region={values.region}
        onChange={(region) => onChange({ region, postalCode: '' })}
      />
      <Pair>
        <Input title={application.village} {...text('village')} />
        <Input replacesText title={language.postalCode} keyboardType="numeric" {...text('postalCode')} />
      </Pair>
      {!isPersonal && PAPERS.map((paper) => <PhotoRow key={paper} title={papers[paper]} {...photo(paper)} />)}
    </>
  );
}

export const PassbookPhoto = (props: Props<OutletData>) => (
  <PhotoRow title={language.modMarketplace.accBookPhoto} {...fieldsOf(props).photo('photoSavingAccount')} />
);
