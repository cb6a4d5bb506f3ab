/*
 * Works out which card of a patient can be kept on the phone, whether it is saved already and
 * which buttons may be shown for it. The ticked cards and the refresh trigger come from the data
 * context, the answer about saving from the storage through a query.
 */
import { isWebPage, useMicroAppContext, usePersistentStorage } from '@microapps/runtime';
import { Feature, type HealthIdentificationCard, type IdCardPatient } from '@models/lib/idcard';
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { getCardId, getMemberId, isPrintedCard } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { isCardDownloaded } from './store';

function useIsCardDownloaded(cardId: string | undefined, memberId: string): boolean {
  const storage = usePersistentStorage();
  // Part of the query key, so a changed trigger makes the storage be asked again.
  const { refreshTrigger } = useIdCardDataContext();
  // While another card is looked up the previous answer stays, and before the first answer it
  // counts as not saved.
  const { data = false } = useQuery({
    enabled: cardId !== undefined && !isWebPage(),
    gcTime: 0,
    networkMode: 'always',
    placeholderData: keepPreviousData,
    queryFn: () => isCardDownloaded(storage, cardId ?? '', memberId),
    queryKey: ['isCardDownloaded', memberId, cardId, refreshTrigger],
  });
  return data;
}

export interface SavedCard {
  card: HealthIdentificationCard;
  memberId: string;
  patient: IdCardPatient;
}

/** The one of a signed-in patient's cards that can be saved on the phone, and whether it is: the ticked one, or the first. */
export function useOfflineCard(patient: IdCardPatient) {
  const { features, isMobile } = useIdCardComponentContext('displayIdCard');
  const { savingOffline, selectedCardIds } = useIdCardDataContext();
  const { isReadOnly } = useMicroAppContext();
  const cards = patient.healthIdentificationCard.filter(isPrintedCard);
  // The order of the cards decides, not that of the ticks: with A, B and C listed and C and then B
  // ticked, it is B.
  const card = cards.find((each) => selectedCardIds.includes(getCardId(each))) ?? cards[0];
  const memberId = getMemberId(patient);
  const isDownloaded = useIsCardDownloaded(card && getCardId(card), memberId);

  // A representative's phone keeps nothing of the members they act for.
  const canKeepCards = !isReadOnly && !isWebPage();
  // With only the download flag the button appears just for a card that is already saved.
  const isOffered = features.has(Feature.COLD_STATE) || (features.has(Feature.OFFLINE_DOWNLOAD) && isDownloaded);
  return {
    isDownloaded,
    offlineCard: card && memberId ? { card, memberId, patient } : undefined,
    savingOffline,
    hasWallet: canKeepCards && features.has(Feature.ADD_TO_WALLET),
    showColdStateIdCardButton: card !== undefined && canKeepCards && isMobile && isOffered,
  };
}
