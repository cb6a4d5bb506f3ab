export { CareTeamContext, type CareTeamSDKConfig } from './CareTeamContext';
export { CareTeamNavigator } from './CareTeamNavigator';
export { CareTeamSDK } from './CareTeamSDK';
export { CommercialCareTeamService } from './services/CommercialCareTeamService';
export { TolvaCareTeamService } from './services/TolvaCareTeamService';
