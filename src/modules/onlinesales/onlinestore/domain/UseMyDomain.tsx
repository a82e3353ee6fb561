import { config, GET_MY_DOMAIN_ACTION, UPDATE_MY_DOMAIN_ACTION } from '@/actions/ServiceFacade';
import type { GuideStep } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { IntegrationForm } from '../IntegrationForm';

const guideFor = (address: string): GuideStep[] => [
  { title: 'my_domain_intruction_1', lines: ['my_domain_intruction_1_desc', 'my_domain_intruction_1_1'] },
  {
    title: 'my_domain_intruction_2',
    lines: [
      'my_domain_intruction_2_desc',
      'my_domain_intruction_2_1',
      'my_domain_intruction_2_2',
      { code: address },
      'my_domain_intruction_2_3',
      'my_domain_intruction_2_4',
      'my_domain_intruction_2_5',
      'my_domain_intruction_2_6',
      { code: 'TTL = 300' },
    ],
  },
  { title: 'my_domain_intruction_3', lines: ['my_domain_intruction_3_desc'] },
];

export function UseMyDomain() {
  const { url_id } = useSelectedStore();
  return (
    <IntegrationForm
      title={language.useMyDomain}
      fields={{ ext_domain: { title: 'Domain' } }}
      read={GET_MY_DOMAIN_ACTION}
      save={UPDATE_MY_DOMAIN_ACTION}
      guide={guideFor(`${url_id}.${config.settings.shopDomain}`)}
    />
  );
}
