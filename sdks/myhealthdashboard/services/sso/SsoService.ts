/*
 * Asks the back end for a partner session, which it finds by an app id put together here and by
 * the signed-in member's primary id.
 */
import { AbstractService } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import { GET_LARK_SESSION, type LarkSession } from './endpoints';

const DIABETES_PREVENTION = 'DPP';

/** Signs the member on to the partners' programs. */
export class SsoService extends AbstractService<DashboardServiceContext> {
  async getLarkSession({ client, programId }: { client: string; programId?: string }): Promise<LarkSession> {
    const mbrUid = this.context.state.memberContext.profile?.primaryId;
    // `client` is joined on without a separator: for "x", the program "DPP" ends the id in "dppx",
    // while another program or none leaves out "dpp".
    const appId = `${programId === DIABETES_PREVENTION ? 'tavrinlarkdpp' : 'tavrinlark'}${client}`;
    return this.serviceProvider.callService(GET_LARK_SESSION.setParams({ appId, mbrUid }));
  }
}
