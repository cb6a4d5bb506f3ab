import { Tenant } from '@models/lib/common';

import { hostService } from '@app/business';
import type { HostServiceContext } from '@app/business/serviceContext';
import { AbstractService } from '@core/service';

import { LUMENO_AUTHENTICATE } from './endpoints';

const APPLICATION = { applicationType: 'native', applicationVersion: '0.0.1' };

export class LumenoAuthenticateService extends AbstractService<HostServiceContext> {
  /** Never cached: a micro app uses its tokens up. */
  async authenticate() {
    const session = await this.serviceProvider.callService(LUMENO_AUTHENTICATE.setParams(APPLICATION));
    return { tenant: Tenant.ORLITH_MEDICAID, ...session };
  }
}

export const getLumenoAuthenticateService = hostService(
  ({ serviceContext }) => new LumenoAuthenticateService(serviceContext),
);
