/**
 * Maps the ids of EOB events to reported names, partly generated and partly written out. Each type
 * yields five entries: `DENTAL` turns `claims.eobCard.EOB_DENTAL-click` into
 * `claims.eobCenter.dental`, while its other four share their names with the remaining types. The
 * filter entries are built for two panels, which send the same actions under different prefixes.
 * Entries written out come last and would win over a generated one with the same key.
 */
const types = ['CHIROPRACTIC', 'DENTAL', 'MEDICAL', 'PHARMACY', 'VISION'];

/** One entry for each type of EOB. */
const forEachType = (toEntry: (type: string) => [event: string, name: string][]) =>
  Object.fromEntries(types.flatMap(toEntry));

/**
 * Each count becomes part of an id for both panels, such as
 * `claims.eobFilters.select-last-3-months`. All of them report `claims.eobs.filters.dates`, so the
 * name does not tell which range was chosen. A count that is not listed here gets no entry.
 */
const months = [3, 6, 12, 24];

/** The EOB center and the financial summary. */
export const eobEvents = {
  ...forEachType((type) => [
    [`claims.eobCard.EOB_${type}-click`, `claims.eobCenter.${type.toLowerCase()}`],
    [`claims.eobSummaryHeader.${type}-show-more-click`, 'claims.eobs.description.more'],
    [`claims.eobSummaryHeader.${type}-show-less-click`, 'claims.eobs.description.less'],
    [`claims.eobTabs.${type}-eob-statements-tab-click`, 'claims.eobs.statements'],
    [`claims.eobTabs.${type}-monthly-eob-tab-click`, 'claims.eobs.monthly'],
  ]),
  ...Object.fromEntries(
    ['eobFilters', 'eobFiltersContent'].flatMap((panel) => [
      ...months.map((count) => [`claims.${panel}.select-last-${count}-months`, 'claims.eobs.filters.dates']),
      [`claims.${panel}.member-dropdown-select`, 'claims.eobs.filters.member'],
      [`claims.${panel}.provider-dropdown-select`, 'claims.eobs.filters.provider'],
      [`claims.${panel}.sort-most-recent`, 'claims.eobs.sort'],
      [`claims.${panel}.sort-oldest`, 'claims.eobs.sort'],
    ]),
  ),
  'claims.eobCard.contact-us-click': 'claims.contactUs.open',
  'claims.eobFilters.apply-filters-click': 'claims.eobs.filters.apply',
  'claims.eobFilters.end-date-select': 'claims.eobs.filters.dates',
  'claims.eobFilters.filter-button-click': 'claims.eobs.filters',
  'claims.eobFilters.reset-filters-click': 'claims.eobs.filters.reset',
  'claims.eobFilters.start-date-select': 'claims.eobs.filters.dates',
  'claims.eobItemCard.download-eob-click': 'claims.eobs.download',
  'claims.eobLandingFooter.claims-details-link-click': 'claims.list.open',
  'claims.eobLandingHeader.close-button-click': 'claims.eobCenter.explanation.close',
  'claims.eobLandingHeader.understand-your-eob-link-click': 'claims.eobCenter.explanation',
  'claims.eobPharmacySummary.back-arrow-click': 'claims.statements.back',
  'claims.eobSearchClaim.search-icon-click': 'claims.eobs.search',
  'claims.eobSummaryTable.download-eob-click': 'claims.eobs.download',
  'claims.eobSummaryTable.load-more-click': 'claims.eobs.loadMore',
  'claims.financialSummary.close-button-click': 'claims.billingTerms.back',
  'claims.financialSummary.view-billing-terms-click': 'claims.financialSummary.billingTerms',
  'claims.financialSummaryCard.financial-summary-card-click': 'claims.financialSummary.open',
  'claims.goDigitalOffer.go-digital-click': 'claims.eobs.goDigital',
  'claims.paperlessEobSection.manage-paperless-eobs-click': 'claims.eobs.paperless',
  'claims.understandYourEob.contact-us-click': 'claims.contactUs.open',
  'accordion-collapse-click': 'claims.financialSummary.section.close',
  'accordion-expand-click': 'claims.financialSummary.section.open',
};
