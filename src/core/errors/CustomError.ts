import { getErrorMessage } from './inspect';

/** The root of every error that the app raises itself. Screens tell failures apart by their class. */
export class CustomError extends Error {
  constructor(message: string, options?: ErrorOptions) {
    super(message, options);
    // Transpiled subclasses of Error lose their prototype, and `instanceof` with it.
    Object.setPrototypeOf(this, new.target.prototype);
    Object.defineProperty(this, 'name', { value: new.target.name, configurable: true, writable: true });
  }
}

/** Base of the errors that read "<label>: <message of the cause>". */
export class WrappingError extends CustomError {
  constructor(label: string, cause: unknown) {
    super(`${label}: ${getErrorMessage(cause) ?? 'unknown'}`, { cause });
  }
}
