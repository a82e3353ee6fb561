import type { PPOBTopUpRecord } from '@/actions/ServiceFacade';
import { SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TextStyles } from '@/theme';

/** The transfer for a top-up may be reported later than the top-up was asked for. */
export const isUnreported = ({ status, detail }: PPOBTopUpRecord) => Number(status) === 2 && !detail?.tf_date;

type Props = { topUp: PPOBTopUpRecord; from: 'Activation_PPOB' | 'TopUp_PPOB' };

export const ReportButton = ({ topUp: { id, nominal = 0 }, from }: Props) => (
  <SideButton
    title={language.confirm_payment}
    textStyle={TextStyles.semiBoldBlue}
    onPress={() =>
      NavigationService.navigate('PPOB_NAVIGATOR', {
        screen: 'PPOB_CONFIRM',
        params: { id, data_topup: Number(nominal), from },
      })
    }
  />
);
