export { DeviceTypeProvider, useDeviceType, useIsDesktop, useIsMobile } from './DeviceTypeContext';
export { isWebPage } from './webPage';
