/*
 * Shows a member's vision benefits: the type on display, its service details and, where they
 * apply, its service limits. The hook loads the data and tracks the selection; this component
 * chooses between a fixed label and a picker. The selected benefit feeds the detail view, and its
 * code feeds the limits.
 */
import { InlineAlert, InlineBoundary, Select, SubsectionHeader, Text } from '@ui';

import { Section } from '../Section';
import { useVisionBenefitSummary, type VisionCoverage } from './useVisionBenefitSummary';
import { VisionBenefitDetail } from './VisionBenefitDetail';
import { VisionServiceLimit } from './VisionServiceLimit';

/** Reads the member who is selected when it mounts, so it must be keyed by that member. */
export function VisionBenefitSummary(coverage: VisionCoverage) {
  const {
    content,
    infoMessage,
    onVisionBenefitClose,
    onVisionBenefitSelectionChange,
    selected,
    showServiceLimits,
    singleVisionBenefitType,
    styles,
    visionBenefitTypes,
  } = useVisionBenefitSummary(coverage);
  // Without a selected benefit there is nothing to detail, so an alert takes the place of the
  // whole view. The hook's infoMessage is used unless it is null or undefined, in which case the
  // general no-data text appears.
  if (!selected) {
    return (
      <InlineAlert styles={styles.parts.alert} type="info">
        {infoMessage ?? content.noDataFound}
      </InlineAlert>
    );
  }

  // A single benefit type is shown as a plain subheading, since there is nothing to choose;
  // otherwise the picker shows the selected plan's code as its value. The limits receive that same
  // code, so they follow the picker, and they sit in an InlineBoundary of their own, apart from
  // the benefit details.
  return (
    <>
      <Section title={singleVisionBenefitType ? content.benefitHeader : content.selectBenefit}>
        <Text bodySmall>{singleVisionBenefitType ? content.benefitDescription : content.selectBenefitDescription}</Text>
        {singleVisionBenefitType ? (
          <SubsectionHeader compact title={singleVisionBenefitType.label} />
        ) : (
          <Select
            accessibilityLabel={content.selectBenefit}
            doneText={content.doneButton}
            items={visionBenefitTypes}
            onClose={onVisionBenefitClose}
            onValueChange={onVisionBenefitSelectionChange}
            pickerTitle={content.selectBenefit}
            placeholder={null}
            testID="benefits.visionBenefitSummary.visionBenefitDropDown"
            value={selected.planDetail.code}
          />
        )}
        <VisionBenefitDetail benefit={selected} />
      </Section>
      {showServiceLimits && (
        <InlineBoundary>
          <VisionServiceLimit {...coverage} selectedBenefitId={selected.planDetail.code} />
        </InlineBoundary>
      )}
    </>
  );
}
