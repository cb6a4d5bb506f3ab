import * as details from './claimDetails';
import * as claims from './claims';
import * as summary from './claimsSummary';

/** Each component's sheet, by its key. One file for each area. */
export const styles = {
  billingTerms: claims.billingTermsStyles,
  billingTermsList: claims.billingTermsListStyles,
  claimsLandingMobile: claims.claimsLandingMobileStyles,
  claimsLayout: claims.claimsLayoutStyles,
  eobEmail: claims.eobEmailStyles,
  listItem: claims.listItemStyles,

  actionButtons: summary.actionButtonsStyles,
  appliedFilters: summary.appliedFiltersStyles,
  chipRow: summary.chipRowStyles,
  claimsFilter: summary.claimsFilterStyles,
  claimsResource: summary.claimsResourceStyles,
  claimsSummary: summary.claimsSummaryStyles,
  claimsSummaryHeader: summary.claimsSummaryHeaderStyles,
  claimsSummaryListSection: summary.claimsSummaryListSectionStyles,
  searchBar: summary.searchBarStyles,

  accordionItem: details.accordionItemStyles,
  breakdownRow: details.breakdownRowStyles,
  claimDetailsGrid: details.claimDetailsGridStyles,
  claimEobDetails: details.claimEobDetailsStyles,
  claimInfoFeedback: details.claimInfoFeedbackStyles,
  claimItemSummary: details.claimItemSummaryStyles,
  claimsHistorySummary: details.claimsHistorySummaryStyles,
  claimsTotalCard: details.claimsTotalCardStyles,
  claimSummaryCard: details.claimSummaryCardStyles,
  commonDataTable: details.commonDataTableStyles,
  detailColumn: details.detailColumnStyles,
  pharmacyCostBreakdown: details.pharmacyCostBreakdownStyles,
  prescriptionDetails: details.prescriptionDetailsStyles,
  serviceDescription: details.serviceDescriptionStyles,
  serviceItemsList: details.serviceItemsListStyles,
  totalsSection: details.totalsSectionStyles,
  whatYouPaySection: details.whatYouPaySectionStyles,
};
