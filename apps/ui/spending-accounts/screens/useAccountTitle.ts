/*
 * Derives the page's heading and description from the selected account's type and vendor, with
 * general texts to fall back on.
 */
import { useAccountTypeDisplay } from '../account/accountTypeDisplay';
import { useSelectedAccount } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** How the selected account is called, and what such an account is for. */
export function useAccountTitle(componentKey: 'accountOverview' | 'accountSelectionMobile') {
  const { content } = useSpendingAccountsContext(componentKey);
  const { selectedAccount } = useSelectedAccount();
  const { code, displayName } = useAccountTypeDisplay(selectedAccount?.type);
  const vendorName = selectedAccount?.supportingInfo?.carveoutContent?.vendorDisplay;
  // A type named "Health" with the code "HSA" reads "Health (HSA)"; without a code the brackets
  // are left out.
  const typeName = code ? `${displayName} (${code})` : displayName;
  // A type without a description of its own gets the general one. filter(Boolean) drops a missing
  // vendor name, so the title does not start with a space.
  return {
    accountDescription: content.descriptionByAccountType[code] ?? content.description,
    accountTitle: selectedAccount ? [vendorName, typeName].filter(Boolean).join(' ') : content.defaultAccountType,
  };
}
