export { createMicroApp, type MicroAppProps } from './createMicroApp';
export { createMicroAppStack } from './createMicroAppStack';
export { createUseMicroappContextHook, type StyleFactoryInput } from './createUseMicroappContextHook';
export { Maintenance } from './Maintenance';
export { useMicroappRemoteConfig } from './MicroappRemoteConfig';
