export {
  coldServiceConfig,
  commercialServiceConfig,
  isCommercialEnvironment,
  tolvaServiceConfig,
} from './config/environments';
export { ColdServiceConfig, CommercialServiceConfig, TolvaServiceConfig } from './config/ServiceConfig';
export { endpointTable } from './endpointTable';
export { firebaseCertsToPinningOptions, setRemoteCerts, setUpPinning } from './pinning';
export { CommercialServiceProvider } from './provider/CommercialServiceProvider';
export { TavrinServiceProvider } from './provider/TavrinServiceProvider';
export { TolvaServiceProvider } from './provider/TolvaServiceProvider';
export { CommercialSessionHandler } from './session/CommercialSessionHandler';
export type * from './session/SessionHandler';
export { TolvaSessionHandler } from './session/TolvaSessionHandler';
export { sessionKeepAliveService } from './sessionKeepAliveService';
export type * from './TransportHost';
export { AbstractURLProvider } from './urls/AbstractURLProvider';
export { CommercialURLProvider } from './urls/CommercialURLProvider';
export { TolvaURLProvider } from './urls/TolvaURLProvider';
