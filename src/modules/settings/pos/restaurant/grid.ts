import type { RestoLayout, RestoTable } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

export type Cell = { row: number; col: number };
export type GridSize = { rows: number; cols: number };

export const NOWHERE: Cell = { row: -1, col: -1 };
export const MAX_GRID_SIZE = 15;

/** A layout that was never arranged gets a default size. */
export const sizeOf = ({ rows, cols }: Partial<RestoLayout>): GridSize => ({
  rows: Number(rows) || 8,
  cols: Number(cols) || 4,
});

const isAt = (table: Cell, cell: Cell) => Number(table.row) === cell.row && Number(table.col) === cell.col;

/** If two tables have the same cell, the later one wins. */
export const tableAt = (tables: readonly RestoTable[], cell: Cell) =>
  tables.findLast((table) => isAt(table, cell));

/** Unplaces tables that are outside the grid. */
export const fit = (tables: readonly RestoTable[], { rows, cols }: GridSize) =>
  tables.map((table) => {
    const isInside = table.row >= 0 && table.row < rows && table.col >= 0 && table.col < cols;
    return isInside ? table : { ...table, ...NOWHERE };
  });

/** A table that was on the target cell is unplaced. */
export const move = (tables: readonly RestoTable[], id: Id, cell: Cell) =>
  tables.map((table) => {
    if (sameId(table.id, id)) return { ...table, ...cell };
    return isAt(table, cell) ? { ...table, ...NOWHERE } : table;
  });

/** The tables whose cell has changed, with their new cells. */
export const moved = (before: readonly RestoTable[], after: readonly RestoTable[]) =>
  after
    .map(({ id, row, col }) => ({ id, row: Number(row), col: Number(col) }))
    .filter((table, index) => !isAt(before[index]!, table));
