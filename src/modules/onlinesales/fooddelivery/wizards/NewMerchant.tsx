import { useState } from 'react';
import { UPLOAD_FOOD_DELIVERY_SERVICE_ACTION } from '@/actions/ServiceFacade';
import {
  FOOD_DELIVERY_PLACES,
  Input,
  InputPhone,
  ModalConfirm,
  Pair,
  PhotoRow,
  RegionFields,
  useConfirmLeave,
  useDraft,
  useGoBack,
  useSave,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { useAppSelector } from '@/state/hooks';
import type { Id } from '@/state/records';
import { IMG_SAMPLE_KTP } from '@/theme';
import { deleteSlots, slotsOf } from '../shared/openHours';
import { WeekHours } from '../shared/WeekHours';
import { isAddressComplete, NEW_STORE_PHOTOS, ownerOf, photosOf, type FormProps } from './application';
import { periodsOf, useWeek } from './week';
import { Wizard } from './Wizard';

const USUAL = { start_time: '08:00', end_time: '12:00' };

/** Application form for a store that is new to GrabFood. */
export function NewMerchant({ earlier, onSend }: FormProps) {
  const { infoStore, store, user } = useAppSelector((state) => state.auth);
  const goBack = useGoBack();
  const { values: owner, set, text, ...answers } = useDraft(ownerOf(earlier, infoStore));
  const known = photosOf(earlier?.document);
  const photos = useDraft({ ...known, thumbnail_logo: known.thumbnail_logo || store.logo });
  const [deleted, setDeleted] = useState<Id[]>([]);
  // A retry must neither delete these slots again nor reuse them.
  const stored = (earlier?.periods ?? []).map((day) => ({
    ...day,
    times: day.times?.filter(({ time_id }) => !deleted.includes(time_id)) ?? null,
  }));
  const week = useWeek(stored, USUAL, true);
  const [isAsking, setAsking] = useState(false);
  const { question } = useConfirmLeave(answers.isChanged || photos.isChanged || week.draft.isChanged);
  const { application, modGlobal, modMarketplace, partnerListing } = language;

  const unless = (isComplete: unknown) => (isComplete ? undefined : modGlobal.allFieldsRq);

  async function save() {
    const inStore = pinStore();
    const gone = await deleteSlots(week.removed);
    setDeleted((before) => [...before, ...gone]);
    return inStore(() =>
      onSend({
        store_name: (earlier && owner.storeName) || (store.name ?? ''),
        owner_name: earlier ? owner.ownerName : user.name,
        email: owner.email,
        owner_phone_number: owner.phone,
        address: owner.address,
        province_id: owner.region.province?.id,
        city_id: owner.region.city?.id,
        subdistrict_id: owner.region.district?.id,
        village: owner.village,
        postal_code: owner.postalCode,
        owner_rt_number: owner.rt,
        owner_rw_number: owner.rw,
        periods: periodsOf(week.draft.values, stored, (day) =>
          day.times?.length ? { day: Number(day.day), type: 0, days: slotsOf(day) } : undefined,
        ),
        photos: photos.values,
      }),
    );
  }
  const [, isSending, send] = useSave(save, goBack);

  const steps = [
    {
      title: partnerListing.contact,
      missing: unless(owner.email && owner.phone),
      content: (
        <>
          <Input title={language.email} keyboardType="email-address" {...text('email')} />
          <InputPhone title={language.phoneNumber} {...text('phone')} />
        </>
      ),
    },
    {
      title: partnerListing.address,
      missing: unless(isAddressComplete(owner)),
      content: (
        <>
          <Input title={language.address} multiline {...text('address')} />
          <RegionFields
            places={FOOD_DELIVERY_PLACES}
            levels={['province', 'city', 'district']}
            region={owner.region}
            onChange={(region) => set({ region, postalCode: '' })}
          />
          <Pair>
            <Input title={application.village} {...text('village')} />
            <Input replacesText title={language.postalCode} keyboardType="numeric" {...text('postalCode')} />
          </Pair>
          <Pair>
            <Input title={application.neighbourUnit} keyboardType="numeric" {...text('rt')} />
            <Input title={application.citizenUnit} keyboardType="numeric" {...text('rw')} />
          </Pair>
        </>
      ),
    },
    { title: modMarketplace.openHours, content: <WeekHours {...week.field} /> },
    {
      title: partnerListing.papers,
      missing: unless(NEW_STORE_PHOTOS.every((name) => photos.values[name])),
      onNext: () => {
        setAsking(true);
        return false;
      },
      content: NEW_STORE_PHOTOS.map((name) => (
        <PhotoRow
          key={name}
          isPreviewable
          title={partnerListing[name]}
          sample={name === 'thumbnail_ktp' ? IMG_SAMPLE_KTP : undefined}
          photo={photos.values[name]}
          upload={UPLOAD_FOOD_DELIVERY_SERVICE_ACTION}
          onChange={({ photo_md }) => photos.set({ [name]: photo_md })}
        />
      )),
    },
  ];

  return (
    <>
      <Wizard steps={steps} lastTitle={partnerListing.send} isSaving={isSending} />
      {question}
      <ModalConfirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={500}
        onConfirm={send}
        text={partnerListing.sendNew}
        btnYesText={partnerListing.send}
      />
    </>
  );
}
