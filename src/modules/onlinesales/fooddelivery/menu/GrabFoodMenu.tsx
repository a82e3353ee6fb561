import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { RefreshControl, Text } from 'react-native';
import type { GrabFoodCategoryRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';
import {
  Notice,
  useNow,
  useShieldWhenMoved,
  useSingleFlight,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { newDate, sameId } from '@/utils';
import { NoItems } from '../shared/ItemFacts';
import { useListing } from '../shared/listing';
import { CategoryHead, ItemRow } from './MenuRows';
import { lackingSections, momentOf, offeredSection } from './section';
import { SectionBar } from './SectionBar';

type MenuRow = {
  key: string;
  category: GrabFoodCategoryRecord;
  item?: GrabFoodItemRecord;
  isEmpty?: boolean;
};

/** Flattens a category into a header row and its item rows. */
const rowsOf = (category: GrabFoodCategoryRecord): MenuRow[] => [
  { key: `c${category.id}`, category },
  ...(category.menus.length
    ? category.menus.map((item) => ({ key: `i${item.id}`, category, item }))
    : [{ key: `n${category.id}`, category, isEmpty: true }]),
];

export function GrabFoodMenu() {
  const { store, reload } = useListing();
  const { sideMargin } = useScreen();
  const now = momentOf(newDate(useNow()));
  const [chosen, setChosen] = useState<Id>();
  const [refresh, isRefreshing] = useSingleFlight(reload);
  const sections = store.group_menu ?? [];
  const offered = offeredSection(sections, now)!;
  const section = sections.find(({ id }) => sameId(id, chosen)) ?? offered;
  useShieldWhenMoved(offered.id);

  return (
    <FlashList
      data={section.categories.flatMap(rowsOf)}
      keyExtractor={({ key }) => key}
      getItemType={({ item, isEmpty }) => (item ? 'item' : isEmpty ? 'none' : 'head')}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      contentContainerStyle={{ padding: SPACE.l, paddingHorizontal: SPACE.l + sideMargin }}
      ListHeaderComponent={
        <>
          <AddOnWarning names={lackingSections(sections).map(({ name }) => name)} />
          <SectionBar section={section} sections={sections} now={now} onChoose={setChosen} />
        </>
      }
      renderItem={({ item: { category, item, isEmpty } }) => {
        if (isEmpty) return <NoItems text={language.modMarketplace.noItemAvail} />;
        return item ? <ItemRow item={item} category={category} /> : <CategoryHead category={category} />;
      }}
    />
  );
}

/** Lists the sections that have items with missing add-ons. */
function AddOnWarning({ names }: { names: string[] }) {
  if (names.length === 0) return null;
  const { addOnFor, andOtherSect, stillMiss } = language.modMarketplace;
  return (
    <Notice
      kind="warning"
      text={
        <>
          {`${addOnFor} `}
          <Text style={TextStyles.bold}>
            {names.length > 2 ? `${names[0]} ${andOtherSect}` : names.join(' & ')}
          </Text>
          {` ${stillMiss}`}
        </>
      }
    />
  );
}
