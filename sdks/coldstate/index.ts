export type { ColdStateSDKConfig } from './ColdStateContext';
export { ColdStateSDK } from './ColdStateSDK';
