import { useMicroappIntegrationConfig, useSSO } from '@microapps/runtime';
import type { Claim } from '@models/lib/claims';
import { SsoType } from '@models/lib/common';

import { getClaimID } from '../claim/claimRecord';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** Opens the site of the account that paid for a claim. The host tells the member of a failure. */
export function useClaimsSpendingAccountSSO() {
  const { logger } = useClaimsMicroappContext('navigator');
  const { sso: settings } = useMicroappIntegrationConfig();
  const sso = useSSO();

  function handleSpendingAccountSSO(claim: Claim): void {
    const { ssoParams = [], vendor } = claim.spendingAccountSingleSignOnInfo ?? {};
    const claimNumber = getClaimID(claim);
    const contractUid = ssoParams.find(({ name }) => name === 'contractUid')?.value;
    if (!vendor || !claimNumber || !contractUid) return;
    const attributes = { acctTargetId: settings?.spendingAccountTarget ?? '', contractUid, flexAcctKey: claimNumber };
    sso
      .handle({ attributes, type: SsoType.SPENDING_ACCOUNT, vendor })
      .catch((error: unknown) => logger.warn('The spending account could not be opened', { error }));
  }
  return { handleSpendingAccountSSO };
}
