/*
 * Unpacks the card list and the viewable members, then joins them by mbrUid. Members are first
 * flattened out of their contracts and split into active entries and transient records; once the
 * service has turned these into cards, the adapter groups them under their holders.
 */
import { withoutTime } from '@core/format';
import { AbstractAdapter, findList } from '@core/service';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { CardHolder, IDCard, MemberIdCards } from '../types';
import type { ActiveCardEntry, ListCardsResponse, ListedMember } from '../wire';

type ViewableMembers = Map<string, CardHolder>;

/** A member is listed once under each of their contracts. */
export const formatListCardsApiResponse = (answer: ListCardsResponse) => ({
  member: findList(answer, 'contracts').flatMap(({ member }) => member),
});

/**
 * Name and member id are copied onto each card, since the flat list no longer shows whose it is.
 * Members without either kind of card simply add nothing.
 */
export const getActiveMemCardIdsAndTransientCards = (members: ListedMember[]) => ({
  activeMemberCardIds: members.flatMap(({ firstName, idCards = [], lastName, mbrUid = '' }) =>
    idCards.map((card): ActiveCardEntry => ({ ...card, firstName, lastName, mbrUid })),
  ),
  transientCards: members.flatMap(({ transientCards = [] }) => transientCards),
});

/**
 * A missing list gives an empty map. If a member occurs twice, the last entry wins.
 */
export const getViewableMembersInfo = (
  allowedMembers: ViewableMembersResponse['allowedMembers'] = [],
): ViewableMembers =>
  new Map(
    allowedMembers.map(({ member }) => [
      member.mbrUid,
      { dateOfBirth: withoutTime(member.dob), firstName: member.firstNm, lastName: member.lastNm },
    ]),
  );

export class CommercialIDCardResponseAdapter extends AbstractAdapter {
  transformResponse({
    digitalIdCards,
    viewableMembers,
  }: {
    digitalIdCards: IDCard[];
    viewableMembers: ViewableMembers;
  }) {
    const memberIdCards: MemberIdCards = {};
    for (const card of digitalIdCards) {
      const { firstName, lastName, mbrUid } = card;
      // The first card of a member creates the entry and later ones are appended. Details of a
      // viewable member override the names on the card; for a member who is not in the map the
      // spread adds nothing, and the card's own names stand without a birth date.
      (memberIdCards[mbrUid] ??= { firstName, lastName, ...viewableMembers.get(mbrUid), idCards: [] }).idCards.push(
        card,
      );
    }
    return memberIdCards;
  }
}
