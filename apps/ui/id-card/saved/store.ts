/*
 * Keeps the saved ID cards as one JSON list of patients under a single storage key. Reading checks
 * each entry against the schemas; a change reads the list, alters a copy in memory and writes the
 * whole list back. The exported operations do this within a shared queue, so that one can't
 * overwrite what another has just written. Patients are matched by member id and cards by card id
 * within their patient.
 */
import type { PersistentStorageAdapter } from '@microapps/runtime';
import {
  type CardInfo,
  type HealthIdentificationCard,
  HealthIdentificationCardSchema,
  type IdCardPatient,
  IdCardPatientSchema,
} from '@models/lib/idcard';
import { z } from 'zod';

import { consoleLog, createQueue } from '@core/utils';

import { SAVED_CARDS_KEY } from '../contract';
import { getCardId, getMemberId } from '../data/cards';

/** What can't be read, as after a change of the records, costs only itself. */
const readableListOf = <T extends z.ZodType>(entry: T) =>
  z.array(entry.nullable().catch(null)).transform((list) => list.filter((each) => each !== null));

/**
 * Leniency works on both levels: a patient with three cards of which one can't be read keeps the
 * other two, while a patient whose own fields don't fit is left out without harm to the rest.
 */
const SavedPatientsSchema = readableListOf(
  IdCardPatientSchema.extend({ healthIdentificationCard: readableListOf(HealthIdentificationCardSchema) }),
);

/** Each operation reads the whole list and writes it back, so they take turns. */
const inTurn = createQueue();

/**
 * Takes no turn of its own, as its callers already hold one. Use it and writeList only inside
 * inTurn.
 */
async function readList(storage: PersistentStorageAdapter): Promise<IdCardPatient[]> {
  // Stands outside the try on purpose: a failing storage rejects the operation before anything is
  // written, while damaged text is treated as an empty list.
  const text = await storage.getItem(SAVED_CARDS_KEY);
  if (!text) return [];
  try {
    return SavedPatientsSchema.parse(JSON.parse(text));
  } catch (error) {
    consoleLog.error('The saved ID cards are damaged:', error);
    return [];
  }
}

/**
 * An empty list is stored as no entry at all, which readList turns back into an empty list.
 */
const writeList = (storage: PersistentStorageAdapter, list: readonly IdCardPatient[]): Promise<void> =>
  list.length === 0 ? storage.removeItem(SAVED_CARDS_KEY) : storage.setItem(SAVED_CARDS_KEY, JSON.stringify(list));

/** No more of a patient than the saved card needs. */
function toSavedPatient(patient: IdCardPatient, cards: HealthIdentificationCard[]): IdCardPatient {
  // Fields are picked by name, so a new field of the patient is not saved until it is added here.
  // An empty birth date becomes undefined, which JSON leaves out.
  const { birthDate, identifier, name, subscriber, supportingInfo, telecom } = patient;
  return {
    identifier,
    name,
    healthIdentificationCard: cards,
    birthDate: birthDate || undefined,
    telecom,
    supportingInfo,
    subscriber,
  };
}

/** Adds cards to the list, each in its old place if it is there already. Without a card nobody is added. */
function addCards(list: IdCardPatient[], patient: IdCardPatient, cards: HealthIdentificationCard[]) {
  if (cards.length === 0) return list;
  const memberId = getMemberId(patient);
  const saved = list.find((each) => getMemberId(each) === memberId);
  // A Map keeps a key's first position when its value is replaced: saved A and B with incoming B
  // and C give A, the new B, C.
  const merged = new Map(saved?.healthIdentificationCard.map((card) => [getCardId(card), card]));
  for (const card of cards) merged.set(getCardId(card), card);
  if (!saved) return [...list, toSavedPatient(patient, [...merged.values()])];
  // For a patient who is already saved only the cards change; the name and other fields stay as
  // first saved.
  return list.map((each) => (each === saved ? { ...each, healthIdentificationCard: [...merged.values()] } : each));
}

export const getDownloadedCards = (storage: PersistentStorageAdapter): Promise<IdCardPatient[]> =>
  inTurn(() => readList(storage));

/**
 * False also for a member of whom nothing is saved.
 */
export async function isCardDownloaded(storage: PersistentStorageAdapter, cardId: string, memberId: string) {
  const patient = (await getDownloadedCards(storage)).find((each) => getMemberId(each) === memberId);
  return patient?.healthIdentificationCard.some((card) => getCardId(card) === cardId) ?? false;
}

interface CardToSave {
  cardId: string;
  backImageUri?: string;
  cardInfo?: CardInfo;
  frontImageUri?: string;
}

function findCard({ healthIdentificationCard }: IdCardPatient, { cardId, ...faces }: CardToSave) {
  const card = healthIdentificationCard.find((each) => getCardId(each) === cardId);
  // The three face fields are cleared before the given ones are spread in, so pictures or card
  // info of the patient's own record never get mixed with the wanted ones. With only a front
  // picture given, the back and the card info are undefined.
  return card && { ...card, backImageUri: undefined, cardInfo: undefined, frontImageUri: undefined, ...faces };
}

export function downloadIdCardToStorage(
  storage: PersistentStorageAdapter,
  patient: IdCardPatient,
  wanted: CardToSave,
): Promise<void> {
  return inTurn(async () => {
    const list = await readList(storage);
    // Thrown inside the turn, so the caller gets a rejected promise and the stored list stays as
    // it was.
    if (!getMemberId(patient)) throw new Error('Patient must have EncryptedMemberId');
    const card = findCard(patient, wanted);
    if (!card) throw new Error(`Card ${wanted.cardId} not found in patient's healthIdentificationCard`);
    await writeList(storage, addCards(list, patient, [card]));
  });
}

interface CardsToSave {
  cards: readonly CardToSave[];
  patient: IdCardPatient;
}

export function downloadAllIdCardsToStorage(
  storage: PersistentStorageAdapter,
  entries: readonly CardsToSave[],
): Promise<void> {
  return inTurn(async () => {
    let list = await readList(storage);
    for (const { cards, patient } of entries) {
      // Unlike the single download, a card that isn't found, or a patient without a member id, is
      // passed over and the others are still saved.
      const found = cards.map((card) => findCard(patient, card)).filter((card) => card !== undefined);
      if (getMemberId(patient)) list = addCards(list, patient, found);
    }
    // One write for all entries, so a failure before it saves none of them.
    await writeList(storage, list);
  });
}

const countCards = (list: readonly IdCardPatient[]) =>
  list.flatMap(({ healthIdentificationCard }) => healthIdentificationCard).length;

/** Takes over the cards that were saved elsewhere since the last time, so they are newer than what is here. */
export function importSavedCards(storage: PersistentStorageAdapter, patients: readonly IdCardPatient[]): Promise<void> {
  return inTurn(async () => {
    let list = await readList(storage);
    for (const patient of patients) list = addCards(list, patient, patient.healthIdentificationCard);
    await writeList(storage, list);
    // Their old place is emptied after this.
    if (countCards(await readList(storage)) < countCards(list)) throw new Error('The saved ID cards were not kept');
  });
}

export function removeIdCardFromStorage(
  storage: PersistentStorageAdapter,
  cardId: string,
  memberId: string,
): Promise<void> {
  return inTurn(async () => {
    const list = (await readList(storage)).map((patient) =>
      getMemberId(patient) === memberId
        ? {
            ...patient,
            healthIdentificationCard: patient.healthIdentificationCard.filter((card) => getCardId(card) !== cardId),
          }
        : patient,
    );
    // A patient whose last card was removed goes too; if that was the only one, writeList removes
    // the whole entry.
    await writeList(
      storage,
      list.filter(({ healthIdentificationCard }) => healthIdentificationCard.length > 0),
    );
  });
}

export const removePatientsFromStorage = (
  storage: PersistentStorageAdapter,
  memberIds: readonly string[],
): Promise<void> =>
  inTurn(async () => {
    const list = await readList(storage);
    await writeList(
      storage,
      list.filter((patient) => !memberIds.includes(getMemberId(patient))),
    );
  });

/**
 * Doesn't read the list first, so it works on damaged data as well.
 */
export const removeAllIdCardsFromStorage = (storage: PersistentStorageAdapter): Promise<void> =>
  inTurn(() => writeList(storage, []));
