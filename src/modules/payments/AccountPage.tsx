import { Text } from 'react-native';
import { Fact, Notice, Page, Section, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';

type Props = {
  intro?: string;
  bank?: string | null;
  branch?: string;
  holder?: string | null;
  holderLabel: string;
  number?: string;
  /** The text of the notice about changing the account. */
  question: string;
  onMore: () => void;
};

export function AccountPage({ intro, bank = '', question, onMore, ...account }: Props) {
  const { branch, accNumber2 } = language.modGlobal;
  return (
    <Page>
      {intro && <Text style={TextStyles.regular}>{intro}</Text>}
      <Section title={bank ?? '-'}>
        <Fact label={branch} value={account.branch} />
        <Fact label={account.holderLabel} value={account.holder} />
        <Fact label={accNumber2} value={account.number} />
      </Section>
      <Notice text={question}>
        <SideButton title={language.more} textStyle={TextStyles.semiBold} onPress={onMore} />
      </Notice>
    </Page>
  );
}
