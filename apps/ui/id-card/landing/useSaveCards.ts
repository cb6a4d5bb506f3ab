/*
 * Writes printed cards to the phone's storage and shows the outcome on the page. Saving all cards
 * or just one starts a promise, and `report` wraps either with the saving flag, the alerts and the
 * refresh. Failures end there, so callers see a promise that resolves in both cases.
 */
import { usePersistentStorage } from '@microapps/runtime';
import type { HealthIdentificationCard } from '@models/lib/idcard';

import { getCardId, getMemberId, isPrintedCard } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useAlertContext } from '../page/AlertContext';
import { downloadAllIdCardsToStorage, downloadIdCardToStorage } from '../saved/store';
import type { SavedCard } from '../saved/useOfflineCard';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

const toSave = (card: HealthIdentificationCard) => ({
  backImageUri: card.backImageUri,
  cardId: getCardId(card),
  cardInfo: card.cardInfo,
  frontImageUri: card.frontImageUri,
});

/** Saves cards on the phone, and tells on the page how that went. */
export function useSaveCards() {
  const { content, logger } = useIdCardComponentContext('idCardList');
  const { addAlert, removeAlert } = useAlertContext();
  const { idCardData, incrementRefreshTrigger, setSavingOffline } = useIdCardDataContext();
  const storage = usePersistentStorage();

  // The write has already started when its promise arrives here. As both writers are async
  // functions, an error thrown in their checks arrives as a rejection too, and is caught below.
  async function report(saving: Promise<void>) {
    setSavingOffline(true);
    // An error left from an earlier try goes before the new outcome is known.
    removeAlert('downloadColdStateError');
    try {
      await saving;
      // Only after a finished write, so that a reader prompted by the trigger finds the new cards.
      incrementRefreshTrigger();
      addAlert({
        content: content.downloadColdStateSavingSuccessAlert,
        id: 'downloadColdStateSuccess',
        type: 'success',
      });
    } catch (error) {
      logger.error('Failed to save ID card to storage:', { error });
      addAlert({ content: content.downloadColdStateSavingError, id: 'downloadColdStateError', type: 'error' });
    } finally {
      // Runs after success and failure alike, or the page would stay in its saving state.
      setSavingOffline(false);
    }
  }
  async function writeAll() {
    // Cards that aren't printed are left out, and so are members who then have no card or who lack
    // a member id.
    const entries = idCardData.patient
      .map((patient) => ({ cards: patient.healthIdentificationCard.filter(isPrintedCard).map(toSave), patient }))
      .filter(({ cards, patient }) => cards.length > 0 && getMemberId(patient));
    // Without this, an empty list could end in a success alert with nothing saved.
    if (entries.length === 0) throw new Error('No card can be saved');
    await downloadAllIdCardsToStorage(storage, entries);
  }
  async function writeOne({ card, patient }: Pick<SavedCard, 'card' | 'patient'>) {
    if (!isPrintedCard(card)) throw new Error('This card cannot be saved');
    await downloadIdCardToStorage(storage, patient, toSave(card));
  }
  return {
    saveAll: () => report(writeAll()),
    saveOne: (saved: Pick<SavedCard, 'card' | 'patient'>) => report(writeOne(saved)),
  };
}
