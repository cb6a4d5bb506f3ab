export * from './constants';
export * from './features';
export * from './services/types';

export * from './navigation/routes';
export type { ClaimsService } from './services/ClaimsService';
export * from './tags';
