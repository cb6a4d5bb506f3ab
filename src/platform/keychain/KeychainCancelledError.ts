/**
 * Lets callers tell a closed biometric prompt from a failure, by class or by `code`.
 */
export class KeychainCancelledError extends Error {
  readonly code = 'USER_CANCELED';

  constructor() {
    super('The biometric prompt was cancelled');
    this.name = 'KeychainCancelledError';
  }
}
