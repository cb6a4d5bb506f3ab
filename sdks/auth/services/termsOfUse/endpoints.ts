/*
 * Declares the POST that records an acceptance of the terms, and unpacks the handle that callers
 * pass on.
 */
import { endpointsOf, http } from '@core/service';

export interface UpdateTermsOfUseResponse {
  /** The text "true" on success. */
  status?: string;
}

export const termsOfUseEndpoints = {
  UPDATE_TERMS_OF_USE: http.post<UpdateTermsOfUseResponse>('/public/auth/terms-of-use', {
    cold: true,
    isRepeatable: true,
  }),
};

export const { UPDATE_TERMS_OF_USE } = endpointsOf(termsOfUseEndpoints);
