import { TolvaStateCode } from '@core/models';
import { QuillonServiceCentersFeatures } from '@sdks/quillonservicecenters/contract';

import type { SandboxFeature } from '../backend/feature';

/** The centers themselves are part of the app's content. */
export const serviceCenters: SandboxFeature = {
  flags: ({ state }) => (state === TolvaStateCode.NY ? [QuillonServiceCentersFeatures.QUILLON_SERVICE_CENTERS] : []),
};
