import { useState } from 'react';
import { Text } from 'react-native';
import * as Kit from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { Group } from './Part';
import { LONG_NAME, noop, picture } from './samples';

export function TextsShown() {
  const [step, setStep] = useState(2);
  return (
    <>
      <Group name="Headers">
        <Kit.DashboardHeader title={LONG_NAME} />
        <Kit.DetailHeader title={LONG_NAME} />
        <Kit.FormHeader title={LONG_NAME} />
      </Group>
      <Group name="Toasts, Notice, ApprovalBanner, InfoCard">
        <Kit.SuccessToast props={{ desc: language.success }} />
        <Kit.ErrorToast props={{ desc: `${LONG_NAME}: ${language.somethingWentWrong}` }} />
        <Kit.Notice text={LONG_NAME} />
        <Kit.Notice kind="warning" text={LONG_NAME} />
        <Kit.Notice kind="error" text={LONG_NAME} onClose={noop} />
        <Kit.ApprovalBanner name="QRIS" isAccepted onClose={noop} />
        <Kit.ApprovalBanner name="QRIS" isAccepted={false} onClose={noop} />
        <Kit.InfoCard name="kitInfo" title="Struk penjualan" text={LONG_NAME} />
      </Group>
      <Group name="StepBar, Fold, Guide, EmptyOrError, AppLinks">
        <Kit.StepBar titles={['Usaha', 'Pemilik', 'Rekening', 'Selesai']} current={step} onBack={setStep} />
        <Kit.Fold title="Harga" hint={LONG_NAME}>
          <Text style={TextStyles.regular}>{LONG_NAME}</Text>
        </Kit.Fold>
        <Kit.Guide steps={[{ title: 'guide', lines: ['step_guide_1', { code: 'UA-000000-1' }] }]} />
        <Kit.EmptyOrError text={language.loadFailed} onRetry={noop} />
        <Kit.AppLinks />
      </Group>
      <Group name="What ModalInfo holds, SurveyThanks">
        <Kit.Shadowed>
          <Kit.ContentNewVersionAvailable store_version="2.10.3" onClose={noop} />
        </Kit.Shadowed>
        <Kit.Shadowed>
          <Kit.ContentNewVersionInfo store_version="2.10.3" onClose={noop} />
        </Kit.Shadowed>
        <Kit.Shadowed>
          <Kit.ContentCampaign
            id={900}
            content={LONG_NAME}
            image_md={picture()}
            dont_show_again={1}
            onClose={noop}
          />
        </Kit.Shadowed>
        <Kit.Shadowed>
          <Kit.SurveyThanks onClose={noop} />
        </Kit.Shadowed>
      </Group>
    </>
  );
}
