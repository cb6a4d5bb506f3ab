import { wellnessDocuments } from '@app/features/engagement/mocks/documents';

import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';

/**
 * The wellness area has its documents. No other area has any published texts, so each keeps those that it was built
 * with until a test answers `GET_CONTENT` itself.
 */
export const content: SandboxFeature = {
  operations: {
    GET_CONTENT({ params: { contentId = '' }, translate }) {
      const document = Object.entries(wellnessDocuments).find(([id]) => id === contentId)?.[1];
      if (!document) throw new HttpError(404, 'No such document.');
      return translate<object>(document.EN, document.ES);
    },
  },
};
