export { AboutSDK } from './AboutSDK';
