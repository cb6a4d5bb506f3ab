export { AppInitContext, type AppInitValue, AppStatus } from './AppInitContext';
export { type AppState, defaultAppState } from './appState';
export { defaultSDKConfig, useAppCommonContext } from './defaultSDKConfig';
export { TavrinContext, type TavrinContextValue, useTavrinContext } from './TavrinContext';
export { useAppContext } from './useAppContext';
