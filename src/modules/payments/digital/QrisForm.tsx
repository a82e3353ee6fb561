import {
  ADD_QRIS_SUBMISSION,
  GET_BANKS_ACTION,
  UPLOAD_FOOD_DELIVERY_SERVICE_ACTION,
} from '@/actions/ServiceFacade';
import { Fact, InputPhone, PhotoRow, useDraft, usePicks } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { IMG_SAMPLE_KTP } from '@/theme';
import { isOn } from '@/utils';
import { AccountFields, ALL_BANKS, isAccountComplete, noAccount } from '../AccountFields';
import { ApplicationForm } from './ApplicationForm';
import { OutletCard, OutletPicks, useOutlets, type Outlet } from './outlets';
import { hasPhoneNumber } from './phoneNumber';

/** Applies for QRIS: one owner and one bank account for all outlets. */
export function QrisSubmissionForm() {
  const store = useSelectedStore();
  const { outlets, ...record } = useOutlets();
  const picks = usePicks<Outlet>(Infinity, ({ id }) => id);
  const { values, set, text, isChanged } = useDraft({
    photoId: null as string | null,
    phoneNumber: '',
    ...noAccount,
  });
  const { application, modDigitalPay, modProfile, modStore } = language;
  const isOwnerComplete = values.photoId && hasPhoneNumber(values.phoneNumber) && isAccountComplete(values);

  const steps = [
    {
      title: language.roleOwner,
      pages: [
        {
          missing: isOwnerComplete ? undefined : modDigitalPay.completeFormContinue,
          content: (
            <>
              <PhotoRow
                title={modProfile.ktpPhoto}
                sample={IMG_SAMPLE_KTP}
                photo={values.photoId}
                upload={UPLOAD_FOOD_DELIVERY_SERVICE_ACTION}
                onChange={({ photo_md = null }) => set({ photoId: photo_md })}
              />
              <InputPhone title={language.phoneNumber} {...text('phoneNumber')} />
              <AccountFields
                readBanks={GET_BANKS_ACTION}
                bankQuery={ALL_BANKS}
                account={values}
                onChange={set}
              />
            </>
          ),
        },
      ],
    },
    {
      title: language.outlets,
      pages: [
        {
          missing: picks.picked.length ? undefined : modDigitalPay.selectBranchContinue,
          content: <OutletPicks outlets={outlets} picks={picks} />,
        },
      ],
    },
    {
      title: application.summaryStep,
      pages: [
        {
          content: picks.picked.map((outlet) => (
            <OutletCard key={outlet.id} name={outlet.name}>
              <Fact
                label={modDigitalPay.formBusiness}
                value={isOn(outlet.is_company) ? modStore.businessEntity : modStore.personal}
              />
              <Fact label={modDigitalPay.typeBusiness} value={outlet.business_type_name || '-'} />
              <Fact label={modDigitalPay.zmtShopUrl} value={outlet.ext_domain || '-'} />
            </OutletCard>
          )),
        },
      ],
    },
  ];

  const send = () =>
    ADD_QRIS_SUBMISSION({
      store_id: store.store_id,
      phone_number: values.phoneNumber,
      bank_id: values.bank?.id,
      bank_branch_name: values.branch,
      bank_account_name: values.accountName,
      bank_account_number: values.accountNo,
      branchs: picks.picked.map(({ id }) => ({ store_id: id })),
      documents: { thumbnail_ktp: values.photoId },
    });

  return <ApplicationForm type="qris" record={record} steps={steps} isChanged={isChanged} onSend={send} />;
}
