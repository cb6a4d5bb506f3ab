export { keychain, secureItemStore } from './keychain';
export { KeychainCancelledError } from './KeychainCancelledError';
export type * from './types';
