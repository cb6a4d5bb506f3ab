import { Benefits } from '@core/models';

import { type BenefitCoverage, type BenefitCoverageType, EnrollmentGroup, EnrollmentType } from './types';

const { DENTAL, MEDICAL } = Benefits.CoverageTypeCode;

const singleEnrollments: string[] = [...Object.values(EnrollmentGroup), ...Object.values(EnrollmentType)];

export function getCoverageInfo(
  { coverageTypes }: Pick<BenefitCoverage, 'coverageTypes'>,
  code: Benefits.CoverageTypeCode,
): BenefitCoverageType | undefined {
  return coverageTypes.find(({ coverageInfo }) => coverageInfo.code === code);
}

/** Whether the coverage has figures for a family as a whole. */
export function getFamilyType({ enrollmentTypeCode }: Pick<BenefitCoverage, 'enrollmentTypeCode'>): boolean {
  return !singleEnrollments.includes(enrollmentTypeCode?.code ?? '');
}

export function getMedicalDentalCheck(code: Benefits.CoverageTypeCode): boolean {
  return code === MEDICAL || code === DENTAL;
}

/** Dental benefits that are part of a medical plan share its limits, wherever they are administered. */
export function getStandAloneSurnelDentalSystem(
  code: Benefits.CoverageTypeCode,
  coverage: Pick<BenefitCoverage, 'coverageTypes' | 'surnelDental'>,
): boolean {
  return code === DENTAL && coverage.surnelDental !== undefined && !getCoverageInfo(coverage, DENTAL)?.isEmbeddedDental;
}
