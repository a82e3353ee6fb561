import { useState } from 'react';
import { Text } from 'react-native';
import {
  AppLinks,
  ContentCampaign,
  ContentNewVersionAvailable,
  ContentNewVersionInfo,
  DashboardHeader,
  ApprovalBanner,
  DetailHeader,
  ErrorToast,
  Fold,
  FormHeader,
  Guide,
  InfoCard,
  Notice,
  EmptyOrError,
  Shadowed,
  StepBar,
  SuccessToast,
  SurveyThanks,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { Group } from './Part';
import { LONG_NAME, noop, picture } from './samples';

export function TextsShown() {
  const [step, setStep] = useState(2);
  return (
    <>
      <Group name="Headers">
        <DashboardHeader title={LONG_NAME} />
        <DetailHeader title={LONG_NAME} />
        <FormHeader title={LONG_NAME} />
      </Group>
      <Group name="Toasts, Notice, ApprovalBanner, InfoCard">
        <SuccessToast props={{ desc: language.success }} />
        <ErrorToast props={{ desc: `${LONG_NAME}: ${language.somethingWentWrong}` }} />
        <Notice text={LONG_NAME} />
        <Notice kind="warning" text={LONG_NAME} />
        <Notice kind="error" text={LONG_NAME} onClose={noop} />
        <ApprovalBanner name="QRIS" isAccepted onClose={noop} />
        <ApprovalBanner name="QRIS" isAccepted={false} onClose={noop} />
        <InfoCard name="kitInfo" title="Struk penjualan" text={LONG_NAME} />
      </Group>
      <Group name="StepBar, Fold, Guide, EmptyOrError, AppLinks">
        <StepBar titles={['Usaha', 'Pemilik', 'Rekening', 'Selesai']} current={step} onBack={setStep} />
        <Fold title="Harga" hint={LONG_NAME}>
          <Text style={TextStyles.regular}>{LONG_NAME}</Text>
        </Fold>
        <Guide steps={[{ title: 'guide', lines: ['step_guide_1', { code: 'UA-000000-1' }] }]} />
        <EmptyOrError text={language.loadFailed} onRetry={noop} />
        <AppLinks />
      </Group>
      <Group name="What ModalInfo holds, SurveyThanks">
        <Shadowed>
          <ContentNewVersionAvailable store_version="2.10.3" onClose={noop} />
        </Shadowed>
        <Shadowed>
          <ContentNewVersionInfo store_version="2.10.3" onClose={noop} />
        </Shadowed>
        <Shadowed>
          <ContentCampaign
            id={900}
            content={LONG_NAME}
            image_md={picture()}
            dont_show_again={1}
            onClose={noop}
          />
        </Shadowed>
        <Shadowed>
          <SurveyThanks onClose={noop} />
        </Shadowed>
      </Group>
    </>
  );
}
