import { type Patient, PatientIdentifierType } from '@models/lib/common';
import {
  type HealthIdentificationCard,
  HealthIdentificationCardStatus as Status,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardType,
} from '@models/lib/idcard';

export const getMemberId = ({ identifier }: Pick<Patient, 'identifier'>): string =>
  identifier.find(({ type }) => type === PatientIdentifierType.EncryptedMemberId)?.value ?? '';

export const getFullName = ({ name: { family, given } }: Pick<Patient, 'name'>): string =>
  `${given.join(' ')} ${family}`.trim();

export const getCardId = (card: HealthIdentificationCard): string => card.identifier.value;

export const isIdCardId = ({ identifier }: HealthIdentificationCard): boolean =>
  identifier.type === IdCardIdentifierType.IdCardId;

export const hasImage = ({ backImageUri, frontImageUri }: HealthIdentificationCard): boolean =>
  Boolean(frontImageUri ?? backImageUri);

/** Only such a card can be ticked by itself and saved: without pictures there would be nothing to see later. */
export const isPrintedCard = (card: HealthIdentificationCard): boolean =>
  card.cardType !== IdCardType.TRANSIENT && isIdCardId(card) && hasImage(card);

const isSameCard = (one: HealthIdentificationCard, other: HealthIdentificationCard) =>
  one.cardType === other.cardType && getCardId(one) === getCardId(other);

/** Each patient with the cards of one tab, of which the back end may list one twice. Who has none there is left out. */
export const filterPatientsByStatus = (patients: readonly IdCardPatient[], status: Status): IdCardPatient[] => {
  const wanted = status === Status.FutureActive ? Status.FutureActive : Status.Active;
  return patients
    .map((patient) => ({
      ...patient,
      healthIdentificationCard: patient.healthIdentificationCard
        .filter((card) => card.status === wanted)
        .filter((card, index, cards) => cards.findIndex((other) => isSameCard(other, card)) === index),
    }))
    .filter(({ healthIdentificationCard }) => healthIdentificationCard.length > 0);
};

export const getAllNonTransientCardIdsFromPatients = (patients: readonly IdCardPatient[]): string[] =>
  patients
    .flatMap(({ healthIdentificationCard }) => healthIdentificationCard)
    .filter(({ cardType }) => cardType !== IdCardType.TRANSIENT)
    .map(getCardId);

export interface CardAnalysis {
  hasMixedCards: boolean;
  hasNormalCards: boolean;
  hasOnlyTransientCards: boolean;
  hasTransientCards: boolean;
}

/** What kinds of cards there are. A card without pictures is drawn from its data. */
export function analyzeCardTypes(cards: readonly HealthIdentificationCard[]): CardAnalysis {
  const hasNormalCards = cards.some(hasImage);
  const hasTransientCards = cards.some(({ cardType }) => cardType === IdCardType.TRANSIENT);
  return {
    hasMixedCards: hasNormalCards && hasTransientCards,
    hasNormalCards,
    hasOnlyTransientCards: cards.length > 0 && !hasNormalCards,
    hasTransientCards,
  };
}

export const analyzeAllCards = (patients: readonly IdCardPatient[]): CardAnalysis =>
  analyzeCardTypes(patients.flatMap(({ healthIdentificationCard }) => healthIdentificationCard));

interface ButtonRules {
  cardAnalysis: CardAnalysis;
  hasDownloadColdStateFeature: boolean;
  hasFaxFeature: boolean;
  hasShareTransientFeature: boolean;
  isWeb: boolean;
}

/** What can be done with the selected cards. Cards drawn from their data are shared only with a flag of their own. */
export function calculateButtonEnabledStates({ cardAnalysis, isWeb, ...flags }: ButtonRules) {
  const { hasNormalCards, hasOnlyTransientCards, hasTransientCards } = cardAnalysis;
  const mayShare = !hasTransientCards || flags.hasShareTransientFeature;
  const emailEnabled = mayShare && (hasNormalCards || hasTransientCards);
  const downloadEnabled =
    isWeb && mayShare && (hasNormalCards || (hasOnlyTransientCards && flags.hasShareTransientFeature));
  return {
    downloadColdStateEnabled: !isWeb && flags.hasDownloadColdStateFeature && hasNormalCards && !hasTransientCards,
    downloadEnabled,
    emailEnabled,
    faxEnabled: emailEnabled && flags.hasFaxFeature,
    mailToMeEnabled: hasNormalCards && !hasTransientCards,
    printEnabled: downloadEnabled,
  };
}
