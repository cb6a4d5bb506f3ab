import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';

/** Nothing is published, so every area keeps its built-in texts until a test answers `GET_CONTENT` itself. */
export const content: SandboxFeature = {
  operations: {
    GET_CONTENT: () => {
      throw new HttpError(404, 'No such document.');
    },
  },
};
