/*
 * Builds the properties that describe an account in an event. Each has an empty text where nothing
 * is known, so the keys are the same with or without an account.
 */
import type { SpendingAccount } from '@models/lib/spending-accounts';

import type { AccountTypeDisplay } from './accountTypeDisplay';

/**
 * Skips blank texts, but returns the chosen one untrimmed.
 */
const firstText = (...texts: (string | undefined)[]) => texts.find((text) => text?.trim()) ?? '';

export function getAnalyticsProperties(account?: SpendingAccount, accountTypeDisplay?: AccountTypeDisplay) {
  const { carveoutContent, vendorIntegration } = account?.supportingInfo ?? {};
  const { code, display, text } = account?.financialInstitution ?? {};
  return {
    spendAccStatus: account?.status.code ?? '',
    spendAccType: account ? accountTypeDisplay?.code || account.type.code : '',
    spendAccVendor: firstText(
      carveoutContent?.vendorDisplay,
      vendorIntegration?.singleSignOn?.vendor,
      display || text || code,
    ),
  };
}
