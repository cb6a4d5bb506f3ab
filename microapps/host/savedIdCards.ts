/*
 * Moves the ID cards of the native feature into the encrypted store of the ID-card micro app, and
 * removes cards or patients from that store. moveSavedIdCards hands over the native members,
 * toPatient and its helpers bring them into the micro app's shape, and importSavedCards writes
 * them through persistentStorageAdapter. The promise of the import has to go back to
 * moveSavedIdCards, because its rejection is what keeps the cards in the native store.
 */
import { importSavedCards, removeIdCardFromStorage, removePatientsFromStorage } from '@apps/id-card/saved/store';
import { CoverageType, PatientIdentifierType } from '@models/lib/common';
import {
  type CardInfo,
  CardInfoIdentifierType,
  CoverageClassType,
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardType,
} from '@models/lib/idcard';
import { z } from 'zod';

import { storage, StorageNamespace } from '@app/storage';
import { toImageDataUrl } from '@core/format';
import { asEnumOrUndefined } from '@core/utils';
import { moveSavedIdCards, type StoredMember } from '@sdks/idcard/services/offline/store';

import { persistentStorageAdapter } from './handlers/persistentStorage';

type StoredCard = StoredMember['cardData'][number];

/**
 * Without an image the address is left undefined, so a card with an empty back gets no data URL
 * that shows nothing.
 */
const toFace = (image: string) => (image ? toImageDataUrl(image) : undefined);

/** Leaves out what is not known. */
const listOf = <T extends string>(values: Partial<Record<T, string>>): { type: T; value: string }[] =>
  Object.entries<string | undefined>(values).flatMap(([type, value]) => (value ? [{ type: type as T, value }] : []));

/**
 * Only transient cards carry these details. A plan without an rxBin, for example, gives a class
 * list with an entry for the plan and none for the bin.
 */
function toCardInfo({ transientData }: StoredCard): CardInfo | undefined {
  if (!transientData) return undefined;
  const { coverageTypes, group, identificationNumber, plan, rxBin, rxGroup, rxPCN } = transientData;
  // Coverage types are compared in capitals. One that CoverageType does not know is kept as it was
  // written, not dropped.
  return {
    coverage: {
      class: listOf({
        [CoverageClassType.Plan]: plan,
        [CoverageClassType.Rxbin]: rxBin,
        [CoverageClassType.Rxpcp]: rxPCN,
        [CoverageClassType.Rxgroup]: rxGroup,
      }),
      type: coverageTypes.map((type) => asEnumOrUndefined(CoverageType)(type.toUpperCase()) ?? type),
    },
    identifier: listOf({
      [CardInfoIdentifierType.HealthcareId]: identificationNumber,
      [CardInfoIdentifierType.GroupId]: group,
    }),
  };
}

function toCard(card: StoredCard) {
  // Decides both the card's type and the type of its identifier, which therefore have to change
  // together.
  const isTransient = card.transientData !== undefined;
  const { Active, FutureActive } = HealthIdentificationCardStatus;
  return {
    backImageUri: toFace(card.back),
    cardInfo: toCardInfo(card),
    cardType: isTransient ? IdCardType.TRANSIENT : IdCardType.NORMAL,
    frontImageUri: toFace(card.front),
    identifier: {
      type: isTransient ? IdCardIdentifierType.IdCardTransientId : IdCardIdentifierType.IdCardId,
      value: card.cardId,
    },
    status: card.futureActive ? FutureActive : Active,
  };
}

/**
 * A date of birth that is not a plain ISO date such as 1985-04-12 becomes undefined, so it does
 * not stop the move. The mbrUid becomes the patient's identifier, by which the removals below find
 * the patient again.
 */
const toPatient = ({ cardData, dateOfBirth, firstName, lastName = '', mbrUid }: StoredMember): IdCardPatient => ({
  birthDate: z.iso.date().safeParse(dateOfBirth).data,
  healthIdentificationCard: cardData.map(toCard),
  identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: mbrUid }],
  name: { family: lastName, given: firstName ? [firstName] : [] },
});

/** Moves the cards that the native feature has saved. They leave its store only once they are in the other. */
export const migrateOfflineIdCardToLumeno = (): Promise<void> =>
  moveSavedIdCards(storage(StorageNamespace.IDCard), (members) =>
    importSavedCards(persistentStorageAdapter, members.map(toPatient)),
  );

export const removeSavedIdCard = (cardId: string, memberId: string): Promise<void> =>
  removeIdCardFromStorage(persistentStorageAdapter, cardId, memberId);

/**
 * Like the removal of a single card, this reaches the micro app's store only. Cards still in the
 * native store are untouched and come over with the next migration.
 */
export const removeSavedPatients = (memberIds: readonly string[]): Promise<void> =>
  removePatientsFromStorage(persistentStorageAdapter, memberIds);
