/*
 * Finds the declaration for a request and runs it. The constructor fills two maps, one of special
 * handlers keyed by method and path, the other of declared base paths. A request tries the special
 * routes first, with its real method and then with the `_method` override, and after that the base
 * paths, where `run` works out the operation from the remaining segments. If nothing matches,
 * respond returns undefined and leaves the answer to its caller.
 */
import { refuse } from './responses';
import type { Declaration, Operation } from './declare';
import { runSettings } from './settings';
import { runTable } from './tables';
import type { Call, Handler, ServiceResponse } from './types';
import { byMethod, verbOf } from './verbs';

type Base = Exclude<Declaration, { kind: 'special' }>;

/**
 * The operations that a GET may run on a table or alias; `run` answers a GET for any other with a
 * 405.
 */
const reads = (operation: Operation) => /^(list|one|document)$/.test(operation);
const unchanged = (call: Call) => refuse(405, `${call.method} changes nothing: ${call.path}`);

/** Routes a request to the declaration that matches its path. */
export class Routes {
  private readonly bases = new Map<string, Base>();
  private readonly specials = new Map<string, Handler>();

  constructor(declarations: Declaration[]) {
    for (const declaration of declarations) {
      if (declaration.kind !== 'special') {
        this.claim(this.bases, declaration.path, declaration);
        continue;
      }
      this.claim(this.specials, declaration.route, declaration.handler);
    }
  }

  respond(call: Call): ServiceResponse | undefined {
    const posted = this.special(call.method, call);
    if (posted) return posted;
    // A POST can override its method with `_method`.
    const meant = String(call.body._method ?? '').toUpperCase();
    return (meant && this.special(meant, call)) || this.fromBase(call);
  }

  /** Matches a `special` route, whose last one or two segments may be `{id}`. */
  private special(method: string, call: Call): ServiceResponse | undefined {
    const segments = call.path.split('/');
    // Literal segments win over `{id}`. For GET "/order/12/34" the keys tried are "GET
    // /order/12/34", "GET /order/12/{id}" and "GET /order/{id}/{id}".
    for (let ids = 0; ids <= 2 && ids < segments.length; ids++) {
      const kept = segments.slice(0, segments.length - ids);
      const rest = segments.slice(segments.length - ids);
      const handler = this.specials.get([`${method} ${kept.join('/')}`, ...rest.map(() => '{id}')].join('/'));
      if (handler) return handler({ ...call, id: rest[0] ?? call.id, rest });
    }
    return undefined;
  }

  /** The longest declared path wins, so "store" in "/bukalapak/store" is not taken for the create verb. */
  private fromBase(call: Call): ServiceResponse | undefined {
    const segments = call.path.split('/').slice(1);
    for (let length = segments.length; length > 0; length--) {
      const base = this.bases.get(`/${segments.slice(0, length).join('/')}`);
      if (base) return this.run(base, segments.slice(length), call);
    }
    return undefined;
  }

  private run(base: Base, rest: string[], call: Call): ServiceResponse | undefined {
    if (base.kind === 'settings') return runSettings(rest[0] ?? '', base.part, base.rules, call);
    if (base.kind === 'alias') {
      // The target is looked up per request, so an alias may be declared before its table.
      const target = this.bases.get(base.target);
      if (target?.kind !== 'table')
        throw new Error(`${base.path} is an alias of ${base.target}, which is not a table`);
      if (call.method === 'GET' && !reads(base.operation)) return unchanged(call);
      return runTable(base.operation, target.table, target.rules, { ...call, id: rest[0] ?? call.id });
    }
    const verb = verbOf(rest[0] ?? '');
    // A verb, if there is one, stands before the id, which moves the id to the second segment.
    const id = rest[verb ? 1 : 0];
    // Segments beyond the verb and id are accepted only for tables with an `under` rule; otherwise
    // the path counts as unmatched.
    if (rest.length > (verb ? 2 : 1) && !base.rules.under) return undefined;
    // A `_method` of DELETE overrides any path verb except remove, and byMethod then chooses the
    // operation.
    const removes = String(call.body._method ?? '').toUpperCase() === 'DELETE';
    const operation =
      verb && !(removes && verb !== 'remove') ? verb : byMethod(call.method, !!id, call.body._method);
    if (!reads(operation) && (call.method === 'GET' || !base.rules.writes)) return unchanged(call);
    return runTable(operation, base.table, base.rules, { ...call, id: id ?? call.id, rest });
  }

  private claim<T>(map: Map<string, T>, path: string, value: T) {
    // A duplicate path fails during construction, since a plain `set` would silently replace the
    // earlier declaration.
    if (map.has(path)) throw new Error(`${path} is declared twice`);
    map.set(path, value);
  }
}
