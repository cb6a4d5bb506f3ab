export { getDefaultConfig, MICROAPP_VERSIONS, type MountedMicroAppName } from './defaults';
export { loadEnvironmentConfig } from './environments';
