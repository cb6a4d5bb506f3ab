export type { CommunityResourcesSDKConfig } from './CommunityResourcesContext';
export { CommunityResourcesSDK } from './CommunityResourcesSDK';
export { CommercialCommunityResourcesService } from './services/CommercialCommunityResourcesService';
export { TolvaCommunityResourcesService } from './services/TolvaCommunityResourcesService';
