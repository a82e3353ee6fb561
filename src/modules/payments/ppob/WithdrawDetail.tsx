import { Fact, Page, Section, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { stateOf } from './status';

export function WithdrawDetail() {
  const { data } = useParams('PPOB_NAVIGATOR', 'PPOB_WITHDRAW_DETAIL');
  const { modGlobal, modMarketplace } = language;
  const { text, color } = stateOf(data.status);
  const date = formatWithLocale(data.withdraw_date, 'dd MMMM yyyy');
  return (
    <Page>
      <Section title={`#${data.trx_id}`}>
        <Fact label={language.status} value={text} color={color} />
        <Fact label={language.description} value={modMarketplace.disbursementPoint} />
        <Fact label={modMarketplace.dateOfFiling} value={date} />
        <Fact label={modMarketplace.disbursementDate2} value={Number(data.status) === 1 ? date : '-'} />
        <Fact label={modMarketplace.disbursedPoint} value={`${data.fnominal_point ?? '-'} pts`} />
        <Fact label={modGlobal.total} value={data.fnominal} />
      </Section>
    </Page>
  );
}
