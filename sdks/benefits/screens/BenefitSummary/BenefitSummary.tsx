import { View } from 'react-native';

import { Benefits } from '@core/models';
import { InlineBoundary, ScrollView } from '@ui';

import { BenefitsNoActiveCoverage } from '../../components/BenefitsNoActiveCoverage';
import { CoverageSelection, MedicalCoverageSelection } from '../../components/CoverageSelection';
import { UserToggle } from '../../components/UserToggle';
import { type SelectedCoverage, useSelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitSummaryContext } from './BenefitSummaryContext';
import { CoverageBody } from './CoverageBody';
import { CoverageTypePicker } from './CoverageTypePicker';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';
import { useBenefitSummary } from './useBenefitSummary';

const { DENTAL, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;

/** The coverages whose figures differ from member to member. */
const personalCoverages = [DENTAL, MEDICAL, PHARMACY, VISION];

const USER_TOGGLE_INDEX = [1];

function CoverageSummary(coverage: SelectedCoverage) {
  const { benefitCoverage, coverageCode, mbrUid } = coverage;
  const { coverageTypes, isGroup, onBodyLayout, onHeaderLayout, scrollRef, styles, summaryContext } =
    useBenefitSummary(coverage);
  const { groupName, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);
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
          <Header
            coverageTypeName={coverageTypes.find(({ value }) => value === coverageCode)?.label}
            groupName={groupName}
            planName={benefitCoverage.planName}
          />
          <CoverageTypePicker coverageCode={coverageCode} coverageTypes={coverageTypes} />
        </View>
        <View style={styles.userToggle}>
          {personalCoverages.includes(coverageCode) && (
            <UserToggle
              benefitCoverage={benefitCoverage}
              coverageCode={coverageCode}
              isGroup={isGroup}
              isNewPlanAtAGlance={showMedicalPlanAtGlance}
              mbrUid={mbrUid}
            />
          )}
        </View>
        <View onLayout={onBodyLayout} style={styles.body}>
          {/* The key starts every card afresh for another coverage, also after a failure. */}
          <InlineBoundary key={benefitCoverage.coverageKey + coverageCode}>
            <CoverageBody />
          </InlineBoundary>
        </View>
      </ScrollView>
    </BenefitSummaryContext>
  );
}

export function BenefitSummary() {
  const coverage = useSelectedCoverage();
  return coverage ? <CoverageSummary {...coverage} /> : <BenefitsNoActiveCoverage />;
}
