import { Fact, Page, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale, isOn } from '@/utils';
import { lengthOf } from './length';

const dateOf = (date?: string | null) => (date ? formatWithLocale(date, 'dd MMMM yyyy') : '-');

export function SupportAccessDetail() {
  const { item } = useParams('SUPPORT_ACCESS_NAVIGATOR', 'SUPPORT_ACCESS_DETAIL');
  const { modGlobal } = language;
  const facts: [label: string, value?: string | null][] = [
    [modGlobal.createdBy, item?.user],
    [modGlobal.startDate, dateOf(item?.start_date)],
    [modGlobal.endDate, dateOf(item?.end_date)],
    [modGlobal.duration, item && lengthOf(item)],
    [modGlobal.statusSucces, isOn(item?.status) ? modGlobal.active : modGlobal.innactive],
    [modGlobal.notes, item?.note],
  ];
  return (
    <Page style={{ gap: 0 }}>
      {facts.map(([label, value]) => (
        <Fact key={label} label={label} value={value || '-'} />
      ))}
    </Page>
  );
}
