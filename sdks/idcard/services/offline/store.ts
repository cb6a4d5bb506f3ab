/*
 * Keeps the saved ID cards as one enciphered JSON list under a single storage key, with an entry
 * per member that holds that member's cards. Operations wait in one queue, read the whole list,
 * and write it back if it has to change. An empty list is stored as a fixed marker that needs no
 * key. When the keychain fails, operations that change the list reject, while plain reads log the
 * error and yield undefined.
 */
import type { KeyValueStorage } from '@core/host';
import { consoleLog, createQueue } from '@core/utils';

import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '../../contract';
import type { CardHolder, IDCard, MemberIdCards } from '../types';
import { decipher, encipher, getEncryptionKey, storeEncryptionKeyInKeyChain } from './cipher';

/** A newborn may be on file without a name. */
export interface StoredMember extends Partial<CardHolder> {
  cardData: (Omit<IDCard, 'id'> & { cardId: string })[];
  mbrUid: string;
}

const UNREADABLE = 'Decrypted response not parseable or something failed';

/** Each operation reads the whole list and may write it back, so they take turns. */
const inTurn = createQueue();

/**
 * Call this only from within a turn. It must not queue itself, as the running turn would then wait
 * for one that cannot start.
 */
async function writeList(storage: KeyValueStorage, list: StoredMember[]): Promise<void> {
  if (list.length === 0) return storage.setString(IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue);
  // A new key reaches the keychain before it is used, so if that fails the stored value stays as
  // it was.
  const key = (await getEncryptionKey()) ?? (await storeEncryptionKeyInKeyChain());
  return storage.setString(IDCARD_STORAGE_KEY, encipher(JSON.stringify(list), key));
}

/** Rejects when the keychain fails: the cards are then still there, and must not be written over. */
async function readList(storage: KeyValueStorage): Promise<StoredMember[] | undefined> {
  const stored = await storage.getString(IDCARD_STORAGE_KEY, '');
  if (!stored || stored === offlineIdCardsEmptyValue) return undefined;
  // Stays outside the `try`, so that a keychain failure rejects instead of passing for damaged
  // data, which a later save would replace.
  const key = await getEncryptionKey();
  if (!key) return undefined;

  let list: StoredMember[] | undefined;
  try {
    const { isOutdated, text } = decipher(stored, key);
    list = JSON.parse(text);
    // Brings a value in an older mode up to date. If this write fails, the error is logged and the
    // parsed list is still returned.
    if (list && isOutdated) await writeList(storage, list);
  } catch (error) {
    consoleLog.error(UNREADABLE, error);
  }
  return list;
}

export function getIdCardsFromLocalStorage(storage: KeyValueStorage): Promise<StoredMember[] | undefined> {
  return inTurn(() => readList(storage)).catch((error: unknown) => {
    consoleLog.error(UNREADABLE, error);
    return undefined;
  });
}

interface CardToSave {
  card: IDCard;
  member: CardHolder;
}

/**
 * Changes the list in place. A member already on file keeps the name and birth date saved first.
 */
function addCard(list: StoredMember[], { card: { id: cardId, ...card }, member: holder }: CardToSave) {
  let member = list.find(({ mbrUid }) => mbrUid === card.mbrUid);
  if (!member) {
    const { dateOfBirth, firstName, lastName } = holder;
    member = { cardData: [], dateOfBirth, firstName, lastName, mbrUid: card.mbrUid };
    list.push(member);
  }
  // A known card is replaced where it stands and a new one is appended. With cards 1 and 3 stored,
  // card 3 goes to index 1 and card 5 to index 2.
  const index = member.cardData.findIndex((stored) => stored.cardId === cardId);
  member.cardData[index < 0 ? member.cardData.length : index] = { ...card, cardId };
}

/** A family's cards are saved together, since each save enciphers every picture. */
export function downloadIdCardsToLocalStorage(
  { storage }: { storage: KeyValueStorage },
  cards: readonly CardToSave[],
): Promise<void> {
  return inTurn(async () => {
    const list = (await readList(storage)) ?? [];
    for (const each of cards) addCard(list, each);
    await writeList(storage, list);
  });
}

export const downloadIdCardToLocalStorage = (
  context: { storage: KeyValueStorage },
  member: CardHolder,
  card: IDCard,
): Promise<void> => downloadIdCardsToLocalStorage(context, [{ card, member }]);

export function deleteIdCardFromLocalStorage(
  storage: KeyValueStorage,
  cardId: string,
  memberId: string,
): Promise<void> {
  return inTurn(async () => {
    const list = (await readList(storage)) ?? [];
    const member = list.find(({ mbrUid }) => mbrUid === memberId);
    // An unknown member or card ends the turn without a write.
    if (!member?.cardData.some((card) => card.cardId === cardId)) return;
    member.cardData = member.cardData.filter((card) => card.cardId !== cardId);
    // Members left without cards are dropped, so removing the very last card stores the empty
    // marker.
    await writeList(
      storage,
      list.filter(({ cardData }) => cardData.length > 0),
    );
  });
}

export function deleteMembersFromLocalStorage(storage: KeyValueStorage, memberIds: readonly string[]): Promise<void> {
  return inTurn(async () => {
    const list = (await readList(storage)) ?? [];
    const others = list.filter(({ mbrUid }) => !memberIds.includes(mbrUid));
    if (others.length < list.length) await writeList(storage, others);
  });
}

/** Hands all cards over, and forgets them once `take` has kept them. Damaged ones go too, since nobody can read them. */
export function moveSavedIdCards(
  storage: KeyValueStorage,
  take: (members: StoredMember[]) => Promise<void>,
): Promise<void> {
  // `take` runs within the turn, so it must not await another operation of this store. If it
  // rejects, the list is not cleared.
  return inTurn(async () => {
    const list = await readList(storage);
    if (list) await take(list);
    else if (!(await getEncryptionKey())) return;
    await writeList(storage, []);
  });
}

/**
 * Keys the members by id and turns `cardId` back into `id`. The blank names come before the stored
 * holder, so they last only where no name was stored.
 */
export async function getSavedIdCards(storage: KeyValueStorage): Promise<MemberIdCards> {
  const list = (await getIdCardsFromLocalStorage(storage)) ?? [];
  return Object.fromEntries(
    list.map(({ cardData, mbrUid, ...holder }) => [
      mbrUid,
      {
        firstName: '',
        lastName: '',
        ...holder,
        idCards: cardData.map(({ cardId, ...card }) => ({ ...card, id: cardId })),
      },
    ]),
  );
}
