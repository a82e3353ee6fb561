import type { ComponentProps } from 'react';
import { lazyComponent } from '../layout/lazyComponent';
import { SkletonView } from '../feedback/SkletonView';
import type { SortableProps, SortableScroll as Scroll } from './SortableRows';

const load = () => import('./SortableRows');
const Rows = lazyComponent(
  async () => (await load()).SortableRows<never>,
  (props) => <SkletonView style={{ borderRadius: 10, height: props.horizontal }} />,
);
const Page = lazyComponent(async () => (await load()).SortableScroll);

/** A lazily loaded list with drag to reorder; a long press starts the drag. */
export const SortableList = <Row,>(props: SortableProps<Row>) => (
  <Rows {...(props as SortableProps<never>)} />
);

/** The scroll view around several `nested` lists. */
export const SortableScroll = (props: ComponentProps<typeof Scroll>) => <Page {...props} />;
