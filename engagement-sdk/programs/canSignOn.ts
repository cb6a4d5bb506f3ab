import { Engagement } from '@core/models';

import { getEngagement } from '../core/Engagement';

/** At the coach's nothing is read-only, so a representative isn't signed on there. */
export const canSignOn = (ssoSubType: string | undefined): boolean =>
  ssoSubType !== Engagement.SsoSubType.LARK || !getEngagement().config.contextLink.emulated;
