export { ProviderFinderContext, type ProviderFinderSDKConfig } from './ProviderFinderContext';
export { ProviderFinderNavigator } from './ProviderFinderNavigator';
export { ProviderFinderSDK } from './ProviderFinderSDK';
export { CommercialProviderFinderService } from './services/CommercialProviderFinderService';
export { TolvaProviderFinderService } from './services/TolvaProviderFinderService';
