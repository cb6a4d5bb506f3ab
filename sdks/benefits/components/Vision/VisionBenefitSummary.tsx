import { useState } from 'react';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { preloadResource, useAsyncResource } from '@core/sdk';
import { InlineAlert, InlineBoundary, Select, SubsectionHeader, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitCoverageType, BENEFITS_TAGS, type VisionBenefit } from '../../contract';
import { Section } from '../Section';
import { VisionBenefitDetail } from './VisionBenefitDetail';
import { VisionServiceLimit } from './VisionServiceLimit';

const { VISION_PLAN_DETAILS_CARD, VISION_SERVICE_LIMIT_CARD } = Benefits.VisibilityRules;
const MEDICAL_EYE_CARE: string = Benefits.VisionServiceType.MedicalEyeCare;

const isMedicalEyeCare = ({ planDetail }: VisionBenefit) => planDetail.description === MEDICAL_EYE_CARE;

interface VisionBenefitSummaryProps {
  coverageKey: string;
  coverageType: BenefitCoverageType;
}

/** Reads the member who is selected when it mounts, so it must be keyed by that member. */
export function VisionBenefitSummary({ coverageKey, coverageType }: VisionBenefitSummaryProps) {
  const {
    benefitsService,
    content: { visionBenefitSummary: content },
    metrics,
    state,
    styles,
  } = useBenefitsContextOnly();
  const { userId } = state.selectedUser;
  const [readBenefits] = useAsyncResource(benefitsService.getVisionBenefitDetail, coverageKey, coverageType, userId);
  // The limits load alongside. Once only, or every drawing would repeat a call that failed.
  useState(() => preloadResource(benefitsService.getVisionServiceDetails, coverageKey, coverageType, userId));
  const [selectedCode, setSelectedCode] = useState<string | null>();
  const { infoMessage, visionDetail } = readBenefits();

  const selected = visionDetail.find(({ planDetail }) => planDetail.code === selectedCode) ?? visionDetail[0];
  const hasCard = coverageType.visibilityRules?.some(
    (rule) => rule === VISION_PLAN_DETAILS_CARD || rule === VISION_SERVICE_LIMIT_CARD,
  );
  if (!selected || !hasCard)
    return (
      <InlineAlert styles={styles.parts.alert} type="info">
        {infoMessage ?? content.noDataFound}
      </InlineAlert>
    );

  const labelOf = (benefit: VisionBenefit) =>
    isMedicalEyeCare(benefit) ? content.medicalEyeCare : benefit.planDetail.description;
  const isSingle = visionDetail.length === 1;
  const onVisionBenefitClose = () =>
    metrics.trackAction(
      formatLabel(BENEFITS_TAGS.ACTIONS.VISION_SUMMARY_BENEFIT_SELECTOR, {
        selectedVisionBenefit: selected.planDetail.description,
      }),
    );

  return (
    <>
      <Section title={isSingle ? content.benefitHeader : content.selectBenefit}>
        <Text bodySmall>{isSingle ? content.benefitDescription : content.selectBenefitDescription}</Text>
        {isSingle ? (
          <SubsectionHeader compact title={labelOf(selected)} />
        ) : (
          <Select
            accessibilityLabel={content.selectBenefit}
            doneText={content.doneButton}
            items={visionDetail.map((benefit) => ({ label: labelOf(benefit), value: benefit.planDetail.code }))}
            onClose={onVisionBenefitClose}
            onValueChange={setSelectedCode}
            pickerTitle={content.selectBenefit}
            placeholder={null}
            testID="benefits.visionBenefitSummary.visionBenefitDropDown"
            value={selected.planDetail.code}
          />
        )}
        <VisionBenefitDetail benefit={selected} />
      </Section>
      {!isMedicalEyeCare(selected) && (
        <InlineBoundary>
          <VisionServiceLimit
            coverageKey={coverageKey}
            coverageType={coverageType}
            selectedBenefitId={selected.planDetail.code}
          />
        </InlineBoundary>
      )}
    </>
  );
}
