export * from './afterInteractions';
export * from './links';
export * from './permissions';
