import { AbstractAdapter } from '@core/service';

import type { AdapterContext } from '../BenefitsServiceContext';

/** An adapter catches nothing: a body of the wrong shape fails its operation like a failed call. */
export abstract class BenefitsAdapter extends AbstractAdapter<AdapterContext> {}
