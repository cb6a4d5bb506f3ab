export * from './constants';
export * from './features';
export * from './models';
export * from './navigation/navConfig';
export * from './navigation/Screen';
export type { ClaimsService } from './services/ClaimsService';
export * from './tags';
