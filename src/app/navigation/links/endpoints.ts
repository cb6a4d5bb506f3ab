/*
 * Declares the request that looks up a short link by its id; either address in the answer may be
 * missing.
 */
import { endpointsOf, http } from '@core/service';

export interface ShortLinkResponse {
  appUrl?: string | null;
  /** A link of the member web site. */
  deeplinkUrl?: string | null;
}

export const shortLinkEndpoints = {
  SHORT_SM_DEEP_LINK: http.get<ShortLinkResponse>('/public/short-links/{id}', { cold: true }),
};

export const { SHORT_SM_DEEP_LINK } = endpointsOf(shortLinkEndpoints);
