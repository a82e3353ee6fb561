import { Fact, Section } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { duration?: string; early?: string; late?: string; overtime?: string };

export const Summary = ({ duration, early, late, overtime }: Props) => (
  <Section title={language.presence}>
    <Fact label={language.duration} value={duration || '-'} />
    <Fact label={language.early} value={early || '-'} />
    <Fact label={language.late} value={late || '-'} />
    <Fact label={language.overtime} value={overtime || '-'} />
  </Section>
);
