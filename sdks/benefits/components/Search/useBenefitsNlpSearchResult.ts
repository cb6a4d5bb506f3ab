/*
 * Loads the benefit summaries that match an inquiry and prepares them for the result list. The
 * plan and coverage dates come from the summary context and form a query that serves twice: once
 * for the search, and again in the parameters of the details screen. Filters are built from the
 * loaded summaries, and the list to show is worked out from both on each render.
 */
import { useState } from 'react';

import { formatDate } from '@core/format';
import { Benefits, DateFormat } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { applyModifiers } from '@core/utils';

import { useBenefitsContext } from '../../BenefitsContext';
import { type NlpBenefitSummary, Screen } from '../../contract';
import type { BenefitsInquiryDetails } from '../../hooks/useBenefitsSearch';
import { useServerDate } from '../../hooks/useServerDate';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { getCategoryName } from './BenefitsNlpCategory';
import { createFilters } from './filters';

export function useBenefitsNlpSearchResult({ inquiryKeyword, inquiryType }: BenefitsInquiryDetails) {
  const { benefitsService, content, navigation, state, styles } = useBenefitsContext();
  const { benefitCoverage, planSummary } = useBenefitSummaryContext();
  const isCategory = inquiryType === Benefits.BenefitQueryTypes.CATEGORY_QUERY;
  // Calls useServerDate while building the object, so this must stay unconditional and in the same
  // place on every render.
  const coverageQuery = {
    contractUid: planSummary.contractUid,
    coverageEndDate: formatDate(benefitCoverage.terminationDate, DateFormat.YYYY_MM_DD),
    coverageStartDate: formatDate(benefitCoverage.effectiveDate, DateFormat.YYYY_MM_DD),
    dateOfService: formatDate(useServerDate(), DateFormat.YYYY_MM_DD),
  };
  // A category inquiry sends its keyword as both inquiryCategory and inquiryKeyword; any other
  // inquiry leaves the category undefined.
  const [readSummaries] = useAsyncResource(benefitsService.getNlpBenefitSummary, {
    ...coverageQuery,
    inquiryCategory: isCategory ? inquiryKeyword : undefined,
    inquiryKeyword,
  });
  const { benefitsSummaries, docId, treatments = [] } = readSummaries();
  // Must follow the read, because the initial filters are made from its summaries. The initializer
  // runs once per mount.
  const [filters, setFilters] = useState(() => createFilters({ content }, benefitsSummaries));

  const searchKeyword = isCategory ? getCategoryName(inquiryKeyword, content) : inquiryKeyword;

  function onBenefitSummaryPress({ benefit: { benefitSysId }, network }: NlpBenefitSummary) {
    // An empty userId is sent as undefined rather than as an empty value.
    navigation.navigate(Screen.BENEFIT_SEARCH_DETAILS, {
      networkCode: network.networkCode.code,
      query: { ...coverageQuery, benefitSysId, docId, selectedMbrUid: state.selectedUser.userId || undefined },
    });
  }

  return {
    benefitsSummaries,
    content: content.benefitNlpSearch,
    filters,
    onBenefitSummaryPress,
    searchKeyword,
    setFilters,
    shown: applyModifiers(benefitsSummaries, filters),
    styles: styles.benefitsNlpSearchResult,
    treatments,
  };
}
