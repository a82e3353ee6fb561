import { toDate, toTime } from './dates';
import { Random } from './random';
import { Refusal, type Id, type Row, type Upload } from './types';

/** The context passed to a seed function. `random` is seeded, so the data is reproducible. */
export type Seeding = {
  store: Row;
  random: Random;
  now: Date;
  rows: (table: string) => Row[];
  db: Database;
};

export type DomainSeed = {
  /** Tables shared by all stores. */
  shared?: Record<string, (seeding: Seeding) => Row[]>;
  /** Per-store tables. */
  store?: Record<string, (seeding: Seeding) => Row[]>;
  /** Fields merged into each store's single settings record. */
  settings?: (seeding: Seeding) => Row;
};

const SHARED: Row = { id: 0, store_id: 0, url_id: '' };
/** Each store has its own id range, so ids never collide across stores. */
const RANGE = 100_000;
const FIRST_STORE = 101;
const rangeOf = (store: Row) => Math.max(0, store.id - FIRST_STORE) * RANGE;

/** In-memory database. Tables are seeded lazily on first read, which keeps start-up fast. */
export class Database {
  readonly files = new Map<string, Upload>();
  readonly codes: Row[] = [];
  private readonly tables = new Map<string, Row[]>();
  private readonly records = new Map<Id, Row>();
  private readonly newStores = new Set<Id>();
  private readonly highest = new Map<Row[], number>();

  constructor(
    private readonly seeds: DomainSeed[],
    readonly clock: () => Date,
    /** The seeded tables that a newly created store gets too. */
    private readonly starterTables: string[] = [],
    /** The id before the first, for tables whose ids would else be those of other records. */
    private readonly idsAfter: Record<string, number> = {},
  ) {}

  rows(table: string, store: Row = SHARED): Row[] {
    const shared = this.seeds.find((domain) => domain.shared?.[table]);
    const owner = shared ? SHARED : store;
    const key = `${table}:${owner.id}`;
    const known = this.tables.get(key);
    if (known) return known;
    const fill =
      shared?.shared?.[table] ?? this.seeds.find((domain) => domain.store?.[table])?.store?.[table];
    const rows: Row[] = [];
    this.tables.set(key, rows);
    this.highest.set(rows, rangeOf(owner) + (this.idsAfter[table] ?? 0));
    if (this.newStores.has(owner.id) && !this.starterTables.includes(table)) return rows;
    for (const row of fill?.(this.seeding(table, owner)) ?? []) this.add(rows, row, owner);
    return rows;
  }

  /** Keeps the sample data out of a store that a user has just created. */
  startEmpty(store: Row) {
    this.newStores.add(store.id);
  }

  settings(store: Row): Row {
    let record = this.records.get(store.id);
    if (!record) {
      record = { id: store.id, store_id: store.id };
      this.records.set(store.id, record);
      for (const domain of this.seeds)
        Object.assign(record, domain.settings?.(this.seeding('settings', store)));
    }
    return record;
  }

  /** Appends a row, assigning the next id if it has none. */
  add(rows: Row[], row: Row, store: Row = SHARED): Row {
    const before = this.highest.get(rows) ?? rangeOf(store);
    row.id ??= before + 1;
    if (typeof row.id === 'number') this.highest.set(rows, Math.max(before, row.id));
    rows.push(row);
    return row;
  }

  insert(table: string, row: Row, store: Row = SHARED): Row {
    return this.add(this.rows(table, store), row, store);
  }

  find(table: string, id: Id, store: Row = SHARED): Row | undefined {
    return this.rows(table, store).find((row) => String(row.id) === String(id));
  }

  get(table: string, id: Id, store: Row = SHARED): Row {
    const row = this.find(table, id, store);
    if (!row) throw new Refusal(404, 'Data tidak ditemukan');
    return row;
  }

  today = () => toDate(this.clock());
  now = () => toTime(this.clock());

  private seeding(table: string, store: Row): Seeding {
    return {
      store,
      random: new Random(`${table}:${store.id}`),
      now: this.clock(),
      rows: (name) => this.rows(name, store),
      db: this,
    };
  }
}
