import { readList, readOne } from '@/services/makers';
import type { Id } from '@/state/records';

/** What a packet of products is made of; where the customer may choose, the other choices lie under it. */
export type PacketItem = {
  id: Id;
  product_group_name?: string | null;
  product_name: string;
  uom_name?: string | null;
  children?: { data: PacketItem[] };
  [more: string]: unknown;
};

export type PacketRecord = {
  id: Id;
  name: string;
  photo_md?: string | null;
  fsell_price?: string;
  items?: { data: PacketItem[] };
  [more: string]: unknown;
};

export const GET_PACKET_PRODUCTS_ACTION = readList<PacketRecord>('PRODUCT_COMBO');
export const GET_PACKET_PRODUCTS_DETAIL_ACTION = readOne<PacketRecord>('PRODUCT_COMBO');
