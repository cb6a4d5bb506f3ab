/*
 * Gathers the sections into one content object for both languages and maps component names to
 * functions that pick their texts. Those functions take the content of one language as an
 * argument, so they read whatever content they are given and hold no texts of their own.
 */
import { inBothLanguages } from '@core/content';

import { accounts } from './accounts';
import { accountTransactions } from './accountTransactions';
import { costBreakdownTexts } from './costBreakdown';
import { thirdpartyOverview } from './thirdpartyOverview';
import { transactions } from './transactions';

/**
 * The spread sections put their component names at the top level. A name used in two of them would
 * keep just the later entry, as the entries are not merged.
 */
export const spendingAccountsContent = inBothLanguages((t) => ({
  accountTransactions: accountTransactions(t),
  thirdpartyOverview: thirdpartyOverview(t),
  ...accounts(t),
  ...transactions(t),
  ...costBreakdownTexts(t),
}));

/**
 * Derived from the English content, so a new text is known to the selectors below without a
 * separate declaration.
 */
type Content = (typeof spendingAccountsContent)['EN'];

const ofTransactions = ({ accountTransactions: texts }: Content) => texts;
const ofIntegrated = ({ thirdpartyOverview: { integrated } }: Content) => integrated;
const ofVendorSite = ({ thirdpartyOverview: { common, sso } }: Content) => ({ ...common, ...sso });

/** The two large sections are told once, and reach their components from here, with what the back end changes in them. */
export const sharedTexts = {
  accountDetails: ofIntegrated,
  // The component's own texts come last and win over the vendor site's.
  accountOverview: (content: Content) => ({ ...ofVendorSite(content), ...content.accountSelectionMobile }),
  accountOverviewToggle: ofVendorSite,
  accountSelectionMobile: ofVendorSite,
  // The label is lifted out of fieldLabels to the top level. It reads 'Total Spent YTD', unlike
  // totalYtd beside it, which reads 'Total Spent'.
  accountSummary: (content: Content) => ({
    ...ofVendorSite(content),
    ...ofIntegrated(content),
    totalSpentYtd: ofIntegrated(content).fieldLabels.totalYtdDistributions,
  }),
  integratedOverview: ofVendorSite,
  needHelpCard: ofVendorSite,
  // Replaces the pair of destinations by the one for alerts, so this component reads
  // ssoDestination as a text and not as an object.
  needReviewAlert: ({ accountTransactions: texts }: Content) => ({
    ...texts,
    ssoDestination: texts.ssoDestination.alerts,
  }),
  nonIntegratedOverview: ofVendorSite,
  transactionActions: ofTransactions,
  transactionAlerts: ofTransactions,
  // Adds the statuses under shorter keys and leaves the original ones in place.
  transactionCard: ({ accountTransactions: texts }: Content) => ({
    ...texts,
    denied: texts.statusDenied,
    paid: texts.statusPaid,
    partiallyPaid: texts.statusPartiallyPaid,
  }),
  // Passes on two texts under new keys, and none of the others.
  transactionDeliveryPreference: ({ accountTransactions: texts }: Content) => ({
    deliveryPreferenceButton: texts.alertDeliverySettingsButton,
    deliveryPreferenceDescription: texts.alertMessage,
  }),
  transactionDetailsError: ofTransactions,
  transactionDetailsSummary: ofTransactions,
  transactionEmptyState: ofTransactions,
  transactionInfo: ofTransactions,
  transactionLoadMore: ofTransactions,
  transactionTitle: ofTransactions,
};
