import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_REPORT_FRANCHISOR_ACTION, type BudgetSummary } from '@/actions/ServiceFacade';
import { IMG_NO_OUTLET_FRANCHISOR } from '@/assets/empty';
import {
  Chips,
  InputDateRange,
  ListScreen,
  readyPeriod,
  useFilter,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';
import { ModalFilterReport, type ReportFilter } from './ModalFilterReport';
import { OutletReport } from './OutletReport';
import { Totals } from './Totals';

/** The ready-made period of the present month. */
const THIS_MONTH = 5;

const filterQuery = ({ city, category }: ReportFilter) => ({
  ...(city && { 'search_column[2]': 'city_id', 'search_operator[2]': '=', 'search_text[2]': city.id }),
  ...(category && {
    'search_column[3]': 'category',
    'search_operator[3]': '=',
    'search_text[3]': category.value,
  }),
});

const orNone = (value?: ReportFilter | null) => (value?.city || value?.category ? value : null);

/** The money side of the outlets: what they owe and hold back, and how they do. */
export function ReportFranchisor() {
  const { modFranchise, modGlobal } = language;
  const [period, setPeriod] = useState(() => readyPeriod(THIS_MONTH)!);
  const filter = useFilter<ReportFilter>();
  const [choices, setChoices] = useState<ReportFilter>({});
  const list = usePagedList(GET_REPORT_FRANCHISOR_ACTION, {
    query: {
      search: '',
      start_date: period.startDate,
      end_date: period.endDate,
      ...filterQuery(filter.value ?? {}),
    },
    reloadOnFocus: true,
  });
  const [before, after] = modFranchise.outletNotFoundSearch;
  const { city, category } = filter.value ?? {};

  function remove(name: keyof ReportFilter) {
    const rest = { ...choices, [name]: undefined };
    setChoices(rest);
    filter.set(orNone(rest));
  }

  return (
    <>
      <ListScreen
        list={list}
        search
        isLow
        isPatient={false}
        filter={filter}
        empty={filter.isOn ? modGlobal.dataNotExist : modFranchise.outletDescEmpty}
        emptySearch={`${modGlobal.dataNotExist}\n${before} "${list.search}" ${after}`}
        emptyPicture={IMG_NO_OUTLET_FRANCHISOR}
        top={
          <View style={styles.top}>
            <InputDateRange
              type={1}
              filter={THIS_MONTH}
              disableAll
              range={period}
              onChange={(range) => range && setPeriod(range)}
            />
            <Totals totals={list.summary as BudgetSummary} isLoading={list.phase === 'loading'} />
            <Chips
              chosen={[
                ...(city ? [{ ...city, name: 'city' as const }] : []),
                ...(category ? [{ ...category, name: 'category' as const }] : []),
              ]}
              onRemove={({ name }) => remove(name)}
            />
          </View>
        }
      >
        {(outlet) => (
          <OutletReport
            outlet={outlet}
            onPress={() =>
              NavigationService.navigate('REPORT_FRANCHISOR_NAVIGATOR', {
                screen: 'DETAIL_REPORT_FRANCHISOR_SCREEN',
                params: {
                  title: outlet.name ? `${outlet.name} - ${outlet.city_name}` : modFranchise.editOutlet,
                  date: period,
                  dataOutlet: outlet,
                  reload: list.reload,
                },
              })
            }
          />
        )}
      </ListScreen>
      <ModalFilterReport
        isVisible={filter.sheet.isVisible}
        onClose={(applied, value) => filter.sheet.onClose(applied, orNone(value))}
        choices={choices}
        setChoices={setChoices}
      />
    </>
  );
}

const styles = StyleSheet.create({ top: { gap: SPACE.m, marginBottom: SPACE.m } });
