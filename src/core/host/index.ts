export type * from './colorScheme';
export type * from './location';
export * from './logger';
export * from './metrics';
export type * from './navigationHandler';
export type * from './sdkConfig';
export * from './storage';
export type * from './theme';
export type * from './webview';
