export { AbstractAdapter } from './AbstractAdapter';
export { AbstractGraphQLAdapter, type GraphQLResponse } from './AbstractGraphQLAdapter';
export { AbstractService, notImplemented } from './AbstractService';
export { type EndpointEntry, type EndpointOptions, type EndpointTable, http } from './endpointTable';
export type * from './ServiceContext';
export { endpointsOf, type ParamValue, ServiceEndpoint } from './ServiceEndpoint';
export type * from './ServiceProvider';
export { BLANK_PDF, BLANK_PNG, mockPdf, mocksOf, type MockTable } from './mockTable';
export { type Read, refreshAfter } from './refreshAfter';
