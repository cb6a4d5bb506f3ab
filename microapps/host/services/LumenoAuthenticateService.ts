import { Tenant } from '@models/lib/common';

import { hostService } from '@app/business';
import type { HostServiceContext } from '@app/business/serviceContext';
import { AbstractService } from '@core/service';
import { getStringProp } from '@core/utils';

import { LUMENO_AUTHENTICATE } from './endpoints';

const APPLICATION = { applicationType: 'native', applicationVersion: '0.0.1' };

export class LumenoAuthenticateService extends AbstractService<HostServiceContext> {
  /** Never cached: a micro app uses its tokens up. */
  async authenticate() {
    const session = await this.serviceProvider.callService(LUMENO_AUTHENTICATE.setParams(APPLICATION));
    // The micro app would wait for its token for good.
    if (!getStringProp(session, 'accessToken')) throw new Error('The sign-on has no token');
    return { tenant: Tenant.ORLITH_MEDICAID, ...session };
  }
}

export const getLumenoAuthenticateService = hostService(
  ({ serviceContext }) => new LumenoAuthenticateService(serviceContext),
);
