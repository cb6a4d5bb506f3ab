/*
 * Lays out the benefit summary: header and search, the choice of member, the cards of the
 * coverage, and plan resources. One hook supplies state, handlers and the context value, which the
 * provider shares with the cards below so that they need no props. During a search the other parts
 * are hidden by style and stay mounted.
 */
import { View } from 'react-native';

import { InlineBoundary, InputScroll } from '@ui';

import { BenefitsNlpSearch } from '../../components/Search/BenefitsNlpSearch';
import { withCoverage } from '../../components/withCoverage';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitSummaryContext } from './BenefitSummaryContext';
import { CoverageBody } from './CoverageBody';
import { CoverageSelection, MedicalCoverageSelection } from './CoverageSelection';
import { CoverageTypePicker } from './CoverageTypePicker';
import { PlanResources } from './PlanResources';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';
import { useBenefitSummary } from './useBenefitSummary';
import { UserToggle } from './UserToggle';

/**
 * Position of the member toggle among the direct children of the scroll view. Its outer View is
 * rendered even without a toggle, since otherwise the body would move to index 1 and stick
 * instead. A child added before it must change this number. Being outside the component, the array
 * stays the same between renders.
 */
const USER_TOGGLE_INDEX = [1];

function CoverageSummary(coverage: SelectedCoverage) {
  const { benefitCoverage, coverageCode, mbrUid } = coverage;
  const {
    coverageTypeName,
    coverageTypes,
    hasSearch,
    hasUserToggle,
    isGroup,
    onBodyLayout,
    onHeaderLayout,
    scrollRef,
    search,
    styles,
    summaryContext,
  } = useBenefitSummary(coverage);
  const { groupName, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);
  // The summary waits behind a search, and comes back as it was left.
  const hiddenWhileSearching = hasSearch && !search.showBenefitsDefaultContent && styles.hidden;
  // Both headers take the same props, so only the component changes.
  const Header = showMedicalPlanAtGlance ? MedicalCoverageSelection : CoverageSelection;

  // The search lies outside the hidden views but inside the measured header, so it stays visible
  // while the rest is hidden and counts toward the header's layout.
  return (
    <BenefitSummaryContext value={summaryContext}>
      <InputScroll
        ref={scrollRef}
        contentContainerStyle={styles.contentContainerStyle}
        stickyHeaderIndices={USER_TOGGLE_INDEX}
        testID="benefits.summary"
      >
        <View onLayout={onHeaderLayout}>
          <View style={hiddenWhileSearching}>
            <Header coverageTypeName={coverageTypeName} groupName={groupName} planName={benefitCoverage.planName} />
            <CoverageTypePicker coverageCode={coverageCode} coverageTypes={coverageTypes} />
          </View>
          {hasSearch && <BenefitsNlpSearch search={search} />}
        </View>
        <View style={styles.userToggle}>
          {hasUserToggle && (
            <View style={hiddenWhileSearching}>
              <UserToggle
                benefitCoverage={benefitCoverage}
                coverageCode={coverageCode}
                isGroup={isGroup}
                isNewPlanAtAGlance={showMedicalPlanAtGlance}
                mbrUid={mbrUid}
              />
            </View>
          )}
        </View>
        <View onLayout={onBodyLayout} style={[styles.body, hiddenWhileSearching]}>
          {/* The key starts every card afresh for another coverage, also after a failure. */}
          <InlineBoundary key={benefitCoverage.coverageKey + coverageCode}>
            <CoverageBody />
          </InlineBoundary>
        </View>
        <View style={hiddenWhileSearching}>
          <PlanResources key={benefitCoverage.coverageKey + coverageCode} />
        </View>
      </InputScroll>
    </BenefitSummaryContext>
  );
}

export const BenefitSummary = withCoverage(CoverageSummary);
