import { useMemo } from 'react';

import { isDefined } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { type FinderMember, getSelectedPlan } from '../state';

export interface MemberOption extends Pick<
  FinderMember,
  'addresses' | 'dateOfBirth' | 'firstName' | 'gender' | 'lastName' | 'relationship'
> {
  /** The selected plan does not cover this member. */
  isDisabled: boolean;
  userId: string;
}

/** Everyone of the family, for a choice of whom a search or a visit is for. */
export function useMembers(): MemberOption[] {
  const { state } = useProviderFinderContextOnly();
  const { members } = state;
  const coveredBy = getSelectedPlan(state)?.members;

  return useMemo(() => {
    const covered = new Set(coveredBy?.map(({ mbrUid }) => mbrUid));
    return Object.values(members)
      .filter(isDefined)
      .map(({ addresses, dateOfBirth, firstName, gender, lastName, primaryId, relationship }) => ({
        addresses,
        dateOfBirth,
        firstName,
        ...(gender && { gender }),
        isDisabled: !covered.has(primaryId),
        lastName,
        relationship,
        userId: primaryId,
      }));
  }, [coveredBy, members]);
}
