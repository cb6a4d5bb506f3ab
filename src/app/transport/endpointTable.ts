import type { EndpointTable } from '@core/service';

/** Every back-end operation. The sandbox routes by this table too, so it has to load in plain Node. */
export const endpointTable: EndpointTable = {
  // One line for each feature.
};
