import { useState } from 'react';
import { Text, View } from 'react-native';
import {
  Foot,
  FootButton,
  FootSideButton,
  Page,
  PickRow,
  useParams,
  usePicks,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, TextStyles } from '@/theme';
import { Choices } from './Choices';
import { WALLETS } from './branding';

type Wallet = { id: number; value: string };

export function EwalletEverRegisterForm() {
  const { ever_registered = 0 } = useParams('DIGITAL_PAYMENT_NAVIGATOR', 'EWALLET_EVER_REGISTER_FORM_SCREEN');
  const { navigate, goBack } = useStack('DIGITAL_PAYMENT_NAVIGATOR');
  const wallets = usePicks<Wallet>(WALLETS.length, ({ id }) => id);
  const [isAgain, setAgain] = useState(true);
  const { modDigitalPay, modGlobal } = language;

  function applyAgain() {
    navigate('EWALLET_SPLASH_SUBMISSION_FORM_SCREEN', {
      title: modDigitalPay.submissionDigitalPay,
      selectedEwalletEver: wallets.picked.map(({ id, value }) => ({ id, value })),
      ever_registered,
      re_registration: 1,
      reason: '',
    });
  }

  return (
    <Page
      foot={
        <Foot>
          {isAgain && <FootSideButton title={language.cancel} onPress={goBack} />}
          <FootButton
            title={isAgain ? modGlobal.next : language.close}
            color={GREEN1}
            disabled={isAgain && wallets.picked.length === 0}
            onPress={isAgain ? applyAgain : goBack}
          />
        </Foot>
      }
    >
      <Text style={TextStyles.bold1}>{modDigitalPay.digitPayQ}</Text>
      <View>
        {WALLETS.map((wallet) => (
          <PickRow key={wallet.id} title={wallet.value} pick={wallets.of(wallet)} />
        ))}
      </View>
      <Text style={TextStyles.bold1}>{modDigitalPay.reRegisDigitPayQ}</Text>
      <Choices
        choices={[
          { value: true, text: modGlobal.yes },
          { value: false, text: modGlobal.no },
        ]}
        chosen={isAgain}
        onChoose={setAgain}
      />
    </Page>
  );
}
