/*
 * Keeps what each person is interested in, and translates it both for the list of interests and
 * for the order of health news. The table in groups is fixed; only the set of chosen codes and the
 * hasAnswered mark change. updateInterests replaces them, getInterests lays them over the table,
 * and categoriesOfInterest turns them into the news categories that are to come first.
 */
import { z } from 'zod';

import { Engagement } from '@core/models';
import type { InterestsResponse } from '@sdks/myhealthdashboard/services/news/wire';

import type { Call } from '../../backend/Call';
import { rememberFor } from '../../state';

const { InterestCode, InterestType, TopicCategory } = Engagement;

/**
 * The category is optional: an interest without one can be shown and chosen like the others, but
 * has no effect on the news.
 */
type Row = [code: Engagement.InterestCode, english: string, spanish: string, category?: string];

/**
 * The response keeps this order of groups and rows. Codes have to be unique across all groups,
 * because a person's choice is stored as bare codes without their type. Categories may repeat: P5
 * and E1 both lead to MIND_BODY.
 */
const groups: [type: Engagement.InterestType, rows: Row[]][] = [
  [
    InterestType.Physical,
    [
      [InterestCode.P1, 'Eat better', 'Comer mejor', TopicCategory.HEALTHY_EATING],
      [InterestCode.P2, 'Be active', 'Moverse más', TopicCategory.EXERCISE],
      [InterestCode.P3, 'Sleep well', 'Dormir bien', TopicCategory.SLEEP],
      [InterestCode.P4, 'Heart health', 'Corazón sano'],
      [InterestCode.P5, 'Relax', 'Relajarse', TopicCategory.MIND_BODY],
      [InterestCode.P6, 'Healthy teeth', 'Dientes sanos'],
      [InterestCode.P7, 'My family', 'Mi familia', TopicCategory.FAMILY_HEALTH],
      [InterestCode.P8, 'Bones and joints', 'Huesos y articulaciones'],
    ],
  ],
  [InterestType.Emotional, [[InterestCode.E1, 'Less stress', 'Menos estrés', TopicCategory.MIND_BODY]]],
  [InterestType.Economic, [[InterestCode.EC1, 'Save money', 'Ahorrar dinero']]],
];

/**
 * Two interests are chosen from the start although hasAnswered is false, so the mark, and not an
 * empty choice, tells that the person has yet to answer. The function builds a new Set at each
 * call, which keeps one person's choice apart from another's.
 */
const chosenBy = rememberFor(() => ({
  codes: new Set<string>([InterestCode.P1, InterestCode.P3]),
  hasAnswered: false,
}));

/**
 * Returns the whole table for every person, with isSelected set from the stored codes, so the
 * client needs no list of its own.
 */
export function getInterests({ person, say }: Call): InterestsResponse {
  const { codes, hasAnswered } = chosenBy(person);
  return {
    hasAnswered,
    interestTypes: groups.map(([type, rows]) => ({
      interests: rows.map(([code, english, spanish]) => ({
        code,
        isSelected: codes.has(code),
        value: say(english, spanish),
      })),
      type,
    })),
  };
}

/**
 * Only the codes are read. Each code in the request counts as chosen, whatever else is sent along
 * with it, and the group it comes in is not compared with the table.
 */
const body = z.object({
  hasAnswered: z.boolean(),
  interestTypes: z.array(z.object({ interests: z.array(z.object({ code: z.string() })) })),
});

export function updateInterests(call: Call): void {
  const { hasAnswered, interestTypes } = call.parse(body);
  // Flattens the groups into one list of codes; the Set below then drops any that were sent twice.
  const codes = interestTypes.flatMap(({ interests }) => interests.map(({ code }) => code));
  // The new set takes the place of the old one, so interests that are missing from the request are
  // no longer chosen, and an empty list clears them all. The remembered object is changed in
  // place, which is how later calls see it. A code that is not in the table is stored but matches
  // no row.
  Object.assign(chosenBy(call.person), { codes: new Set(codes), hasAnswered });
}

/** The categories of health news that the member's interests name. */
export function categoriesOfInterest({ person }: Call): Set<string> {
  // Because this reads the same state as getInterests, a change of interests reorders the news at
  // the next request.
  const { codes } = chosenBy(person);
  const rows = groups.flatMap(([, ofType]) => ofType);
  // Walks the table and not the codes, leaving out rows that are not chosen or have no category.
  // The initial P1 and P3 give HEALTHY_EATING and SLEEP, P5 with E1 gives MIND_BODY once, and P4
  // alone gives an empty set, which leaves the news in its usual order.
  return new Set(rows.flatMap(([code, , , category]) => (category && codes.has(code) ? category : [])));
}
