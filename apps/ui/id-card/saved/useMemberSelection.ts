import type { IdCardPatient } from '@models/lib/idcard';
import { useState } from 'react';

import { getMemberId } from '../data/cards';
import { toMemberChipItems } from '../data/toMemberChipItems';

/** A phone shows a family's saved cards one member at a time. */
export function useMemberSelection({ isMobile, patients }: { isMobile: boolean; patients: readonly IdCardPatient[] }) {
  const members = toMemberChipItems(patients);
  const [firstId] = useState(members[0]?.id);
  const [chosenId, setChosenId] = useState(firstId);

  // Whoever has gone from the list gives way to the first one.
  const isListed = (wanted?: string) => members.some(({ id }) => id === wanted);
  const selectedMemberId = [chosenId, firstId].find(isListed) ?? members[0]?.id;
  const showChipSelector = members.length > 1 && isMobile;
  return {
    /** A second press leads back to the first member. */
    handleMemberSelect: (id: string) => setChosenId(id === selectedMemberId ? firstId : id),
    members,
    patientsToShow: showChipSelector
      ? patients.filter((patient) => getMemberId(patient) === selectedMemberId)
      : patients,
    selectedMemberId,
    showChipSelector,
  };
}
