/**
 * Names the feature flags of the spending accounts, each value starting with `spending-accounts.`.
 */
export enum Feature {
  MAINTENANCE = 'spending-accounts.maintenance',
  SPENDING_ACCOUNTS_NON_INTEGRATED_CONTACT_US = 'spending-accounts.non_integrated_contact_us',
  SPENDING_ACCOUNTS_SUMMARY_HEADER_TITLE = 'spending-accounts.spending_accounts_summary_header_title',
}
