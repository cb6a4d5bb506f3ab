import { endpointsOf, http } from '@core/service';

export interface FeatureRecord {
  name: string;
  isEnabled: boolean;
}

export interface FeaturesResponse {
  features: FeatureRecord[];
}

export const featureFlagEndpoints = {
  // Not cold: the logged-out host is shared, and each line has public features of its own.
  GET_PUBLIC_FEATURES: http.get<FeaturesResponse>('/public/features', { noAuthentication: true }),
  GET_LAZY_FEATURES: http.get<FeaturesResponse>('/members/{mbrUid}/feature-sets/{featureSet}'),
};

export const { GET_LAZY_FEATURES, GET_PUBLIC_FEATURES } = endpointsOf(featureFlagEndpoints);
