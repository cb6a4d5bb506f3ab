/*
 * Supplies canned answers for content, feature flags, location search, logging and push. The
 * endpoint modules are imported as types only, so loading the mocks does not run them. LOG is
 * answered for the commercial line alone, as the Tolva log service makes no call.
 */
import type { contentEndpoints } from '@context/shared/content/endpoints';
import { mocksOf } from '@core/service';

import type { featureFlagEndpoints } from '../business/endpoints';
import type { locationEndpoints } from '../location/endpoints';
import type { loggingEndpoints } from '../logging/endpoints';
import type { pushEndpoints } from '../push/endpoints';

type HostEndpoints = typeof contentEndpoints &
  typeof featureFlagEndpoints &
  typeof locationEndpoints &
  typeof loggingEndpoints &
  typeof pushEndpoints;

/**
 * Shared by the three device registration answers, so reading, creating and updating a
 * registration all give the same id.
 */
const installation = { id: 'installation-1' };

/** The canned answers of the operations that belong to no feature. */
export const hostMocks = mocksOf<HostEndpoints>({
  both: {
    GET_CONTENT: {},
    GET_LAZY_FEATURES: { features: [] },
    GET_PUBLIC_FEATURES: { features: [] },
    SEARCH_LOCATIONS: [
      { city: 'Sacramento', county: 'Sacramento', stateCd: 'CA', latitude: 38.5816, longitude: -121.4944 },
      { city: '95814', county: 'Sacramento', stateCd: 'CA', latitude: 38.5816, longitude: -121.4944 },
    ],
  },
  commercial: {
    GET_PUSH_DEVICE_REGISTRATION: installation,
    GET_PUSH_NOTIFICATIONS_PREFERENCES: { globalEnable: false },
    LOG: {},
    PUSH_REGISTER_DEVICE: installation,
    UPDATE_PUSH_NOTIFICATIONS_PREFERENCES: {},
    UPDATE_PUSH_PRE_ASK: {},
    UPDATE_PUSH_REGISTERED_DEVICE: installation,
  },
});
