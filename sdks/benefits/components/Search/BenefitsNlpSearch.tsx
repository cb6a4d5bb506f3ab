/*
 * Puts the search together: the box, the suggestions while a keyword is typed, and below them the
 * categories or the results. The state lives in the search object from the parent; the components
 * here read it and call its handlers. Without an inquiry the categories show until the keyword has
 * three characters. With one, the results show once the box has lost focus and showSearchResults
 * is set.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useApi, useDebouncedValue } from '@core/hooks';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { InlineBoundary, useStep } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitsInquiryDetails } from '../../hooks/useBenefitsSearch';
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

/**
 * Type and keyword together tell one inquiry from the next; '' stands for no inquiry.
 */
const inquiryKey = (inquiry?: BenefitsInquiryDetails) => (inquiry ? inquiry.inquiryType + inquiry.inquiryKeyword : '');

interface SuggestionProps {
  onSearchSuggestionPress: (keyword: string) => void;
  searchKeyword: string;
}

function BenefitNlpSearchSuggestion({ onSearchSuggestionPress, searchKeyword }: SuggestionProps) {
  const { benefitCoverage, groupId, planSummary } = useBenefitSummaryContext();
  // Just the keyword is debounced, so the arguments follow the typing after a pause and not at
  // each letter.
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

  // The focus has to go as well, since results stay hidden while the box has it.
  function onCategoryPress(keyword: string) {
    search.onSearchFocusChange(false);
    search.onCategorySuggestionPress(keyword);
  }

  if (!inquiry) {
    // The keyword is trimmed, so 'ab ' counts as two characters and keeps the categories. From
    // three on nothing is drawn here.
    if (keywordSearch.trim().length >= MIN_KEYWORD_LENGTH) return null;
    return (
      <BenefitsNlpCategory onCategorySearchSuggestionPress={onCategoryPress} showExpander={!keywordSearchHasFocus} />
    );
  }
  // The results of an earlier inquiry make way while the member types again.
  if (keywordSearchHasFocus || !showSearchResults) return null;
  // A new key mounts everything beneath it afresh, so filter choices made for one search or
  // language do not carry over to the next.
  return (
    // The filters are made of the texts that are found.
    <InlineBoundary key={language + inquiryKey(inquiry)} includePaddingHorizontal>
      <BenefitsNlpSearchResult benefitsInquiryDetails={inquiry} />
    </InlineBoundary>
  );
}

export function BenefitsNlpSearch({ search }: { search: BenefitsSearch }) {
  const { benefitsInquiryDetails: inquiry, keywordSearchHasFocus } = search;
  const typed = getTypedKeyword(search);
  // What was pressed goes: a suggestion, a category or "Cancel".
  const contentRef = useRef<HostInstance>(null);
  // The step is undefined during typing and the inquiry's key otherwise, so it changes when typing
  // ends and when another inquiry takes over.
  const pressGuard = useStep(keywordSearchHasFocus ? undefined : inquiryKey(inquiry), contentRef);
  return (
    <>
      <BenefitsNlpSearchBox search={search} />
      {typed !== undefined && (
        <BenefitNlpSearchSuggestion
          onSearchSuggestionPress={(keyword) => submitKeyword(search, keyword)}
          searchKeyword={typed}
        />
      )}
      <FocusTarget ref={contentRef}>
        <BenefitsNlpCategoryAndResults search={search} />
        {pressGuard}
      </FocusTarget>
    </>
  );
}
