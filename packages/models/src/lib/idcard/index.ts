export { Feature } from './features';
export { IdCardMicroappDataSchema, IdCardPublicMicroappDataSchema } from './microapp';
