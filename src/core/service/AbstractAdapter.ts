/**
 * Base of the mappings between wire and app records. A leaf defines `transformRequest`, `transformResponse` or both,
 * with its own types. One that names no context type is built without a context.
 */
export abstract class AbstractAdapter<TContext = void> {
  constructor(protected readonly context: TContext) {}
}
