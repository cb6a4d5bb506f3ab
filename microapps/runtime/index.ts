export {
  type AnalyticsHandler,
  type AnalyticsMapping,
  AnalyticsPropsProvider,
  AnalyticsProvider,
  createDecoratedAnalyticsHandler,
  createTenantAnalyticsMapping,
  useAnalytics,
  useAnalyticsPropsContext,
  useMetrics,
} from './analytics';
export { MicroappAuthSync } from './auth/MicroappAuthSync';
export { CacheClientProvider } from './cache/CacheClientProvider';
export { classifyError, type ErrorClassification, getHttpStatus, isAnswerLost } from './cache/classifyError';
export { useErrorClassification } from './cache/useErrorClassification';
export { createRequiredContext } from './context/createRequiredContext';
export { MicroappIntegrationConfigProvider, useMicroappIntegrationConfig } from './config/MicroappIntegrationConfig';
export { useGenerateConfig } from './config/useGenerateConfig';
export type * from './context/handlers';
export { isPublicContext, type MicroAppContext, type MicroAppData } from './context/MicroAppContext';
export { PickerPermissionError } from './context/PickerPermissionError';
export {
  MicroAppContextProvider,
  useChat,
  useDocumentPicker,
  useImagePicker,
  useMicroAppContext,
  useNavigationHandler,
  usePersistentStorage,
  useSSO,
  useWalletApi,
} from './context/useMicroAppContext';
export { DeviceTypeProvider, isWebPage, useDeviceType, useIsDesktop, useIsMobile } from './device';
export { createUpload } from './files/createUpload';
export { escapeHtml, toHtmlPage } from './files/printedPage';
export { type PrintTable, printTables, toPrintedPage } from './files/printTables';
export { useDownloadFile } from './files/useDownloadFile';
export { useSaveFile } from './files/useSaveFile';
export { MicroappLoggerContextProvider, useComponentLogger } from './logging/MicroappLoggerContext';
export { createRpcBinding, useServiceClient } from './rpc/createRpcBinding';
export type { RpcCallContext } from './rpc/createRpcClient';
export type { ProcedureMocks } from './rpc/mockAnswer';
export { getInitialRouteNameFromPathname } from './screens/getInitialRouteNameFromPathname';
export { type IdTag, useAnalyticsId, useTestId } from './screens/ids';
export { useContentOverrides } from './screens/useContentOverrides';
