export type { ColdStateConfig } from './ColdStateContext';
export { ColdStateSDK } from './ColdStateSDK';
