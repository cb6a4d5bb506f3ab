import type { MockTable } from '@core/service';

/** The answers of mock mode, and the sandbox's where it has no handler. Release bundles leave it out. */
export const mockTable: MockTable = {
  // One line for each feature.
};
