import { lazy, Suspense, type ComponentProps } from 'react';
import { SkletonView } from '../views/SkletonView';
import type { SortableProps, SortableScroll as Scroll } from './SortableRows';

const load = () => import('./SortableRows');
const Rows = lazy(async () => ({ default: (await load()).SortableRows<never> }));
const Page = lazy(async () => ({ default: (await load()).SortableScroll }));

/** Rows that the user puts in order: a long press lifts one. */
export const SortableList = <Row,>(props: SortableProps<Row>) => (
  <Suspense fallback={<SkletonView style={{ borderRadius: 10, height: props.horizontal }} />}>
    <Rows {...(props as SortableProps<never>)} />
  </Suspense>
);

/** The page around several `nested` lists. */
export const SortableScroll = (props: ComponentProps<typeof Scroll>) => (
  <Suspense>
    <Page {...props} />
  </Suspense>
);
