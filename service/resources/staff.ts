/*
 * Reads and changes the tree of rights of one role, or puts it back to the defaults. The role is
 * the one asked for in the query, otherwise that of the user's membership in the current store.
 */
import { ok } from '../engine/answers';
import { special } from '../engine/declare';
import type { Call, Row } from '../engine/types';
import { defaultRights } from '../seed/rights';

const roleOf = (call: Call): Row => {
  const asked = call.query.role_id;
  const own = call.db.rows('membership').find((row) => row.user_id === call.user.id && row.store_id === call.store.id);
  return call.db.get('rights', asked ?? own?.role_id, call.store);
};

function changeRights(call: Call) {
  const role = roleOf(call);
  const walk = (nodes: Row[]) => {
    for (const node of nodes) {
      const change = call.list.find((entry) => entry.id_key === node.id_key && entry.key === node.key);
      const granted = change && String(change.access).split(',');
      // A node that was not sent keeps its accesses, and locked ones stay as they are. If
      // 'view,edit' is sent, those two become 1 and the node's other unlocked ones 0.
      if (granted) for (const access of node.accesses) if (!access.lock) access.can_access = granted.includes(access.name) ? 1 : 0;
      walk(node.child);
    }
  };
  walk(role.tree);
  return ok(role.tree);
}

export const staff = [
  special('GET /permission/v2', (call) => ok(roleOf(call).tree)),
  special('POST /permission/v2/update', changeRights),
  special('POST /permission/v2/settodefault', (call) => {
    const role = roleOf(call);
    role.tree = defaultRights(String(role.id));
    return ok(role.tree);
  }),
];
