import type { ComponentProps } from 'react';
import type { ListQuery } from '@/actions/ServiceFacade';
import { FilterSheet } from '@/components/SharedComponents';
import { language } from '@/languages';

const queries: Record<string, ListQuery> = {
  marked: { markup: '1' },
  plain: { markup: '2' },
  active: { status: '1' },
  inactive: { status: '2' },
};

export const filterQuery = (chosen = '') => queries[chosen] ?? {};

export const ModalFilterProduct = (
  props: Pick<ComponentProps<typeof FilterSheet>, 'isVisible' | 'onClose'>,
) => (
  <FilterSheet
    {...props}
    statusTitle={language.filter}
    statuses={[
      { value: '', name: language.all },
      { value: 'marked', name: language.markup },
      { value: 'plain', name: language.without_markup },
      { value: 'active', name: language.modGlobal.active },
      { value: 'inactive', name: language.non_active },
    ]}
  />
);
