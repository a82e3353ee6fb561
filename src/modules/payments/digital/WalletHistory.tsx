/*
 * Asks which e-wallets the merchant has used before and whether to apply again. With yes, the foot
 * button leads to the splash screen and takes the picked wallets along. With no, a list of reasons
 * appears and the button stays disabled until one is given.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import {
  Foot,
  FootButton,
  FootSideButton,
  Input,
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

/**
 * Value of the choice that opens the free text field. It must stay distinct from the values 1 to 3
 * of the fixed reasons.
 */
const OTHER = 4;
type Wallet = { id: number; value: string };

export function EwalletEverRegisterForm() {
  const { ever_registered = 0 } = useParams('DIGITAL_PAYMENT_NAVIGATOR', 'EWALLET_EVER_REGISTER_FORM_SCREEN');
  const { navigate, goBack } = useStack('DIGITAL_PAYMENT_NAVIGATOR');
  // Picks are identified by wallet id, with the number of wallets passed as the first argument.
  const wallets = usePicks<Wallet>(WALLETS.length, ({ id }) => id);
  const [isAgain, setAgain] = useState(true);
  // Undefined until a reason is chosen, so no choice is marked at first.
  const [why, setWhy] = useState<number>();
  const [reason, setReason] = useState('');
  const { modDigitalPay, modGlobal } = language;
  // Choice 2 is enough by itself, whereas choice 4 also needs text. The comparison is with '' and
  // does not trim, so a single space counts as a reason.
  const hasSaidWhy = why === OTHER ? reason !== '' : why !== undefined;

  // The splash screen spreads these params into those of the submission form. That is how the
  // picked wallets reach the form, where they narrow the list of fees. Each wallet is copied down
  // to id and value, leaving its other fields out of the route.
  function applyAgain() {
    navigate('EWALLET_SPLASH_SUBMISSION_FORM_SCREEN', {
      title: modDigitalPay.submissionDigitalPay,
      selectedEwalletEver: wallets.picked.map(({ id, value }) => ({ id, value })),
      ever_registered,
      re_registration: 1,
      reason,
    });
  }

  // The foot button changes its title, condition and action together with isAgain: at least one
  // picked wallet for yes, a stated reason for no.
  return (
    <Page
      foot={
        <Foot>
          <FootSideButton title={language.cancel} onPress={goBack} />
          <FootButton
            title={isAgain ? modGlobal.next : modGlobal.save}
            color={GREEN1}
            disabled={isAgain ? wallets.picked.length === 0 : !hasSaidWhy}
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
      {!isAgain && (
        <>
          <Text style={TextStyles.bold1}>{modDigitalPay.includeReason}</Text>
          <Choices
            choices={[
              { value: 1, text: modDigitalPay.adminProb },
              { value: 2, text: modDigitalPay.notInterested },
              { value: 3, text: modDigitalPay.priorOfferPromo },
              { value: OTHER, text: modGlobal.other },
            ]}
            chosen={why}
            onChoose={setWhy}
          />
          {why === OTHER && (
            <Input
              title={modGlobal.reason}
              placeholder={modDigitalPay.enterReason}
              multiline
              value={reason}
              onChangeText={setReason}
            />
          )}
        </>
      )}
    </Page>
  );
}
