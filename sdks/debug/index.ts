export type { DebugSDKConfig } from './DebugContext';
export { DebugSDK } from './DebugSDK';
