/*
 * Answers reads and writes of one group of fields in the record that holds all settings of the
 * selected store, and leaves uploads to keepFile.
 */
import { ok } from './answers';
import type { SettingsRules } from './declare';
import type { Call, Row, ServiceAnswer } from './types';
import { keepFile } from './uploads';

const slice = (call: Call, fields: string[], rules: SettingsRules): Row => {
  const record = call.settings;
  const part: Row = { id: record.id };
  for (const field of fields) part[field] = record[field] ?? null;
  return rules.show ? rules.show(part, call) : part;
};

/** Reads answer the slice; any write lays the fields that came over it and answers the slice again. */
export function runSettings(verb: string, fields: string[], rules: SettingsRules, call: Call): ServiceAnswer {
  if (call.method === 'GET') return ok(slice(call, fields, rules));
  const changed: Row = {};
  if (verb.startsWith('upload')) {
    const field = rules.pictures?.[verb];
    // An upload verb without a field in `pictures` answers the kept file alone; the record stays
    // as it is and `saved` does not run.
    if (!field) return ok([keepFile(call)]);
    changed[field] = keepFile(call).url;
  } else {
    // Undefined means not sent, whereas a null is stored.
    for (const field of fields) if (call.body[field] !== undefined) changed[field] = call.body[field];
  }
  Object.assign(call.settings, changed);
  rules.saved?.(changed, call);
  return ok(slice(call, fields, rules));
}
