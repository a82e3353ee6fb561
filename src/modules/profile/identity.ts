import type { SensitiveData, StoredFile } from '@/actions/ServiceFacade';
import { EDUCATIONS, GENDERS } from '@/constants/people';
import type { IdentityRecord } from '@/state/records';

export type PhotoName = 'img_ktp' | 'img_selfie' | 'img_npwp';

const known = (options: readonly { value: string }[], code?: string | null) =>
  options.find(({ value }) => value && value === code)?.value;

/** The service's file name is the part of the URL after the first "v/". */
const photoAt = (address?: string | null): StoredFile | undefined =>
  address ? { photo_md: address, file_name: /v\/(.+)/.exec(address)?.[1] ?? address } : undefined;

export const identityOf = (stored: IdentityRecord) => ({
  gender: known(GENDERS, stored.gender),
  birthday: (stored.fbirthday && stored.birthday) || undefined,
  last_education: known(EDUCATIONS, stored.last_education),
  number_ktp: stored.number_ktp || undefined,
  number_npwp: stored.number_npwp || undefined,
  img_ktp: photoAt(stored.img_ktp),
  img_selfie: photoAt(stored.img_selfie),
  img_npwp: photoAt(stored.img_npwp),
});

/** Undefined while a required field is missing. */
export function identityBody(given: ReturnType<typeof identityOf>): SensitiveData | undefined {
  const { gender, birthday, last_education, number_ktp, number_npwp, img_ktp, img_selfie, img_npwp } = given;
  if (gender === undefined || !birthday || !last_education || !number_ktp) return undefined;
  if (!img_ktp || !img_selfie || !img_npwp) return undefined;
  return {
    birthday,
    gender,
    last_education,
    is_company: 1,
    img_selfie: img_selfie.file_name,
    img_ktp: img_ktp.file_name,
    img_npwp: img_npwp.file_name,
    number_ktp,
    number_npwp: number_npwp ?? null,
  };
}
