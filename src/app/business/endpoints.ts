import { endpointsOf, http } from '@core/service';

export interface FeatureRecord {
  name: string;
  isEnabled: boolean;
}

export interface FeaturesResponse {
  features: FeatureRecord[];
}

export const featureFlagEndpoints = {
  GET_PUBLIC_FEATURES: http.get<FeaturesResponse>('/public/features', { cold: true, noAuthentication: true }),
  GET_LAZY_FEATURES: http.get<FeaturesResponse>('/members/{mbrUid}/feature-sets/{featureSet}'),
};

export const { GET_LAZY_FEATURES, GET_PUBLIC_FEATURES } = endpointsOf(featureFlagEndpoints);
