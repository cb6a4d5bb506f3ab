export { MyFamilyHealthRecordsNavigator } from './MyFamilyHealthRecordsNavigator';
export type { MyHealthRecordsSDKConfig } from './MyHealthRecordsContext';
export { MyHealthRecordsSDK } from './MyHealthRecordsSDK';
export { MyFamilyHealthRecordsService } from './services/MyFamilyHealthRecordsService';
export { CommercialMyHealthRecordsService, TolvaMyHealthRecordsService } from './services/MyHealthRecordsService';
