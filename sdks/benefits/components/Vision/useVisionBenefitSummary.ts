import { useState } from 'react';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { preloadResource, useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitCoverageType, BENEFITS_TAGS, type VisionBenefit } from '../../contract';

const { VISION_PLAN_DETAILS_CARD, VISION_SERVICE_LIMIT_CARD } = Benefits.VisibilityRules;
const MEDICAL_EYE_CARE: string = Benefits.VisionServiceType.MedicalEyeCare;

const isMedicalEyeCare = ({ planDetail }: VisionBenefit) => planDetail.description === MEDICAL_EYE_CARE;

export interface VisionCoverage {
  coverageKey: string;
  coverageType: BenefitCoverageType;
}

export function useVisionBenefitSummary({ coverageKey, coverageType }: VisionCoverage) {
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
  const [selectedCode, setSelectedCode] = useState<string>();
  const { infoMessage, visionDetail } = readBenefits();

  const hasCard = coverageType.visibilityRules?.some(
    (rule) => rule === VISION_PLAN_DETAILS_CARD || rule === VISION_SERVICE_LIMIT_CARD,
  );
  const benefits = hasCard ? visionDetail : [];
  const selected = benefits.find(({ planDetail }) => planDetail.code === selectedCode) ?? benefits[0];
  const visionBenefitTypes = benefits.map((benefit) => ({
    label: isMedicalEyeCare(benefit) ? content.medicalEyeCare : benefit.planDetail.description,
    value: benefit.planDetail.code,
  }));

  function onVisionBenefitClose() {
    if (!selected) return;
    const selectedVisionBenefit = selected.planDetail.description;
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.VISION_SUMMARY_BENEFIT_SELECTOR, { selectedVisionBenefit }));
  }

  return {
    content,
    infoMessage,
    onVisionBenefitClose,
    onVisionBenefitSelectionChange: (code: string) => setSelectedCode(code),
    selected,
    showServiceLimits: selected !== undefined && !isMedicalEyeCare(selected),
    singleVisionBenefitType: visionBenefitTypes.length === 1 ? visionBenefitTypes[0] : undefined,
    styles,
    visionBenefitTypes,
  };
}
