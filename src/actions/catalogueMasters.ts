import { readList } from '@/services/makers';
import type { Branching, Named } from './products';

export const GET_BRANDS_ACTION = readList<Named>('BRANDS');
export const GET_CONDITIONS_ACTION = readList<Named>('CONDITIONS');
export const GET_COLLECTIONS_ACTION = readList<Branching>('COLLECTIONS');
export const GET_SPECIFICATIONS_ACTION = readList<Branching>('SPECIFICATIONS');
