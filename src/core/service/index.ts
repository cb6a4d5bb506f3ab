export * from './AbstractAdapter';
export * from './AbstractGraphQLAdapter';
export * from './AbstractService';
export * from './endpointTable';
export type * from './ServiceContext';
export * from './ServiceEndpoint';
export type * from './ServiceProvider';
export * from './mockTable';
