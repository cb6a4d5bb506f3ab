/*
 * Picks the index of services that suits the selected coverage and opens the matching details
 * screen from it. Coverages with retiree benefits get RetireeIndex, which has its own search; the
 * others share a search field here, above either NssIndex or StandardIndex. Both of those load
 * their whole index and leave the filtering to BenefitSection.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { InlineBoundary, InputScroll, SearchInput } from '@ui';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { withCoverage } from '../../components/withCoverage';
import { Screen } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { hasRetireeBenefits } from '../../utils/coverage/benefitSource';
import { BenefitSection } from './BenefitSection';
import { RetireeIndex } from './RetireeIndex';

type IndexProps = SelectedCoverage & { searchText: string };

function StandardIndex({ benefitCoverage: { coverageKey }, coverageCode, searchText }: IndexProps) {
  const { benefitsService, navigation } = useBenefitsContext();
  // The search text is not among the arguments, so typing filters what is loaded and does not
  // change the request.
  const [readIndex] = useAsyncResource(benefitsService.getBenefitIndex, coverageKey, coverageCode);
  return (
    <BenefitSection
      onNavigationLinkPress={({ benefitId }) =>
        navigation.navigate(Screen.BENEFIT_DETAILS, { benefitId, coverageCode, coverageKey })
      }
      searchText={searchText}
      sections={readIndex().sections}
    />
  );
}

/**
 * These rows are opened by title, not by id: the details screen looks for a row with exactly this
 * title. The coverage code is passed a second time as planType, which that screen uses to request
 * the same index.
 */
function NssIndex({ benefitCoverage: { benefitDetailsCode, coverageKey }, coverageCode, searchText }: IndexProps) {
  const { benefitsService, navigation } = useBenefitsContext();
  const [readIndex] = useAsyncResource(benefitsService.getBenefitNss, coverageKey, coverageCode, benefitDetailsCode);
  return (
    <BenefitSection
      onNavigationLinkPress={({ title }) =>
        navigation.navigate(Screen.NSS_BENEFIT_DETAILS, { coverageCode, coverageKey, planType: coverageCode, title })
      }
      searchText={searchText}
      sections={readIndex().alphaBenefitKeywords}
    />
  );
}

function AlphabeticalIndex(coverage: SelectedCoverage) {
  const { content, getIconNode, styles } = useBenefitsContextOnly();
  const [searchText, setSearchText] = useState('');
  // Both candidates are defined at module level, so the choice keeps its identity between renders
  // and typing does not remount the index.
  const Index = coverage.benefitCoverage.isNonStandardSourceSystem ? NssIndex : StandardIndex;
  // The search field sits outside the boundary, so whatever the boundary shows in place of the
  // index leaves the field and its text alone.
  return (
    <InputScroll contentContainerStyle={styles.parts.section}>
      <SearchInput
        accessoryEnd={searchText ? getIconNode(Icon.CANCEL) : null}
        onAccessoryEndPress={() => setSearchText('')}
        onChangeText={setSearchText}
        placeholder={content.benefitNlpSearch.searchPlaceholder}
        testID="benefits.index.search"
        value={searchText}
      />
      <InlineBoundary>
        <Index {...coverage} searchText={searchText} />
      </InlineBoundary>
    </InputScroll>
  );
}

/**
 * The retiree test comes first, so for such a coverage the source system flag is not consulted.
 */
export const FindCoveredServices = withCoverage((coverage) =>
  hasRetireeBenefits(coverage) ? <RetireeIndex {...coverage} /> : <AlphabeticalIndex {...coverage} />,
);
