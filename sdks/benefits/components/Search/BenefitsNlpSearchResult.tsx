import { Fragment, useState } from 'react';

import { formatDate } from '@core/format';
import { Benefits, DateFormat } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { applyModifiers } from '@core/utils';
import { Text } from '@ui';

import { useBenefitsContext } from '../../BenefitsContext';
import { type NlpBenefitSummary, Screen } from '../../contract';
import type { BenefitsInquiryDetails } from '../../hooks/useBenefitsSearch';
import { useServerDate } from '../../hooks/useServerDate';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { BenefitNlpSummaryCard } from './BenefitNlpSummaryCard';
import { getCategoryName } from './BenefitsNlpCategory';
import { BenefitsNlpDivider } from './BenefitsNlpDivider';
import { BenefitsNlpNoResult } from './BenefitsNlpNoResult';
import { BenefitsNlpSummaryHeader } from './BenefitsNlpSummaryHeader';
import { createFilters } from './filters';

export function BenefitsNlpSearchResult({
  benefitsInquiryDetails,
}: {
  benefitsInquiryDetails: BenefitsInquiryDetails;
}) {
  const { benefitsService, content, navigation, state, styles } = useBenefitsContext();
  const { benefitCoverage, planSummary } = useBenefitSummaryContext();
  const { inquiryKeyword, inquiryType } = benefitsInquiryDetails;
  const isCategory = inquiryType === Benefits.BenefitQueryTypes.CATEGORY_QUERY;
  const coverageQuery = {
    contractUid: planSummary.contractUid,
    coverageEndDate: formatDate(benefitCoverage.terminationDate, DateFormat.YYYY_MM_DD),
    coverageStartDate: formatDate(benefitCoverage.effectiveDate, DateFormat.YYYY_MM_DD),
    dateOfService: formatDate(useServerDate(), DateFormat.YYYY_MM_DD),
  };
  const [readSummaries] = useAsyncResource(benefitsService.getNlpBenefitSummary, {
    ...coverageQuery,
    inquiryCategory: isCategory ? inquiryKeyword : undefined,
    inquiryKeyword,
  });
  const { benefitsSummaries, docId, treatments = [] } = readSummaries();
  const [filters, setFilters] = useState(() => createFilters({ content }, benefitsSummaries));

  const searchKeyword = isCategory ? getCategoryName(inquiryKeyword, content) : inquiryKeyword;
  if (benefitsSummaries.length === 0) return <BenefitsNlpNoResult searchKeyword={searchKeyword} />;

  function onBenefitSummaryPress({ benefit: { benefitSysId }, network }: NlpBenefitSummary) {
    navigation.navigate(Screen.BENEFIT_SEARCH_DETAILS, {
      networkCode: network.networkCode.code,
      query: { ...coverageQuery, benefitSysId, docId, selectedMbrUid: state.selectedUser.userId || undefined },
    });
  }

  const shown = applyModifiers(benefitsSummaries, filters);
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
      {shown.length === 0 && (
        <Text style={styles.benefitsNlpSearchResult.message}>{content.benefitNlpSearch.noFilteredResults}</Text>
      )}
      {shown.map((summary, index) => (
        <Fragment key={summary.sortOrder}>
          {index > 0 && <BenefitsNlpDivider />}
          <BenefitNlpSummaryCard benefitSummary={summary} onBenefitSummaryPress={onBenefitSummaryPress} />
        </Fragment>
      ))}
    </>
  );
}
