export * from './claim';
export * from './drafts';
export * from './eob';
export * from './reimbursement';
export * from './submission';
