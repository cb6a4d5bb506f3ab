import { useApi, useDebouncedValue } from '@core/hooks';
import { InlineBoundary } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { BenefitsNlpCategory } from './BenefitsNlpCategory';
import {
  BenefitsNlpSearchBox,
  type BenefitsSearch,
  getTypedKeyword,
  MIN_KEYWORD_LENGTH,
  submitKeyword,
} from './BenefitsNlpSearchBox';
import { BenefitsNlpSearchResult } from './BenefitsNlpSearchResult';
import { KeywordSuggestions, TYPING_PAUSE } from './KeywordSuggestions';

interface SuggestionProps {
  onSearchSuggestionPress: (keyword: string) => void;
  searchKeyword: string;
}

function BenefitNlpSearchSuggestion({ onSearchSuggestionPress, searchKeyword }: SuggestionProps) {
  const { benefitCoverage, groupId, planSummary } = useBenefitSummaryContext();
  const { data, error } = useApi(useBenefitsContextOnly().benefitsService.getNlpBenefitKeywords, [
    useDebouncedValue(searchKeyword, TYPING_PAUSE),
    planSummary.memberUnit,
    groupId,
    benefitCoverage.productId,
  ]);
  return (
    <KeywordSuggestions
      hasFailed={error !== undefined}
      keywords={data?.benefitsKeywords}
      onSearchSuggestionPress={onSearchSuggestionPress}
    />
  );
}

function BenefitsNlpCategoryAndResults({ search }: { search: BenefitsSearch }) {
  const { benefitsInquiryDetails: inquiry, keywordSearch = '', keywordSearchHasFocus, showSearchResults } = search;
  const { language } = useBenefitsContextOnly();

  function onCategoryPress(keyword: string) {
    search.onSearchFocusChange(false);
    search.onCategorySuggestionPress(keyword);
  }

  if (!inquiry) {
    if (keywordSearch.trim().length >= MIN_KEYWORD_LENGTH) return null;
    return (
      <BenefitsNlpCategory onCategorySearchSuggestionPress={onCategoryPress} showExpander={!keywordSearchHasFocus} />
    );
  }
  if (keywordSearchHasFocus || !showSearchResults) return null;
  return (
    // The filters are made of the texts that are found.
    <InlineBoundary key={language + inquiry.inquiryType + inquiry.inquiryKeyword} includePaddingHorizontal>
      <BenefitsNlpSearchResult benefitsInquiryDetails={inquiry} />
    </InlineBoundary>
  );
}

export function BenefitsNlpSearch({ search }: { search: BenefitsSearch }) {
  const typed = getTypedKeyword(search);
  return (
    <>
      <BenefitsNlpSearchBox search={search} />
      {typed !== undefined && (
        <BenefitNlpSearchSuggestion
          onSearchSuggestionPress={(keyword) => submitKeyword(search, keyword)}
          searchKeyword={typed}
        />
      )}
      <BenefitsNlpCategoryAndResults search={search} />
    </>
  );
}
