export { Feature } from './features';
export { SpendingAccountsMicroappDataSchema } from './microapp';
