/*
 * Shows the outcome of one inquiry: a header with the count and the filters, then a card for each
 * benefit on show, with dividers between them. The header gets the full list to refine from, but
 * the count it displays is that of the shown ones.
 */
import { Fragment } from 'react';

import { Text } from '@ui';

import type { BenefitsInquiryDetails } from '../../hooks/useBenefitsSearch';
import { BenefitNlpSummaryCard } from './BenefitNlpSummaryCard';
import { BenefitsNlpDivider } from './BenefitsNlpDivider';
import { BenefitsNlpNoResult } from './BenefitsNlpNoResult';
import { BenefitsNlpSummaryHeader } from './BenefitsNlpSummaryHeader';
import { useBenefitsNlpSearchResult } from './useBenefitsNlpSearchResult';

export function BenefitsNlpSearchResult({
  benefitsInquiryDetails,
}: {
  benefitsInquiryDetails: BenefitsInquiryDetails;
}) {
  const {
    benefitsSummaries,
    content,
    filters,
    onBenefitSummaryPress,
    searchKeyword,
    setFilters,
    shown,
    styles,
    treatments,
  } = useBenefitsNlpSearchResult(benefitsInquiryDetails);
  // Two kinds of empty are kept apart. Nothing found replaces the whole view; nothing left after
  // filtering keeps the header, so that the member can still change the filters.
  if (benefitsSummaries.length === 0) return <BenefitsNlpNoResult searchKeyword={searchKeyword} />;

  // The sortOrder is the React key, so it must differ among the summaries shown.
  return (
    <>
      <BenefitsNlpSummaryHeader
        benefitsCount={shown.length}
        benefitsNlpSummary={benefitsSummaries}
        onFiltersUpdate={setFilters}
        searchKeyword={searchKeyword}
        selectedFilters={filters}
        treatments={treatments}
      />
      {shown.length === 0 && <Text style={styles.message}>{content.noFilteredResults}</Text>}
      {shown.map((summary, index) => (
        <Fragment key={summary.sortOrder}>
          {index > 0 && <BenefitsNlpDivider />}
          <BenefitNlpSummaryCard benefitSummary={summary} onBenefitSummaryPress={onBenefitSummaryPress} />
        </Fragment>
      ))}
    </>
  );
}
