export * from './appState';
export * from './effects';
export * from './focus';
export * from './useApi';
export * from './withAnalyticsOnPress';
export * from './withLoading';
