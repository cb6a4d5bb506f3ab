/*
 * Opens a vendor's site for an account through the runtime's single sign-on. getSignOn decides
 * whether that is possible, and both the flag for the screen and the handler ask it, so they
 * agree. handleSSO lets a failure reach its caller, while openVendorSite catches it and writes a
 * log entry.
 */
import { useSSO } from '@microapps/runtime';
import { type Attributes, SsoType } from '@models/lib/common';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { useCallback } from 'react';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { useSelectedAccount } from './useSelectedAccount';

/** A sign-on takes only texts. */
export function mapSsoAttributes(attributes: Attributes): Record<string, string> | undefined {
  // Drops null, undefined and nested values and keeps false and 0, which become 'false' and '0'.
  const texts = Object.entries(attributes ?? {})
    .filter(([, value]) => ['boolean', 'number', 'string'].includes(typeof value))
    .map(([name, value]) => [name, String(value)]);
  // No usable attribute gives undefined and not an empty object.
  return texts.length > 0 ? Object.fromEntries(texts) : undefined;
}

/**
 * The destination comes last, so it replaces an attribute of the same name. Spreading undefined
 * adds nothing, which leaves the destination alone.
 */
const addDestinationToAttributes = (attributes: Record<string, string> | undefined, destination: string) => ({
  ...attributes,
  destination,
});

/**
 * Needs both the enabled flag and a vendor that is not empty.
 */
function getSignOn(account: SpendingAccount | undefined) {
  const { attributes, enabled, vendor } = account?.supportingInfo?.vendorIntegration?.singleSignOn ?? {};
  return enabled && vendor ? { attributes, vendor } : undefined;
}

export function useSpendingAccountSSO() {
  const sso = useSSO();
  const handleSSO = useCallback(
    async (account: SpendingAccount, destination: string) => {
      const signOn = getSignOn(account);
      // Without a sign-on the promise resolves and nothing opens, so a caller can't tell this from
      // success. Check ssoEnabled before offering the action.
      if (!signOn) return;
      const attributes = addDestinationToAttributes(mapSsoAttributes(signOn.attributes), destination);
      await sso.handle({ attributes, type: SsoType.SPENDING_ACCOUNT, vendor: signOn.vendor });
    },
    [sso],
  );
  return { handleSSO };
}

/** The vendor's site of the selected account. */
export function useVendorSite() {
  const { selectedAccount } = useSelectedAccount();
  const { handleSSO } = useSpendingAccountSSO();
  const { logger } = useSpendingAccountsContext('navigator');
  return {
    ssoEnabled: getSignOn(selectedAccount) !== undefined,
    /** Opens the page that has this name there. The host tells the member of a failure. */
    openVendorSite(destination: string) {
      if (!selectedAccount) return;
      handleSSO(selectedAccount, destination).catch((error: unknown) =>
        logger.warn('The vendor’s site could not be opened', { error }),
      );
    },
  };
}
