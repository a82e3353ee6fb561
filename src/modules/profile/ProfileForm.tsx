import {
  GET_PROFILE_ACTION,
  POST_USER_DATA_SENSITIVE_ACTION,
  READ_PROFILE_ACTION,
  UPLOAD_USER_DATA_SENSITIVE_ACTION,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  InputList,
  PhotoRow,
  useDraft,
  useReduxRecord,
} from '@/components/SharedComponents';
import { EDUCATIONS, GENDERS } from '@/constants/people';
import { language } from '@/languages';
import { Refusal } from '@/services/factories';
import { update } from '@/services/update';
import { useAppSelector } from '@/state/hooks';
import { IMG_SAMPLE_KTP, IMG_SAMPLE_NPWP, IMG_SAMPLE_SELFIE } from '@/theme';
import { identityBody, identityOf, type PhotoName } from './identity';

const saveIdentity = update(POST_USER_DATA_SENSITIVE_ACTION, {
  read: () => READ_PROFILE_ACTION(),
  values: ({ data_sensitive }) => identityOf(data_sensitive ?? {}),
  body(identity) {
    const body = identityBody(identity);
    if (!body) throw new Refusal(language.notReadAgain);
    return body;
  },
});

export function ProfileForm() {
  const profile = useAppSelector((state) => state.auth.profile);
  const record = useReduxRecord(profile, GET_PROFILE_ACTION);
  const draft = useDraft(identityOf(profile.data_sensitive ?? {}));
  const inIndonesian = language.currentLanguage === 'id';

  const photo = (name: PhotoName) => ({
    photo: draft.values[name]?.photo_md,
    keepsFileName: true,
    upload: UPLOAD_USER_DATA_SENSITIVE_ACTION,
    onChange: (photo: (typeof draft.values)[PhotoName]) => draft.set({ [name]: photo }),
  });

  return (
    <FormScreen record={record} onSave={identityBody(draft.values) && (() => saveIdentity(draft))}>
      <InputList
        title={language.gender}
        data={GENDERS.map(({ name, value }) => ({ id: value, value: language[name] }))}
        value={{ id: draft.values.gender }}
        onChange={({ id }) => draft.set({ gender: id })}
      />
      <InputDate
        title={language.birthDay}
        placeholder={language.choose_date}
        value={draft.values.birthday}
        onChange={(birthday) => draft.set({ birthday })}
      />
      <InputList
        title={language.lastEducation}
        data={EDUCATIONS.map(({ value, judul, title }) => ({
          id: value,
          value: inIndonesian ? judul : title,
        }))}
        value={{ id: draft.values.last_education }}
        onChange={({ id }) => draft.set({ last_education: id })}
      />
      <Input
        title={language.id_card_number}
        keyboardType="numeric"
        maxLength={16}
        {...draft.text('number_ktp')}
      />
      <Input
        title={`${language.tax_number} (${language.optional})`}
        keyboardType="numeric"
        maxLength={16}
        {...draft.text('number_npwp')}
      />
      <PhotoRow title={language.id_card_photo} sample={IMG_SAMPLE_KTP} {...photo('img_ktp')} />
      <PhotoRow title={language.card_selfie} sample={IMG_SAMPLE_SELFIE} {...photo('img_selfie')} />
      <PhotoRow title={language.tax_card_photo} sample={IMG_SAMPLE_NPWP} {...photo('img_npwp')} />
    </FormScreen>
  );
}
