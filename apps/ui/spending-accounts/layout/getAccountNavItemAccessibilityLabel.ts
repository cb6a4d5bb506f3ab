/*
 * Builds the sentence a screen reader speaks for an account row, joining the name and dates, the
 * balance if shown, and the action for the window size.
 */
import { fillBraces } from '../utils/fillBraces';

export interface AccountNavItemData {
  vendorName?: string;
  type: string;
  dateRange?: string;
  /** As it is shown. */
  amount: string;
}

interface LabelTexts {
  accountNavItemAccessibilityActionDesktop: string;
  accountNavItemAccessibilityActionMobile: string;
  accountNavItemAccessibilityAvailableBalance: string;
  accountNavItemAccessibilityDateRange: string;
  accountNavItemAccessibilityName: string;
  accountWord: string;
}

interface LabelOptions {
  account: AccountNavItemData;
  content: LabelTexts;
  isDesktop: boolean;
  shouldShowBalance: boolean;
}

export function getAccountNavItemAccessibilityLabel({
  account: { amount, dateRange = '', type, vendorName },
  content,
  isDesktop,
  shouldShowBalance,
}: LabelOptions): string {
  // Only type is lower-cased, so accountWord has to be lower case to match. With "account", the
  // type "Savings Account" is used as it is, while "FSA" is put into the name template.
  const isNamedAccount = type.toLowerCase().includes(content.accountWord);
  const name = isNamedAccount ? type : fillBraces(content.accountNavItemAccessibilityName, { type });
  const dates = fillBraces(content.accountNavItemAccessibilityDateRange, { dateRange });
  // A hidden balance leaves false in the array, which filter removes before the parts are joined.
  return [
    `${vendorName ? `${vendorName} ` : ''}${name}, ${dates}.`,
    shouldShowBalance && fillBraces(content.accountNavItemAccessibilityAvailableBalance, { amount }),
    isDesktop ? content.accountNavItemAccessibilityActionDesktop : content.accountNavItemAccessibilityActionMobile,
  ]
    .filter(Boolean)
    .join(' ');
}
