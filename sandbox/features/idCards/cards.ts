/*
 * Decides which cards a person has and puts them in the shapes of the ID-card service. cardsOf is
 * the base: the listing, the drawn faces and the checks on requested ids start from its result.
 * Accounts that hasOnlyData picks out are listed with the data of a card instead of card ids,
 * through cardDataOf. Nothing is stored, so ids are derived from the member's id and come out the
 * same on each call.
 */
import { Benefits, Business, IdCard } from '@core/models';
import type { ListedMember, TransientRecord } from '@sdks/idcard/services/wire';

import { currentYear } from '../../clock';
import type { Account, Person } from '../../members';
import { contractsOf } from '../benefits/contracts';

/**
 * Shared by the printed faces and the data-only answers, so that both show the same pharmacy
 * numbers.
 */
export const RX = { bin: '020471', group: 'RX2210', pcn: 'TVR' };

export interface DemoCard {
  id: string;
  kind: 'dental' | 'medical';
  planName: string;
  year: number;
}

/** Members whose employer administers the plan, or whose card is not printed yet, have only its data. */
export const hasOnlyData = ({ traits }: Account) =>
  traits.some((trait) => ['emulated', 'jointAgency', 'unprintedCard'].includes(trait));

/** Vendors send cards of their own, and children are on their parents'. */
const dentalPlanOf = (account: Account, { mbrUid, relationship }: Person) =>
  relationship === 'child' || account.business === Business.TOLVA || hasOnlyData(account)
    ? undefined
    : contractsOf(account)
        .flatMap(({ coverage }) => coverage)
        .find(
          ({ coverageType, member }) =>
            member.some((covered) => covered.mbrUid === mbrUid) &&
            coverageType.some(
              ({ coverageTypeCd, vendor }) => coverageTypeCd.code === Benefits.CoverageTypeCode.DENTAL && !vendor,
            ),
        )?.planNm;

/**
 * The list is never empty and starts with this year's medical card; callers that name no card take
 * the first one.
 */
export function cardsOf(account: Account, person: Person): DemoCard[] {
  const { planName, traits } = account;
  const year = currentYear();
  const medical: DemoCard = { id: `medical-${person.mbrUid}`, kind: 'medical', planName, year };
  // With two contracts the second card is next year's copy under its own id, and a dental plan is
  // not looked up.
  if (traits.includes('multiContract')) return [medical, { ...medical, id: `next-${person.mbrUid}`, year: year + 1 }];
  const dentalPlan = dentalPlanOf(account, person);
  return dentalPlan
    ? [medical, { id: `dental-${person.mbrUid}`, kind: 'dental', planName: dentalPlan, year }]
    : [medical];
}

export function cardDataOf(
  { groupId, planName, traits }: Account,
  { firstName, hcid, lastName, mbrUid }: Person,
): TransientRecord {
  // An emulated account sets both indicators below, a joint agency one just the first, and an
  // unprinted card neither.
  const isSuppressed = traits.includes('emulated');
  return {
    cardId: hcid,
    coverage: [
      {
        coverageTypeCd: [{ name: 'Medical' }, { name: 'Pharmacy' }],
        prodCd: planName,
        rxDetails: [{ rxBin: RX.bin, rxGrp: RX.group, rxPcn: RX.pcn }],
      },
    ],
    effectiveDate: `${currentYear()}-01-01`,
    firstName,
    groupId,
    isTransientCardAndJaaMember: isSuppressed || traits.includes('jointAgency'),
    jaaSuppressIndicator: isSuppressed ? IdCard.JAASuppressIndicator.YES : IdCard.JAASuppressIndicator.NO,
    lastName,
    mbrUid,
  };
}

export function listMember(account: Account, person: Person): ListedMember {
  const { firstName, lastName, mbrUid } = person;
  // A member is listed with transientCards or with idCards, not with both.
  if (hasOnlyData(account)) return { firstName, lastName, mbrUid, transientCards: [cardDataOf(account, person)] };

  const { ALL_MEMBERS, SUBSCRIBER_ONLY } = IdCard.LevelOfIdCards;
  // Only the next- card of an account with two contracts lies after the current year, so it alone
  // is marked as future.
  const idCards = cardsOf(account, person).map(({ id, year }) => ({
    effectiveDate: `${year}-01-01`,
    futureActive: year > currentYear(),
    idCardUid: id,
    levelOfCards: account.traits.includes('multiContract') ? SUBSCRIBER_ONLY : ALL_MEMBERS,
  }));
  return { firstName, idCards, lastName, mbrUid };
}
