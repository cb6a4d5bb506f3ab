import { View } from 'react-native';

import { Benefits } from '@core/models';
import { InlineBoundary, ScrollView } from '@ui';

import { CoverageSelection, MedicalCoverageSelection } from '../../components/CoverageSelection';
import { BenefitsNlpSearch } from '../../components/Search/BenefitsNlpSearch';
import { UserToggle } from '../../components/UserToggle';
import { withCoverage } from '../../components/withCoverage';
import { useBenefitsSearch } from '../../hooks/useBenefitsSearch';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { hasNaturalLanguageSearch } from '../../utils/coverage/benefitSource';
import { BenefitSummaryContext } from './BenefitSummaryContext';
import { CoverageBody } from './CoverageBody';
import { CoverageTypePicker } from './CoverageTypePicker';
import { PlanResources } from './PlanResources';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';
import { useBenefitSummary } from './useBenefitSummary';

const { DENTAL, EMPLOYEE_ASSISTANCE_PROGRAM, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;

/** The coverages whose figures differ from member to member. */
const personalCoverages = [DENTAL, MEDICAL, PHARMACY, VISION];

const USER_TOGGLE_INDEX = [1];

function CoverageSummary(coverage: SelectedCoverage) {
  const { benefitCoverage, coverageCode, mbrUid } = coverage;
  const { coverageTypes, isGroup, onBodyLayout, onHeaderLayout, scrollRef, styles, summaryContext } =
    useBenefitSummary(coverage);
  const { groupName, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);
  // The assistance program's card is headed with that name already.
  const coverageTypeName =
    coverageCode === EMPLOYEE_ASSISTANCE_PROGRAM
      ? undefined
      : coverageTypes.find(({ value }) => value === coverageCode)?.label;
  const search = useBenefitsSearch();
  const hasSearch = hasNaturalLanguageSearch(coverage);
  // The summary waits behind a search, and comes back as it was left.
  const hiddenWhileSearching = hasSearch && !search.showBenefitsDefaultContent && styles.hidden;
  const Header = showMedicalPlanAtGlance ? MedicalCoverageSelection : CoverageSelection;

  return (
    <BenefitSummaryContext value={summaryContext}>
      <ScrollView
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
          {personalCoverages.includes(coverageCode) && (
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
      </ScrollView>
    </BenefitSummaryContext>
  );
}

export const BenefitSummary = withCoverage(CoverageSummary);
