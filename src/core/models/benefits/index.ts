export * from './costShares';
export * from './coverage';
export * from './documents';
export * from './search';
export * from './vendors';
