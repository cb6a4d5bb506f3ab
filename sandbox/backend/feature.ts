import type { procedures } from '@models/lib/procedures';
import type { Hono } from 'hono';
import type { z } from 'zod';

import type { Business } from '@core/models';

import type { Account, Person } from '../members';
import type { Call } from './Call';

/** Gives a JSON value, a whole `Response`, or nothing for a 204. Throws `HttpError` to refuse. */
type Handler = (call: Call) => unknown;

type Procedures = typeof procedures;

/** A micro app's procedures by their path. Each gets its checked input. */
export type ProcedureHandlers = {
  [Path in keyof Procedures]?: (
    call: Call,
    input: z.output<Procedures[Path]['input']>,
  ) => z.input<Procedures[Path]['output']> | Promise<z.input<Procedures[Path]['output']>>;
};

export interface SandboxFeature {
  /** By config key. An operation without a handler answers from the feature's mocks. */
  operations?: Record<string, Handler>;
  /** By the document's operation name, or by its first field when it has none. */
  graphql?: Record<string, Handler>;
  procedures?: ProcedureHandlers;
  /** Keys that need no session although the endpoint table does not mark them cold. */
  publicOperations?: string[];
  /** The feature flags that this feature gives at login, and anew to the person whom a family switch shows. */
  flags?: (account: Account, person: Person) => string[];
  /** The flags that are on for everyone on a line, also before login. */
  publicFlags?: (business: Business) => string[];
  /** The member's flags of a set that the app loads on demand. */
  lazyFlags?: (featureSet: string, account: Account) => string[];
  /** Pages, files and outside services: anything that is not in the endpoint table. */
  routes?: (app: Hono) => void;
}
