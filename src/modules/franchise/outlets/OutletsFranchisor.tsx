import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_OUTLETS_FRANCHISOR_ACTION } from '@/actions/ServiceFacade';
import { CheckBox, ListScreen, Notice, usePagedList } from '@/components/SharedComponents';
import { IMG_NO_OUTLET_FRANCHISOR } from '@/assets/empty';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE, TextStyles } from '@/theme';
import { openOutlet } from '../openOutlet';
import { OutletFilterSheet } from '../OutletFilterSheet';
import { useOutletFilter } from '../useOutletFilter';
import { OutletCard } from './OutletCard';

/** Outlets whose new split takes effect next month. */
const pending = {
  'search_column[1]': 'indicator_update_applied_next_month',
  'search_operator[1]': '=',
  'search_text[1]': '1',
};

export function OutletsFranchisor() {
  const { modFranchise, modGlobal } = language;
  const filter = useOutletFilter();
  const [isPendingOnly, setPendingOnly] = useState(false);
  const list = usePagedList(GET_OUTLETS_FRANCHISOR_ACTION, {
    query: { search: '', ...(isPendingOnly && pending), ...filter.query },
  });
  const [before, counted, after] = modFranchise.lockCostOutlets;
  const waiting = String(
    list.summary.indicator_update_applied_next_month ?? (list.phase === 'ready' ? 0 : '-'),
  );
  const [notFound, missing] = modFranchise.outletNotFoundSearch;

  return (
    <>
      <ListScreen
        list={list}
        search
        hasBottomBar
        filter={filter}
        empty={isPendingOnly || filter.isOn ? modGlobal.dataNotExist : modFranchise.outletDescEmpty}
        emptySearch={`${modGlobal.dataNotExist}\n${notFound} "${list.search}" ${missing}`}
        emptyPicture={IMG_NO_OUTLET_FRANCHISOR}
        onAdd={() =>
          NavigationService.navigate('OUTLETS_FRANCHISOR_NAVIGATOR', {
            screen: 'ADD_OUTLETS_FRANCHISOR_SCREEN',
            params: { title: modFranchise.addOutlet },
          })
        }
        addLabel="modFranchise.addOutlet"
        top={
          <View style={styles.top}>
            <Notice
              kind="warning"
              text={
                <>
                  {before}
                  <Text style={TextStyles.bold}>
                    {waiting} {counted}
                  </Text>
                  {after}
                </>
              }
            >
              <CheckBox label={modFranchise.show} value={isPendingOnly} onChange={setPendingOnly} />
            </Notice>
            {filter.chips}
          </View>
        }
      >
        {(outlet) => <OutletCard outlet={outlet} onPress={() => openOutlet(outlet)} />}
      </ListScreen>
      <OutletFilterSheet {...filter.sheet} />
    </>
  );
}

const styles = StyleSheet.create({ top: { marginBottom: SPACE.m } });
