import { ok } from './responses';
import type { SettingsRules } from './declare';
import type { Call, Row, ServiceResponse } from './types';
import { storeUpload } from './uploads';

/** Either a list of top-level settings fields, or the key of a nested settings object. */
export type Part = string[] | string;

const recordOf = ({ settings }: Call, part: Part): Row =>
  typeof part === 'string' ? (settings[part] ??= {}) : settings;

function read(call: Call, part: Part, rules: SettingsRules): Row {
  const record = recordOf(call, part);
  const names = typeof part === 'string' ? Object.keys(record) : part;
  const shown: Row = { id: call.store.id };
  for (const name of names) shown[name] = record[name] ?? null;
  return rules.show ? rules.show(shown, call) : shown;
}

/** GET returns the settings part; any other method merges the sent fields into it first. */
export function runSettings(verb: string, part: Part, rules: SettingsRules, call: Call): ServiceResponse {
  if (call.method === 'GET') return ok(read(call, part, rules));
  const { _method, id: _id, ...sent } = call.body;
  const changed: Row = {};
  if (verb.startsWith('upload')) {
    const field = rules.pictures?.[verb];
    if (!field) return ok([storeUpload(call)]);
    changed[field] = storeUpload(call).url;
  } else {
    for (const name of typeof part === 'string' ? Object.keys(sent) : part)
      if (sent[name] !== undefined) changed[name] = sent[name];
  }
  Object.assign(recordOf(call, part), changed);
  rules.saved?.(changed, call);
  return ok(read(call, part, rules));
}
