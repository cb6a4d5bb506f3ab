import type { MockTable } from '@core/service';

import { hostMocks } from '../mocks/hostMocks';

/** The answers of mock mode, and the sandbox's where it has no handler. Release bundles leave it out. */
export const mockTable: MockTable = {
  ...hostMocks,
  // One line for each feature.
};
