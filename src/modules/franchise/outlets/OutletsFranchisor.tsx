import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_OUTLETS_FRANCHISOR_ACTION } from '@/actions/ServiceFacade';
import {
  CheckBox,
  Chips,
  ListScreen,
  Notice,
  useFilter,
  usePagedList,
  type FilterValue,
} from '@/components/SharedComponents';
import { IMG_NO_OUTLET_FRANCHISOR } from '@/assets/empty';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE, TextStyles } from '@/theme';
import { outletQuery, type OutletChoices } from './filter';
import { OutletCard } from './OutletCard';
import { OutletFilterSheet } from './OutletFilterSheet';
import { openOutlet } from '../openOutlet';

type Applied = FilterValue & OutletChoices;

/** Nothing chosen is no filter. */
const orNone = (value?: Applied | null) => (value && Object.values(value).some(Boolean) ? value : null);

/** The franchisor's outlets. */
export function OutletsFranchisor() {
  const { modFranchise, modGlobal } = language;
  const filter = useFilter<OutletChoices>();
  const [choices, setChoices] = useState<OutletChoices>({});
  const [isPendingOnly, setPendingOnly] = useState(false);
  const list = usePagedList(GET_OUTLETS_FRANCHISOR_ACTION, {
    query: outletQuery(isPendingOnly, filter.value ?? {}),
  });
  const [before, counted, after] = modFranchise.lockCostOutlets;
  const waiting = Number(list.summary.indicator_update_applied_next_month ?? 0);
  const { city, category, place } = filter.value ?? {};
  const isNarrowed = isPendingOnly || filter.isOn;
  const [notFound, missing] = modFranchise.outletNotFoundSearch;

  function remove(name: keyof OutletChoices) {
    const rest = { ...choices, [name]: undefined };
    setChoices(rest);
    filter.set(orNone({ ...filter.value, [name]: undefined }));
  }

  return (
    <>
      <ListScreen
        list={list}
        search
        isLow
        filter={filter}
        empty={isNarrowed ? modGlobal.dataNotExist : modFranchise.outletDescEmpty}
        emptySearch={`${modGlobal.dataNotExist}\n${notFound} "${list.search}" ${missing}`}
        emptyPicture={IMG_NO_OUTLET_FRANCHISOR}
        onAdd={() =>
          NavigationService.navigate('OUTLETS_FRANCHISOR_NAVIGATOR', {
            screen: 'ADD_OUTLETS_FRANCHISOR_SCREEN',
            params: { title: modFranchise.addOutlet, reload: list.reload },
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
            <Chips
              chosen={(['city', 'category', 'place'] as const).flatMap((name) => {
                const choice = { city, category, place }[name];
                return choice ? [{ ...choice, name }] : [];
              })}
              onRemove={({ name }) => remove(name)}
            />
          </View>
        }
      >
        {(outlet) => <OutletCard outlet={outlet} onPress={() => openOutlet(outlet, list.reload)} />}
      </ListScreen>
      <OutletFilterSheet
        isVisible={filter.sheet.isVisible}
        onClose={(applied, value) => filter.sheet.onClose(applied, orNone(value))}
        choices={choices}
        setChoices={setChoices}
      />
    </>
  );
}

const styles = StyleSheet.create({ top: { marginBottom: SPACE.m } });
