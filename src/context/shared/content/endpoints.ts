import { endpointsOf, http } from '@core/service';

import type { ContentOverrideBlock } from './mergeContentOverrides';

export const contentEndpoints = {
  // The common headers carry the locale.
  GET_CONTENT: http.get<ContentOverrideBlock | undefined>('/public/content/{contentId}', { noAuthentication: true }),
};

export const { GET_CONTENT } = endpointsOf(contentEndpoints);
