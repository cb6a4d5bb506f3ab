/*
 * Works out which member and card are selected, using functions that leave the state unchanged.
 * The active card is found in two steps, the member by id and then the card by index, and a miss
 * at either step gives undefined or an empty value instead of an error.
 */
import { formatDate, getFullName } from '@core/format';
import { DateFormat } from '@core/models';
import type { ToggleUser } from '@ui';

import type { CardSelection, IDCard, MemberIdCards } from '../services/types';

export const getSelectedMember = ({ memberIdCards, selectedMemberId }: CardSelection) =>
  memberIdCards[selectedMemberId];

export const getSelectedCards = (state: CardSelection): IDCard[] => getSelectedMember(state)?.idCards ?? [];

export const getActiveCard = (state: CardSelection): IDCard | undefined =>
  getSelectedCards(state)[state.activeIdCardIndex];

export function getSelectedUserName({ state }: { state: CardSelection }): string {
  const member = getSelectedMember(state);
  return member ? getFullName(member) : '';
}

/**
 * Entries with an empty member id are left out, and missing details become blank names.
 */
export function getUsers(memberIdCards: MemberIdCards): ToggleUser[] {
  return Object.entries(memberIdCards)
    .filter(([userId]) => userId)
    .map(([userId, member]) => ({
      dateOfBirth: formatDate(member?.dateOfBirth, DateFormat.MM_DD_YYYY),
      firstName: member?.firstName ?? '',
      lastName: member?.lastName ?? '',
      userId,
    }));
}

/** Shows the first card of the preferred member or, if that member has none, of the first one who has. */
export function selectFirstCard(memberIdCards: MemberIdCards, preferredId: string): CardSelection {
  // "First" follows the order of `Object.keys`, where integer-like ids come before others in
  // ascending order. Without members the id is blank.
  const selectedMemberId = memberIdCards[preferredId] ? preferredId : (Object.keys(memberIdCards)[0] ?? '');
  return { activeIdCardIndex: 0, memberIdCards, selectedMemberId };
}

/**
 * Transient data counts too, since a card built from a record has both faces empty.
 */
export const hasCardToShow = (idCards: IDCard[]) =>
  idCards.some(({ back, front, transientData }) => front || back || transientData);
