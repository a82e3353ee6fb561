import {
  ADD_ONLINE_STORE_CLOSE_DATE_ACTION,
  DELETE_ONLINE_STORE_CLOSE_DATE_ACTION,
  UPDATE_ONLINE_STORE_CLOSE_DATE_ACTION,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  InputDate,
  Pair,
  useDraft,
  useMay,
  useParams,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';

type Period = { start_date: string; end_date: string; notes: string };

export function OnlineOrderCloseDateForm() {
  const today = formatWithLocale();
  const draft = useDraft<Period>({ start_date: today, end_date: today, notes: '' });
  return (
    <FormScreen onSave={() => ADD_ONLINE_STORE_CLOSE_DATE_ACTION(draft.values)}>
      <Fields draft={draft} />
    </FormScreen>
  );
}

export function OnlineOrderCloseDateDetail() {
  const { id, ...date } = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN');
  const isLocked = !useMay('online_order_working_hours')('update');
  const draft = useDraft<Period>({
    start_date: formatWithLocale(date.start_date),
    end_date: formatWithLocale(date.end_date),
    notes: date.notes ?? '',
  });
  return (
    <FormScreen onSave={() => UPDATE_ONLINE_STORE_CLOSE_DATE_ACTION(draft.values, id)} isLocked={isLocked}>
      <Fields draft={draft} isLocked={isLocked} />
      {!isLocked && (
        <DeleteRecord
          question={language.modGlobal.confirmDelItem}
          onDelete={() => DELETE_ONLINE_STORE_CLOSE_DATE_ACTION(id)}
        />
      )}
    </FormScreen>
  );
}

function Fields({ draft, isLocked }: { draft: Draft<Period>; isLocked?: boolean }) {
  const { modGlobal } = language;
  const { start_date, end_date } = draft.values;
  const look = { formatText: 'd MMM yyyy', disabled: isLocked };
  return (
    <>
      <Pair>
        <InputDate
          {...look}
          title={modGlobal.startDate}
          value={start_date}
          onChange={(date) => draft.set({ start_date: date, end_date: end_date > date ? end_date : date })}
        />
        <InputDate
          {...look}
          title={modGlobal.endDate}
          value={end_date}
          minimumDate={start_date}
          onChange={(date) => draft.set({ end_date: date })}
        />
      </Pair>
      <Input multiline title={modGlobal.notes} readOnly={isLocked} {...draft.text('notes')} />
    </>
  );
}
