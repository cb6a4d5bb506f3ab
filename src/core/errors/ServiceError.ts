import { CustomError, WrappingError } from './CustomError';

export enum ServiceErrorType {
  CONNECTION = 'CONNECTION',
  MINIMUM_APP_VERSION = 'MINIMUM_APP_VERSION',
  UNKNOWN = 'UNKNOWN',
}

// Symbols, so that no field of a back-end error body can collide with them and the logger never lists them.
const TYPE = Symbol('type');
const BODY_STRING = Symbol('bodyString');
const DATA = Symbol('data');

export interface ServiceErrorDescription {
  [TYPE]?: ServiceErrorType;
  [BODY_STRING]?: string;
  [DATA]?: Record<string, unknown>;
  status?: number;
  url?: string;
  [field: string]: unknown;
}

/** A failed back-end call. The top-level fields of its JSON body, such as `code`, are fields of the error. */
export class ServiceError extends CustomError {
  static readonly TYPE: typeof TYPE = TYPE;
  static readonly BODY_STRING: typeof BODY_STRING = BODY_STRING;
  static readonly DATA: typeof DATA = DATA;

  readonly [field: string]: unknown;
  readonly status?: number;
  readonly url?: string;

  readonly #description: ServiceErrorDescription;

  constructor(description: ServiceErrorDescription, options?: ErrorOptions) {
    const message = typeof description.message === 'string' ? description.message : 'unknown service error';
    super(message, options);
    this.#description = description;
    for (const [field, value] of Object.entries({ ...description, message })) {
      // Defined, not assigned: a body field named "__proto__" must stay a plain field.
      Object.defineProperty(this, field, { value, enumerable: true, configurable: true, writable: true });
    }
  }

  get [TYPE](): ServiceErrorType {
    return this.#description[TYPE] ?? ServiceErrorType.UNKNOWN;
  }

  get [BODY_STRING](): string | undefined {
    return this.#description[BODY_STRING];
  }

  get [DATA](): Record<string, unknown> | undefined {
    return this.#description[DATA];
  }
}

/** No answer came, so the failure tells nothing about what was asked. */
export function isConnectionError(error: unknown): boolean {
  if (error instanceof WrappingError) return isConnectionError(error.cause);
  return error instanceof ServiceError && error[TYPE] === ServiceErrorType.CONNECTION;
}

/** Such a failure, if an answer did come, but broke off or was no text. */
export const isUnreadable = (error: unknown): boolean =>
  error instanceof ServiceError && error.cause instanceof SyntaxError;
