import type { UnknownAction } from 'redux';

type SetterAction = UnknownAction & { payload: unknown };
type Rule<State> = (state: State, payload: never) => State;
type PayloadOf<Made> = Made extends (state: never, payload: infer Payload) => unknown ? Payload : never;

type Setters<State, Fields extends Record<string, keyof State>, Rules> = {
  [Name in keyof Fields]: (payload?: State[Fields[Name]] | null) => SetterAction;
} & { [Name in keyof Rules]: (payload: PayloadOf<Rules[Name]>) => SetterAction };

/**
 * A Redux slice with a setter for each field. A setter replaces its field and ignores a falsy value; any
 * other update needs a reducer in `rules`.
 */
export function makeSlice<
  State extends object,
  const Fields extends Record<string, keyof State>,
  Rules extends Record<string, Rule<State>>,
>(name: string, initial: State, fields: Fields, rules: Rules = {} as Rules) {
  const setters = {} as Record<string, (payload?: unknown) => SetterAction>;
  for (const setter of [...Object.keys(fields), ...Object.keys(rules)]) {
    setters[setter] = (payload) => ({ type: `${name}/${setter}`, payload });
  }

  function reducer(state: State = initial, action: UnknownAction): State {
    const [slice, setter = ''] = action.type.split('/');
    if (slice !== name) return state;
    const { payload } = action as SetterAction;
    const rule = rules[setter];
    if (rule) return rule(state, payload as never);
    const field = fields[setter];
    return field && payload ? { ...state, [field]: payload } : state;
  }

  return { initial, reducer, setters: setters as unknown as Setters<State, Fields, Rules> };
}
