export { RenewalsSDK } from './RenewalsSDK';
