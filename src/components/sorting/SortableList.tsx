import type { ComponentProps } from 'react';
import { lazily } from '../views/lazily';
import { SkletonView } from '../views/SkletonView';
import type { SortableProps, SortableScroll as Scroll } from './SortableRows';

const load = () => import('./SortableRows');
const Rows = lazily(
  async () => (await load()).SortableRows<never>,
  (props) => <SkletonView style={{ borderRadius: 10, height: props.horizontal }} />,
);
const Page = lazily(async () => (await load()).SortableScroll);

/** Rows that the user puts in order: a long press lifts one. */
export const SortableList = <Row,>(props: SortableProps<Row>) => (
  <Rows {...(props as SortableProps<never>)} />
);

/** The page around several `nested` lists. */
export const SortableScroll = (props: ComponentProps<typeof Scroll>) => <Page {...props} />;
