/*
 * Decides whom a visit can be booked for and stores the choice in the booking context. Members
 * marked as disabled are left out, and a sole remaining one is chosen without being asked.
 */
import { useEffect, useEffectEvent } from 'react';

import { namesAmong } from '@core/format';

import { type MemberOption, useMembers } from '../../hooks/useMembers';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useBookingContext } from '../Booking/BookingProviderContext';
import type { BookingPatient } from '../Booking/bookingState';

/**
 * Keeps the first address, which may be undefined, stores gender as genderCode and drops
 * isDisabled.
 */
const toPatient = ({ addresses, gender, isDisabled: _covered, ...member }: MemberOption): BookingPatient => ({
  ...member,
  address: addresses[0],
  genderCode: gender,
});

export function usePatientDropdown() {
  const context = useProviderFinderContext('patientDropdown');
  const { isRescheduled, patientFormData, setSelectedMember } = useBookingContext();
  const { selectedMember } = patientFormData;
  const members = useMembers();
  const covered = members.filter(({ isDisabled }) => !isDisabled);

  // Whom a booked visit is for may be on another plan than the one that is searched in.
  const choices = isRescheduled && selectedMember ? [selectedMember] : covered;

  const labelOf = namesAmong(choices);

  function onPatientChange(userId: string) {
    // An id that matches no member changes nothing.
    const member = members.find((option) => option.userId === userId);
    if (member) setSelectedMember(toPatient(member));
  }

  // Set only while nobody is selected and exactly one member is covered. With two it is undefined,
  // and once the choice is stored it becomes undefined again, so a selection is not overwritten.
  const onlyChoice = !selectedMember && covered.length === 1 ? covered[0]?.userId : undefined;
  // As an effect event it sees the latest members without being a dependency, so the effect runs
  // when onlyChoice changes and not on every render.
  const choose = useEffectEvent(onPatientChange);
  useEffect(() => {
    if (onlyChoice) choose(onlyChoice);
  }, [onlyChoice]);

  return {
    ...context,
    isDisabled: isRescheduled,
    items: choices.map((member) => ({ label: labelOf(member), value: member.userId })),
    onPatientChange,
    selectedId: selectedMember?.userId,
  };
}
