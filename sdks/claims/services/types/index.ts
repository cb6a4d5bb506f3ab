export type * from './account';
export type * from './claim';
export type * from './draft';
export type * from './eob';
export * from './payments';
export type * from './submission';
export * from './supplemental';
