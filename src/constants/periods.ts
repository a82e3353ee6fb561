export const FILTER_DATE_RANGE = [
  { menu: 'today', index: 0 },
  { menu: 'yesterday', index: 1 },
  { menu: 'last7Days', index: 2 },
  { menu: 'last30Days', index: 3 },
  { menu: 'thisMonth', index: 4 },
  { menu: 'lastMonth', index: 5 },
] as const;

export const FILTER_DATE_FOR_MONTH = [
  { id: 1, title: 'day', type: 'H' },
  { id: 2, title: 'week', type: 'D' },
  { id: 3, title: 'month', type: 'D' },
] as const;
