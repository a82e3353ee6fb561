/*
 * Lets the user pick a file format and one or more dashboard reports, then saves the chosen
 * reports one after another. The period and an optional outlet count come from the route's params.
 * The `file` prefix of a report does three jobs: it marks the report as chosen, keys its row and
 * starts the saved file's name. One query is built per download and used for each chosen report,
 * while the dates in the file names are worked out again before every save.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  EXPORT_DASHBOARD_SUMMARY_BY_DATE_ACTION,
  EXPORT_DASHBOARD_SUMMARY_BY_OUTLET_ACTION,
  EXPORT_DASHBOARD_SUMMARY_BY_PAYMENT_ACTION,
  EXPORT_DASHBOARD_SUMMARY_BY_STOCK_ACTION,
  maySave,
} from '@/actions/ServiceFacade';
import {
  CheckBox,
  Foot,
  Icon,
  MainButton,
  Notice,
  Page,
  Radio,
  SideButton,
  SwitchBar,
  Touch,
  useSingleFlight,
  useParams,
  useStack,
  useToday,
} from '@/components/SharedComponents';
import { counted, language, textOf, type TextKey } from '@/languages';
import { canSaveSeveralFiles } from '@/platform/capabilities';
import { pinStore } from '@/services/pinStore';
import { GRAY3, GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { formatWithLocale, toggled } from '@/utils';
import { fileSpan, idOf, inEnglish, onDay, periodQuery } from './period';

/**
 * The type of `save` is taken from the by-date action, so an action added to the list has to
 * accept the same query and file name arguments.
 */
type Report = { title: TextKey; file: string; save: typeof EXPORT_DASHBOARD_SUMMARY_BY_DATE_ACTION };

/**
 * The order here is the order of the rows on screen and also the order of saving, whatever order
 * the user ticked them in. Each `file` has to be unique, because selection compares nothing else.
 */
const REPORTS: Report[] = [
  {
    title: 'modFranchise.salesSummaryPerOutlet',
    file: 'sellPerOutlet_',
    save: EXPORT_DASHBOARD_SUMMARY_BY_OUTLET_ACTION,
  },
  {
    title: 'modFranchise.salesSummaryByDate',
    file: 'sellPerDate_',
    save: EXPORT_DASHBOARD_SUMMARY_BY_DATE_ACTION,
  },
  {
    title: 'modFranchise.salesSummaryPerPayment',
    file: 'sellPerMethod_',
    save: EXPORT_DASHBOARD_SUMMARY_BY_PAYMENT_ACTION,
  },
  {
    title: 'modFranchise.stockMovementSummary',
    file: 'stockMov_',
    save: EXPORT_DASHBOARD_SUMMARY_BY_STOCK_ACTION,
  },
];

/**
 * `format` indexes this array and the SwitchBar's bars alike, so both must keep the same order: 0
 * is pdf, 1 is xlsx. The entry is sent as the query's `type` and is also the file extension.
 */
const FORMATS = ['pdf', 'xlsx'] as const;
/**
 * Where several files can't be saved, the rows act as radio buttons and at most one report is
 * chosen.
 */
const isSingle = !canSaveSeveralFiles;

export function DashboardFranchisorDownload() {
  // `opened` keeps the remaining params for `datesOn`. An undefined `totalOutlets` hides the
  // notice, whereas 0 still shows it.
  const { periodFormat, totalOutlets, ...opened } = useParams(
    'HOME_FRANCHISOR_NAVIGATOR',
    'DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN',
  );
  // A preset is requested by name, so the files get the dates that it has by then.
  const datesOn = (today: string) => onDay(today, { ...opened, dateId: idOf(periodFormat) });
  const { dateStart, dateEnd } = datesOn(useToday());
  const { goBack } = useStack('HOME_FRANCHISOR_NAVIGATOR');
  const [format, setFormat] = useState(0);
  const [chosen, setChosen] = useState<string[]>([]);
  const { modFranchise, modGlobal } = language;

  // `pinStore()` runs before the first await, so it is called at the press itself and not after
  // `maySave` has answered. A false answer ends the run before any report is requested.
  const [download, isBusy] = useSingleFlight(async () => {
    const inStore = pinStore();
    if (!(await maySave())) return;
    const type = FORMATS[format]!;
    const query = { type, ...periodQuery(periodFormat, dateStart) };
    for (const { file, save } of REPORTS.filter((report) => chosen.includes(report.file))) {
      // Earlier saves are awaited, so the day can change during the loop; the current day is
      // therefore read again for each report.
      const dates = datesOn(formatWithLocale());
      // With format 1 and the by-date report, the name is `sellPerDate_`, then the span of the
      // dates, then `.xlsx`.
      await inStore(() => save(query, `${file}${fileSpan(dates.dateStart, dates.dateEnd)}.${type}`));
    }
  });

  // In single mode a press replaces the choice, so pressing the chosen row again leaves it chosen.
  // Otherwise the press toggles that one report.
  const press = (file: string) => setChosen(isSingle ? [file] : toggled(chosen, file));

  const span = [dateStart, dateEnd].map((day) => inEnglish(day, 'dd MMMM yyyy')).join(' - ');
  return (
    <Page
      foot={
        <Foot>
          <SideButton title={modGlobal.cancel} onPress={() => goBack()} containerStyle={styles.grows} />
          <MainButton
            title={modGlobal.download}
            disabled={chosen.length === 0 || isBusy}
            onPress={() => void download()}
            containerStyle={styles.grows}
          />
        </Foot>
      }
    >
      <SwitchBar bars={[modFranchise.pdf, modFranchise.excel]} index={format} onChange={setFormat} />
      {totalOutlets !== undefined && (
        <Notice text={`${counted(totalOutlets, 'modFranchise.selectedOutletPeriod')} ${span}.`} />
      )}
      <View>
        {REPORTS.map(({ title, file }) => {
          const isChosen = chosen.includes(file);
          return (
            <Touch
              key={file}
              role={isSingle ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              onPress={() => press(file)}
              style={styles.row}
            >
              <Icon name="file-text" size={20} color={GRAY_DARK} container={styles.icon} />
              <Text style={[TextStyles.semiBold, styles.grows]}>{textOf(title)}</Text>
              {isSingle ? (
                <Radio active={isChosen} />
              ) : (
                <View aria-hidden style={styles.indicator}>
                  <CheckBox value={isChosen} />
                </View>
              )}
            </Touch>
          );
        })}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  grows: { flex: 1 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
  },
  // The row handles the press.
  indicator: { pointerEvents: 'none' },
  icon: { width: 24, height: 24 },
});
