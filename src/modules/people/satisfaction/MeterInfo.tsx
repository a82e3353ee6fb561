import { InfoCard } from '@/components/SharedComponents';
import { language } from '@/languages';

export function MeterInfo() {
  const [title, text] = language.customer_satisfaction_1;
  return <InfoCard name="customerSatisfactionMeterInfo" title={title} text={text} />;
}
