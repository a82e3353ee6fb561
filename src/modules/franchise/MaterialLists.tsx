/*
 * Provides two paged list screens for materials, one per record type. The caller supplies `read`
 * and `onOpen`; `usePagedList` turns `read` into a list, and `ListScreen` draws it with a card per
 * record.
 */
import type { ComponentProps } from 'react';
import type { MarketingMaterialRecord, TrainingMaterialRecord } from '@/actions/ServiceFacade';
import { ListScreen, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { MarketingCard, TrainingCard } from './MaterialCard';

type Props<Item> = Pick<ComponentProps<typeof ListScreen>, 'top' | 'menu' | 'onAdd' | 'addLabel'> & {
  read: Parameters<typeof usePagedList<Item>>[0];
  onOpen: (item: Item) => void;
};

/**
 * The order is part of the query, because pages sorted after loading would not add up to one
 * sorted list.
 */
const newestFirst = { sort_column: 'created_time', sort_type: 'desc' };

/**
 * `frame` is spread first, so the props set after it win over any of the same name.
 */
export function MarketingList({ read, onOpen, ...frame }: Props<MarketingMaterialRecord>) {
  const list = usePagedList(read, { query: { ...newestFirst, search: '' }, reloadOnFocus: true });
  return (
    <ListScreen
      {...frame}
      list={list}
      empty={language.materialMarketingNotFound}
      count="materialMarketing"
      search
      hasBottomBar
      searchesOnSubmit={false}
    >
      {(item) => <MarketingCard item={item} onPress={() => onOpen(item)} />}
    </ListScreen>
  );
}

export function TrainingList({ read, onOpen, ...frame }: Props<TrainingMaterialRecord>) {
  const list = usePagedList(read, { query: newestFirst, reloadOnFocus: true });
  return (
    <ListScreen {...frame} list={list} empty={language.materialTrainingNotFound} count="materialTraining">
      {(item) => <TrainingCard item={item} onPress={() => onOpen(item)} />}
    </ListScreen>
  );
}
