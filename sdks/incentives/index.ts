export { IncentivesContext, type IncentivesContextValue, type IncentivesSDKConfig } from './IncentivesContext';
export { IncentivesSDK } from './IncentivesSDK';
export { IncentivesService } from './services/IncentivesService';
export { IncentivesNavigator } from './IncentivesNavigator';
