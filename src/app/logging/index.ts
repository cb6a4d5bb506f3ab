export { bundleLoadStart, installConsoleCapture } from './consoleCapture';
export { createLogger } from './createLogger';
export { maskError, toLogText } from './format';
export { LogServiceCommercial, LogServiceTolva } from './logServices';
export { deleteLogs, getPersistedLogs, ignoreLogs } from './memoryLog';
export { RemoteLogQueue, syncLogRequestToSecureStorage } from './RemoteLogQueue';
export { forgetMemberInCrashReports } from './transports/CrashlyticsTransport';
export type { LogService } from './types';
