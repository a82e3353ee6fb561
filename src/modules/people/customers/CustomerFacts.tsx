import { StyleSheet, Text } from 'react-native';
import type { CustomerRecord } from '@/actions/ServiceFacade';
import { EditIcon, Fact, Notice, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { formatWithLocale, isOn, toMoney } from '@/utils';

type Props = { customer: CustomerRecord; onEdit?: () => void };

const dayOf = (date?: string | null) => date && formatWithLocale(date, 'd MMMM yyyy');

/** Empty optional fields are hidden. */
export function CustomerFacts({ customer, onEdit }: Props) {
  const genders: Record<string, string> = { M: language.male, F: language.female };
  const creditLimit = Number(customer.credit_limit);
  const others: [label: string, value?: string | null | false][] = [
    [language.customerCode, customer.code],
    [language.gender, genders[customer.gender ?? '']],
    [language.birthDay, dayOf(customer.dob)],
    [language.companyName, customer.company],
    [language.limitCredit, creditLimit > 0 && toMoney(creditLimit)],
    [language.expiryDate, !isOn(customer.is_no_expiry) && dayOf(customer.expiry_date)],
    [language.acceptNewsletter, isOn(customer.accept_newsletter) && language.yes],
    [language.notes, customer.notes],
  ];
  return (
    <>
      {isOn(customer.is_frozen) && <Notice kind="warning" text={language.people.frozen} />}
      <Section title={language.profile} action={onEdit && <EditIcon onPress={onEdit} />}>
        <Fact label={language.name} value={customer.name} />
        <Fact label={language.customerType} value={customer.customer_type_name || '-'} />
        <Fact label={language.phone} value={customer.phone || '-'} />
        <Fact label={language.email} value={customer.email || '-'} />
        {others.map(([label, value]) => (value ? <Fact key={label} label={label} value={value} /> : null))}
      </Section>
      <Section title={language.address}>
        <Text style={[TextStyles.regular, styles.address]}>
          {[customer.address, customer.postal_code].filter(Boolean).join('\n') || '-'}
        </Text>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ address: { paddingBottom: SPACE.m } });
