export * from './CustomError';
export * from './inspect';
export * from './ServiceError';
export * from './uiError';
export * from './withTimeout';
