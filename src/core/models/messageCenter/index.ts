export * from './grievances';
export * from './messages';
export * from './subjects';
