/*
 * Sorts one patient's cards into those shown as pictures and those drawn from data, and prepares
 * the texts that go with them. The two groups are picked independently: a card with both a picture
 * and cardInfo can appear in each.
 */
import { formatDate } from '@microapps/ui';
import {
  type CardInfo,
  type HealthIdentificationCard,
  type IdCardPatient,
  IdCardType,
  LevelOfIdCard,
} from '@models/lib/idcard';

import { getCardId, getFullName, getMemberId, isIdCardId } from '../data/cards';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

/**
 * One face is enough, and an empty address counts as no picture.
 */
const hasPicture = ({ backImageUri, frontImageUri }: HealthIdentificationCard) =>
  Boolean(frontImageUri) || Boolean(backImageUri);

/** What is shown of one patient's cards. */
export function useIdCardDisplayData(patient: IdCardPatient) {
  // Supplies the alert texts by level; a level without an entry below yields no alert.
  const { content } = useIdCardComponentContext('idCardDisplayData');
  const { birthDate, healthIdentificationCard: cards, supportingInfo } = patient;
  const alerts: Partial<Record<LevelOfIdCard, string>> = {
    [LevelOfIdCard.SubscriberAndSpouse]: content.subscriberAndSpouseAlert,
    [LevelOfIdCard.SubscriberOnly]: content.subscriberOnlyAlert,
  };

  // Pictures are checked before repeated ids are dropped, so a card without one can't push out its
  // twin that has one. From A without a picture, A with one, B, and A again, the second A and B
  // remain.
  const candidates = cards.filter((card) => card.cardType !== IdCardType.TRANSIENT && isIdCardId(card));
  // The first of each id stays.
  const normalCards = candidates
    .filter(hasPicture)
    .filter((card, index, all) => all.findIndex((other) => getCardId(other) === getCardId(card)) === index);
  // Empty and transient cards are looked for among all of the patient's cards, not the candidates.
  // A card counts as empty only if it has neither picture nor cardInfo, so there is nothing to
  // draw.
  return {
    cardRecipientLevelAlert: supportingInfo?.cardRecipientLevel && alerts[supportingInfo.cardRecipientLevel],
    dateOfBirth: birthDate ? formatDate(birthDate, 'SHORT_WITH_LEADING_ZEROS') : '',
    fullName: getFullName(patient),
    hasEmptyCards: cards.some((card) => !hasPicture(card) && !card.cardInfo),
    hasNormalCards: normalCards.length > 0,
    memberId: getMemberId(patient),
    normalCards,
    transientCards: cards.map(({ cardInfo }) => cardInfo).filter((info): info is CardInfo => info !== undefined),
  };
}
