import { Text } from 'react-native';
import { SIGNUP_ACTION } from '@/actions/ServiceFacade';
import {
  ChannelChoice,
  DetailHeader,
  useSingleFlight,
  useParams,
  useStack,
  type OtpChannel,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles, WHITE } from '@/theme';
import { ArcPage } from './ArcPage';
import { useCodeScreen } from './useCodeScreen';

/** Registers the account, then verifies its phone over the chosen channel. */
export function PhoneVerificationOptions() {
  const account = useParams('AUTHENTICATION_NAVIGATOR', 'PHONE_VERIFY_OPTION_SCREEN');
  const { navigate, goBack } = useStack('AUTHENTICATION_NAVIGATOR');
  const openCode = useCodeScreen(account);

  const [register, isBusy] = useSingleFlight(async (channel: OtpChannel) => {
    const { status, data } = await SIGNUP_ACTION({ ...account, use_otp_type: channel });
    if (status) openCode(channel, data?.token);
    else navigate('SIGN_UP_SCREEN');
  });

  return (
    <ArcPage
      icon="shield-check"
      header={
        <DetailHeader
          transparent
          isDefault={false}
          title={language.verify}
          textStyle={{ color: WHITE }}
          iconStyle={{ color: WHITE }}
          onBack={goBack}
        />
      }
    >
      <Text style={TextStyles.regular1}>{language.verify_your_number}</Text>
      <ChannelChoice phone={account.phone} disabled={isBusy} onPick={register} />
    </ArcPage>
  );
}
