export type * from './costShares';
export type * from './coverage';
export type * from './medicare';
export type * from './planProgress';
export type * from './summary';
