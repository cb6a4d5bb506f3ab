/*
 * Lets a retiree coverage's services be searched by keyword, with the search done by the request
 * and not on the loaded list. While a keyword is being typed, suggestions take the place of the
 * services; pressing one submits it. Otherwise the services for the submitted keyword are shown,
 * or the request goes out without a keyword when there is none.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useApi, useDebouncedValue } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { InlineBoundary, InputScroll, ScrollViewContentNoPadding, useStep } from '@ui';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsNlpSearchBox, getTypedKeyword, submitKeyword } from '../../components/Search/BenefitsNlpSearchBox';
import { KeywordSuggestions, TYPING_PAUSE } from '../../components/Search/KeywordSuggestions';
import { type CoverageParams, Screen } from '../../contract';
import { useBenefitsSearch } from '../../hooks/useBenefitsSearch';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitSection } from './BenefitSection';

function Suggestions({
  coverageKey,
  keyword,
  onPress,
}: {
  coverageKey: string;
  keyword: string;
  onPress: (keyword: string) => void;
}) {
  const { getGroupRetireeSolutionsKeywordSuggestions } = useBenefitsContextOnly().benefitsService;
  // Only the keyword is debounced. useApi sees a new one after typing has paused for TYPING_PAUSE,
  // so letters typed in quick succession are not requested one by one.
  const { data, error } = useApi(getGroupRetireeSolutionsKeywordSuggestions, [
    coverageKey,
    useDebouncedValue(keyword, TYPING_PAUSE),
  ]);
  return (
    <KeywordSuggestions
      hasFailed={error !== undefined}
      keywords={data?.suggestions}
      onSearchSuggestionPress={onPress}
    />
  );
}

function Services(params: CoverageParams & { keyword?: string }) {
  const { benefitsService, navigation } = useBenefitsContext();
  const [readBenefits] = useAsyncResource(
    benefitsService.getGroupRetireeSolutionsBenefitDetails,
    params.coverageKey,
    params.keyword,
  );
  // Keeps the categories of this coverage's plan type and makes one section of each service group.
  // A group named "Vision" with the services "Eye exam" and "Glasses" becomes a section of two
  // items, each carrying "Vision" as its categoryName, because the details route needs the
  // category along with the service name.
  const sections = readBenefits()
    .serviceCategory.filter(({ planType }) => planType === params.coverageCode)
    .flatMap(({ services }) => services)
    .map(({ categoryName, service }) => ({
      data: service.map(({ serviceName }) => ({ categoryName, title: serviceName })),
      title: categoryName,
    }));
  // No searchText is passed, since the keyword has already shaped the answer; the category headers
  // therefore stay in search results too. Spreading params also hands the keyword on to the
  // details screen.
  return (
    <BenefitSection
      onNavigationLinkPress={({ categoryName, title }) =>
        navigation.navigate(Screen.RETIREE_BENEFIT_DETAILS, { ...params, categoryName, serviceName: title })
      }
      sections={sections}
    />
  );
}

export function RetireeIndex({ benefitCoverage: { coverageKey }, coverageCode }: SelectedCoverage) {
  const search = useBenefitsSearch();
  // Undefined means that nothing is being typed. The tests below compare with undefined, so an
  // empty string would still show suggestions and not the services.
  const typed = getTypedKeyword(search);
  const keyword = search.benefitsInquiryDetails?.inquiryKeyword;
  const servicesRef = useRef<HostInstance>(null);
  // The step is undefined while the search field has focus and the keyword otherwise. A missing
  // keyword becomes '', which keeps the full list distinct from the state of typing.
  const pressGuard = useStep(search.keywordSearchHasFocus ? undefined : (keyword ?? ''), servicesRef);
  // The boundary is keyed by the keyword, so a new search mounts it and the services afresh and
  // does not carry over what it held for the previous keyword.
  return (
    <>
      <InputScroll>
        <ScrollViewContentNoPadding noExtraPadding top>
          <BenefitsNlpSearchBox search={search} />
          {typed !== undefined && (
            <Suggestions coverageKey={coverageKey} keyword={typed} onPress={(text) => submitKeyword(search, text)} />
          )}
        </ScrollViewContentNoPadding>
        {typed === undefined && (
          <FocusTarget ref={servicesRef}>
            <InlineBoundary key={keyword}>
              <Services coverageCode={coverageCode} coverageKey={coverageKey} keyword={keyword} />
            </InlineBoundary>
          </FocusTarget>
        )}
      </InputScroll>
      {pressGuard}
    </>
  );
}
