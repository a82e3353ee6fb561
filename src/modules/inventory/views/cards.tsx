import { Text } from 'react-native';
import { Fact, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { InventoryDocument } from '@/actions/ServiceFacade';

const icons = {
  dates: { name: 'calendar' },
  supplier: { name: 'truck' },
  store: { name: 'storefront-outline', source: 'ii' },
  notes: { name: 'file-text' },
  reason: { name: 'map-pin' },
};

type TextProps = { icon: keyof typeof icons; title: string; text?: string | null; none?: string };

export const TextCard = ({ icon, title, text, none = '-' }: TextProps) => (
  <Section title={title} icon={icons[icon]}>
    <Text style={[text ? TextStyles.regular : TextStyles.regular14GreyDark, { paddingBottom: SPACE.m }]}>
      {text || none}
    </Text>
  </Section>
);

export const Notes = ({ text }: { text?: string | null }) => (
  <TextCard icon="notes" title={language.modGlobal.notes} text={text} none={language.modGlobal.notSet} />
);

export const Dates = ({ facts }: { facts: [label: string, value?: string | null][] }) => (
  <Section title={language.modGlobal.date} icon={icons.dates}>
    {facts.map(([label, value]) => (
      <Fact key={label} label={label} value={value || '-'} />
    ))}
  </Section>
);

export const Creation = ({ document: { fdate, created_by } }: { document: InventoryDocument }) => (
  <Dates
    facts={[
      [language.modInventory.createdDate, fdate],
      [language.modGlobal.createdBy, created_by],
    ]}
  />
);
