import { Text } from 'react-native';
import { Fact, Notice, Page, Section, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';

type Props = {
  intro?: string;
  bank?: string | null;
  branch?: string;
  holder?: string | null;
  /** How the holder's name is headed. */
  holderLabel: string;
  number?: string;
  /** Asks whether the user wants another account. */
  question: string;
  onMore: () => void;
};

/** The account that a store is paid on, and the way to another one. */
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
