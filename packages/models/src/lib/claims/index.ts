export { Feature } from './features';
export { ClaimsMicroappDataSchema } from './microapp';
