/*
 * Keeps the state of the benefits search: the typed text, the field's focus, the last inquiry and
 * whether results show. Typing changes the text alone, and an inquiry starts when the member
 * submits a keyword or picks a category.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Benefits } from '@core/models';

export interface BenefitsInquiryDetails {
  inquiryKeyword: string;
  inquiryType: Benefits.BenefitQueryTypes;
}

export function useBenefitsSearch() {
  const [benefitsInquiryDetails, setInquiry] = useState<BenefitsInquiryDetails>();
  const [keywordSearch, setKeywordSearch] = useState<string>();
  const [keywordSearchHasFocus, setHasFocus] = useState(false);
  const [showSearchResults, setShowSearchResults] = useState(false);

  // Both ways of searching end here, so the results and the inquiry behind them are set together.
  function search(inquiryKeyword: string, inquiryType: Benefits.BenefitQueryTypes) {
    setShowSearchResults(true);
    setInquiry({ inquiryKeyword, inquiryType });
  }

  return {
    benefitsInquiryDetails,
    keywordSearch,
    keywordSearchHasFocus,
    showBenefitsDefaultContent: !keywordSearchHasFocus && !benefitsInquiryDetails && !keywordSearch,
    showSearchResults,
    onBackButtonPress: () => {
      setInquiry(undefined);
      setKeywordSearch(undefined);
    },
    onCategorySuggestionPress: (keyword: string) => {
      if (!keyword) return;
      Keyboard.dismiss();
      search(keyword, Benefits.BenefitQueryTypes.CATEGORY_QUERY);
    },
    onSearchChange: (text: string) => {
      setKeywordSearch(text);
      // Emptying the field also drops the inquiry, so the default content can return once focus is
      // gone.
      if (!text) setInquiry(undefined);
    },
    onSearchEnterPress: (keyword: string) => {
      if (keyword) search(keyword, Benefits.BenefitQueryTypes.SEARCH_QUERY);
    },
    onSearchFocusChange: (focused: boolean) => {
      setHasFocus(focused);
      // Returning to the field hides the results; losing focus does not bring them back.
      if (focused) setShowSearchResults(false);
    },
  };
}
