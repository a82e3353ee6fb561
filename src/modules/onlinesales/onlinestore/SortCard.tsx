import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import {
  DragHandle,
  EmptyOrError,
  Section,
  SortableList,
  useSave,
  useSorting,
  type Order,
} from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { CardButton, CardSave } from './CardButton';

type Props<Row> = {
  title: string;
  desc?: string;
  rows: readonly Row[];
  empty?: string;
  /** Renders a row, which should start with the drag handle. */
  children: (row: Row, handle: ReactElement) => ReactNode;
  onPress?: (row: Row) => void;
  onAdd: () => void;
  onSave: (order: Order) => Promise<{ status: boolean }>;
  /** Reads the rows again. */
  reload: () => Promise<void>;
  /** Discards an unsaved order when the user leaves the screen. */
  discardsOnLeave?: boolean;
};

/** A card with a drag-sortable list. Its button adds a row or, after a drag, saves the order. */
export function SortCard<Row extends { id: Id }>({ rows, onPress, discardsOnLeave, ...props }: Props<Row>) {
  const sorting = useSorting(rows, { discardsOnLeave });
  const [save, isSaving] = useSave(
    () => props.onSave(sorting.order),
    // Until the new order has been read, the button would offer it again.
    props.reload,
  );
  return (
    <Section
      title={props.title}
      action={
        sorting.hasChanged ? (
          <CardSave disabled={isSaving} onPress={save} />
        ) : (
          <CardButton onPress={props.onAdd} />
        )
      }
    >
      {props.desc && <Text style={[TextStyles.regularSmallGreyDark, styles.desc]}>{props.desc}</Text>}
      <SortableList
        {...sorting.list}
        nested
        manuallyActivate={isSaving}
        onPressItem={onPress && (({ item }) => onPress(item))}
        renderItem={({ item }) => props.children(item, <DragHandle />)}
        ListEmptyComponent={props.empty ? <EmptyOrError text={props.empty} /> : undefined}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  desc: { marginBottom: SPACE.m },
});
