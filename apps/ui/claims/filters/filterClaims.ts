/*
 * Narrows claims to those that fit the applied filters, and puts the same filters into criteria
 * for the back end. The two belong together: some filters can be sent only as the numbers of the
 * claims that passed, so getServerFilterCriteria needs the filtered claims as well as the state.
 * Without a state, filterClaims returns the list as it came and the criteria are empty.
 */
import { createDateTime } from '@microapps/ui';
import type { Code } from '@models/lib/common';

import { matchesSearch } from '@core/format';

import { isChosenPatient } from '../claim/patientChoice';
import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { type ClaimsFilterState, includesCode, MOST_RECENT } from './filterState';

/**
 * An empty choice means no restriction, not that nothing matches.
 */
const isChosen = (chosen: readonly Code[], code: Code) => chosen.length === 0 || includesCode(chosen, code);

/**
 * The birth date goes along with the name, because a father and a son can share one.
 */
const isForMember = ({ dateOfBirth, memberName }: ClaimSummaryItem, selectedMember: string) =>
  isChosenPatient(selectedMember, { birthDate: dateOfBirth, name: memberName });

/** Whether a claim's number, member or provider holds the text. */
export function matchesClaimSearch(claim: ClaimSummaryItem, text: string): boolean {
  const { billedBy, claimNumber, memberName, serviceFrom } = claim;
  return [claimNumber, memberName, billedBy, serviceFrom].some((field) => matchesSearch(field, text));
}

export function filterClaims(claims: readonly ClaimSummaryItem[], state: ClaimsFilterState | undefined) {
  if (!state) return claims;
  const { endDate, planNetworks, searchQuery, selectedMember, selectedProvider, startDate } = state;
  // With -1 the later day comes first: for days 1 and 3 the difference is -2, which turns into 2,
  // so day 3 moves ahead.
  const direction = state.selectedSortBy === MOST_RECENT ? -1 : 1;
  // Each claim's date is cut to the start of its day, so its time of day has no say in the
  // comparison with the two ends, both inclusive. The first map makes a new array, so the sort
  // leaves the caller's list in its own order.
  return claims
    .map((claim) => ({ claim, date: createDateTime(claim.serviceDate ?? claim.created).startOf('day') }))
    .filter(
      ({ claim, date }) =>
        matchesClaimSearch(claim, searchQuery) &&
        isForMember(claim, selectedMember) &&
        isChosen(state.selectedStatuses, claim.status) &&
        isChosen(state.selectedClaimTypes, claim.claimType) &&
        (planNetworks.length === 0 || planNetworks.some((network) => network === claim.network)) &&
        (!selectedProvider || claim.serviceFrom === selectedProvider) &&
        date >= startDate &&
        date <= endDate,
    )
    .sort((a, b) => direction * (a.date.toMillis() - b.date.toMillis()))
    .map(({ claim }) => claim);
}

/** The applied filters as the back end takes them. `shown` are the claims that they leave. */
export function getServerFilterCriteria(state: ClaimsFilterState | undefined, shown: readonly ClaimSummaryItem[]) {
  if (!state) return [];
  // With no member chosen this is empty. The check with every is true for an empty list, so
  // isMemberKnown holds and no patient is sent.
  const ofMember = shown.filter((claim) => state.selectedMember && isForMember(claim, state.selectedMember));
  const isMemberKnown = ofMember.every(({ dateOfBirth }) => dateOfBirth);
  const patients = isMemberKnown ? ofMember.map(({ dateOfBirth, memberName }) => `${memberName},[${dateOfBirth}]`) : [];
  const { planNetworks, searchQuery, selectedProvider } = state;
  // One shown claim without a named provider is enough to blank this. It then differs from a
  // chosen provider, and the claim numbers are sent in its place.
  const provider = shown.every(({ isProviderNamed }) => isProviderNamed) ? selectedProvider : '';
  // What the back end has no words for is told by the claims that it leaves.
  const needsNumbers =
    !isMemberKnown || provider !== selectedProvider || planNetworks.length > 0 || searchQuery.trim() !== '';
  const criteria = [
    { type: 'claimType', value: state.selectedClaimTypes.map(({ code }) => code) },
    { type: 'claimStatus', value: state.selectedStatuses.map(({ code }) => code) },
    { type: 'providerName', value: provider ? [provider] : [] },
    { type: 'patient', value: [...new Set(patients)] },
    { type: 'claimId', value: needsNumbers ? shown.map(({ claimNumber }) => claimNumber) : [] },
  ] as const;
  // Criteria without a value are left out, so the default state gives an empty list.
  return criteria.filter(({ value }) => value.length > 0).map(({ type, value }) => ({ type, value: [...value] }));
}
