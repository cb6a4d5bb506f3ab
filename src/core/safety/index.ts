export * from './fileName';
export * from './graphql';
export * from './hosts';
export * from './links';
export * from './secrets';
