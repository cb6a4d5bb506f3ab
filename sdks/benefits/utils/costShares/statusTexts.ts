/*
 * Maps codes to display texts for two separate purposes. One function turns a coverage type code
 * into a title-cased name, the other turns a self-confirmation status into a tag label with an
 * optional title and message. Both have a default, so an unexpected code still gives a result.
 */
import { titleCaseFormat } from '@core/format';
import { Benefits, CoverageType } from '@core/models';

import type { BenefitsContent } from '../../content';
import type { SelfConfirmationDetails } from '../../services/types';

const { CoverageTypeCode, SelfConfirmationStatus } = Benefits;

/**
 * Codes that are not listed here, medical among them, resolve to the medical type.
 */
const coverageTypes: Partial<Record<Benefits.CoverageTypeCode, CoverageType>> = {
  [CoverageTypeCode.DENTAL]: CoverageType.DENTAL,
  [CoverageTypeCode.PHARMACY]: CoverageType.PHARMACY,
  [CoverageTypeCode.VISION]: CoverageType.VISION,
};

/** The name by which the carve-out operation knows a coverage type. */
export function getSelectedCoverageType(code: Benefits.CoverageTypeCode): string {
  return titleCaseFormat(coverageTypes[code] ?? CoverageType.MEDICAL);
}

export function getSelfConfirmationBenefitDetails(
  status: Benefits.SelfConfirmationStatus,
  content: BenefitsContent['nonStrategicSourceSystemsBenefits'],
): SelfConfirmationDetails {
  const tags = content.status;
  // An active status has a tag but no title or message, so users of the result must allow for
  // their absence.
  switch (status) {
    case SelfConfirmationStatus.ACTIVE:
      return { status, tagLabel: tags.active };
    case SelfConfirmationStatus.DENIED:
      return {
        message: content.benefitDeniedMessage,
        status,
        tagLabel: tags.denied,
        title: content.benefitDeniedTitle,
      };
    case SelfConfirmationStatus.SUBMITTED:
      return {
        message: content.benefitInitiatedMessage,
        status,
        tagLabel: tags.submitted,
        title: content.benefitInitiatedTitle,
      };
    case SelfConfirmationStatus.PENDING:
      return {
        message: content.benefitPendingMessage,
        status,
        tagLabel: tags.pending,
        title: content.benefitPendingTitle,
      };
    default:
      // Any other status is reported as not initiated, without texts, whatever value came in.
      return { status: SelfConfirmationStatus.NOT_INITIATED };
  }
}
