export * from './appState';
export * from './effects';
export * from './focus';
export * from './useApi';
export * from './useDebouncedValue';
export * from './withAnalyticsOnPress';
export * from './withLoading';
