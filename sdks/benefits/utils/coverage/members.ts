/*
 * Builds the entries of the member switcher from one benefit coverage, and decides whether a
 * family entry goes ahead of the members.
 */
import { formatDate } from '@core/format';
import { Benefits, ID } from '@core/models';

import { type BenefitCoverage, EnrollmentGroup, EnrollmentType, type SelectedUser } from '../../services/types';

const { VISION } = Benefits.CoverageTypeCode;

/** The choices of the member switcher. The family comes first, where the coverage has figures for it. */
export function getMembers(
  benefitCoverage: Pick<BenefitCoverage, 'coverageTypes' | 'enrollmentTypeCode' | 'members'> | undefined,
  familyLabel: string,
  coverageCode: Benefits.CoverageTypeCode,
  isGroup: boolean,
): SelectedUser[] {
  if (!benefitCoverage) return [];
  const { coverageTypes, enrollmentTypeCode, members } = benefitCoverage;
  const users = members.map(({ dateOfBirth, firstName, ids, lastName }) => ({
    dateOfBirth: formatDate(dateOfBirth),
    firstName,
    lastName,
    userId: ids[ID.MEMBER_ID] ?? '',
  }));

  // Vision as the sole coverage type counts whatever code is asked for. With medical beside it,
  // only the vision code does.
  const isVision =
    coverageCode === VISION || (coverageTypes.length === 1 && coverageTypes[0]?.coverageInfo.code === VISION);
  // The two sets differ, so the same code can mean a single enrollment in a group and still bring
  // the family entry outside one.
  const singleEnrollments: string[] = Object.values(isGroup ? EnrollmentGroup : EnrollmentType);
  if (isVision || singleEnrollments.includes(enrollmentTypeCode?.code ?? '')) return users;
  return [{ dateOfBirth: '', firstName: familyLabel, isFamily: true, lastName: '', userId: '' }, ...users];
}
