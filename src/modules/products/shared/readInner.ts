import { readAll, type ListResult } from '@/services/factories';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

/** Like `readRow`, for a record that is listed inside others, as an ingredient is in its group. */
export async function readInner<Outer, Inner extends { id: Id }>(
  list: Promise<ListResult<Outer>>,
  innerOf: (outer: Outer) => readonly Inner[] | null | undefined,
  id: Id,
): Promise<{ status: true; data: Inner } | { status: false }> {
  const { status, data } = await readAll(list);
  const found = data.flatMap((outer) => innerOf(outer) ?? []).find((inner) => sameId(inner.id, id));
  return status && found ? { status, data: found } : { status: false };
}
