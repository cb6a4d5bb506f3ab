export type { ContentArea } from './contentVersions';
export { type ContentOverrideBlock, mergeContentOverrides } from './mergeContentOverrides';
export { getContent } from './remoteContent';
export { type AppContent, tavrinContent } from './tavrinContent';
