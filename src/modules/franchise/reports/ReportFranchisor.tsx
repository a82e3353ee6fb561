/*
 * Lists the outlets with their budget results for a period, under the totals of that list. The
 * period and the applied filter both feed the query of `usePagedList`, whose answer supplies the
 * rows and the summary. Pressing a row opens its detail screen with the row itself and the current
 * range.
 */
import { StyleSheet, View } from 'react-native';
import { GET_REPORT_FRANCHISOR_ACTION, type BudgetSummary } from '@/actions/ServiceFacade';
import { IMG_NO_OUTLET_FRANCHISOR } from '@/assets/empty';
import { ListScreen, THIS_MONTH, usePagedList, usePeriod } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';
import { outletTitle } from '../openOutlet';
import { OutletFilterSheet } from '../OutletFilterSheet';
import { useOutletFilter } from '../useOutletFilter';
import { FilterDateRange } from './FilterDateRange';
import { OutletReport } from './OutletReport';
import { Totals } from './Totals';

export function ReportFranchisor() {
  const { modFranchise, modGlobal } = language;
  // `field` holds the props for `FilterDateRange`, so its arrows and dialog change the `range`
  // used in the query below.
  const { range, field } = usePeriod(THIS_MONTH);
  const filter = useOutletFilter();
  // Outlets can be edited on screens opened from here, so the list is read again when this one
  // regains focus.
  const list = usePagedList(GET_REPORT_FRANCHISOR_ACTION, {
    query: {
      search: '',
      start_date: range.startDate,
      end_date: range.endDate,
      ...filter.query,
    },
    reloadOnFocus: true,
  });
  // The text comes in two parts that go around the search term.
  const [before, after] = modFranchise.outletNotFoundSearch;

  // An empty list has three texts: one for a search without hits, one for a filter without matches
  // and one for having no outlets at all. The filter sheet is a sibling of the list and is driven
  // by the same `filter` object as the chips.
  return (
    <>
      <ListScreen
        list={list}
        search
        hasBottomBar
        searchesOnSubmit={false}
        filter={filter}
        empty={filter.isOn ? modGlobal.dataNotExist : modFranchise.outletDescEmpty}
        emptySearch={`${modGlobal.dataNotExist}\n${before} "${list.search}" ${after}`}
        emptyPicture={IMG_NO_OUTLET_FRANCHISOR}
        top={
          <View style={styles.top}>
            <FilterDateRange {...field} />
            <Totals totals={list.summary as BudgetSummary} isLoading={list.phase === 'loading'} />
            {filter.chips}
          </View>
        }
      >
        {(outlet) => (
          <OutletReport
            outlet={outlet}
            onPress={() =>
              NavigationService.navigate('REPORT_FRANCHISOR_NAVIGATOR', {
                screen: 'DETAIL_REPORT_FRANCHISOR_SCREEN',
                params: { title: outletTitle(outlet), date: range, dataOutlet: outlet },
              })
            }
          />
        )}
      </ListScreen>
      <OutletFilterSheet {...filter.sheet} />
    </>
  );
}

const styles = StyleSheet.create({ top: { gap: SPACE.m, marginBottom: SPACE.m } });
