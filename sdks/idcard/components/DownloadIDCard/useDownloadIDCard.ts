/*
 * Decides what the save-or-remove control does for the active card and carries out a confirmed
 * removal. It compares the card with those stored on the device, reading them again after a
 * download or a removal. Being signed in changes where the cards come from, which tags are sent
 * and how the view is refreshed.
 */
import { useCallback, useState } from 'react';

import { IDCardEvent } from '@core/events';
import { useApi, useEventBus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { ID_CARDS_TAGS, IDCardFeatures, Screen } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { deleteIdCardFromLocalStorage, getSavedIdCards } from '../../services/offline/store';

const { ACTIONS, STATES } = ID_CARDS_TAGS;

const REMOVAL_TAGS = {
  drawer: {
    asked: STATES.COLD_STATE.OFFLINE_SAVED_ID_CARDS_ARE_YOU_SURE_DRAWER,
    signedIn: ACTIONS.ID_CARD_ARE_YOU_SURE_DRAWER_REMOVE_ID_CARD,
    signedOut: ACTIONS.COLD_STATE.SAVED_ID_CARDS_ARE_YOU_SURE_DRAWER_REMOVE_ID_CARD,
  },
  modal: {
    asked: STATES.COLD_STATE.REMOVE_OFFLINE_ID_CARDS_MODEL,
    signedIn: ACTIONS.ID_CARD_REMOVE_OFFLINE_CARD_CONFIRM_BUTTON,
    signedOut: ACTIONS.COLD_STATE.REMOVE_OFFLINE_MODAL_CONFIRM_BUTTON,
  },
};

export function useDownloadIDCard() {
  const {
    content,
    features,
    getActiveIDCard,
    loadIdCards,
    logger,
    metrics,
    navigation,
    removeOtherCopy,
    state,
    storage,
  } = useIDCardContext();
  const { addAlert, addError, clearAlerts } = usePageAlert();
  const [isConfirming, setConfirming] = useState(false);

  const readSaved = useCallback(
    // Signed out, every card shown is a saved one.
    async () => (state.loggedIn ? getSavedIdCards(storage) : undefined),
    [state.loggedIn, storage],
  );
  const { data: saved, updater } = useApi(readSaved, []);
  // Without this second read, a card just downloaded would still be offered for saving.
  useEventBus(
    IDCardEvent.ID_CARD_DOWNLOADED,
    useCallback(() => void updater(), [updater]),
  );

  const card = getActiveIDCard();
  // Signed in, the card must be stored under the selected member: with only card A saved there, A
  // counts as saved and B doesn't.
  const isSaved = !state.loggedIn || !!saved?.[state.selectedMemberId]?.idCards.some(({ id }) => id === card?.id);
  const usesDrawers = features.isEnabled(IDCardFeatures.VIEW_IDCARD_WITHOUT_SIGN_IN);
  const tags = REMOVAL_TAGS[usesDrawers ? 'drawer' : 'modal'];

  function handleRemoveCard() {
    setConfirming(true);
    // Signed in, the press is tracked as an action; signed out, the question is tracked as a
    // state.
    if (state.loggedIn) metrics.trackAction(ACTIONS.ID_CARD_REMOVE_OFFLINE_CARD_BUTTON);
    else metrics.trackState(tags.asked);
  }

  function handleDownloadAction(openDrawer: () => void) {
    // Checked first, so an unavailable card leads to neither saving nor the removal question.
    if (card?.notAvailableForDownload) addAlert({ title: content.savedCard.notAvailable, type: 'info' });
    else if (isSaved) handleRemoveCard();
    else if (usesDrawers) openDrawer();
    else navigation.navigate(Screen.DOWNLOAD);
  }

  async function handleConfirmRemoveCard() {
    setConfirming(false);
    if (!card?.id) return;
    clearAlerts();
    try {
      // The local copy goes last: if the first removal fails, the card still counts as saved and
      // the member can try again. If the second fails, a retry calls removeOtherCopy again for the
      // same card.
      await removeOtherCopy(card.id, state.selectedMemberId);
      await deleteIdCardFromLocalStorage(storage, card.id, state.selectedMemberId);
    } catch (error) {
      logger.error('Failed to remove the saved ID card', { error, remote: true });
      addError(content.savedCard.removeError);
      return;
    }
    // Reached only after both copies are gone, so failed removals aren't counted.
    metrics.trackAction(state.loggedIn ? tags.signedIn : tags.signedOut);
    addAlert({ title: content.savedCard.removed, type: 'success' });
    // Signed in, only the saved list is stale; signed out, the cards on screen are the saved ones
    // and have to be loaded again.
    if (state.loggedIn) await updater();
    else loadIdCards();
  }

  return {
    /** False also until it is known what is saved. */
    canSave: saved !== undefined && !isSaved,
    handleConfirmRemoveCard,
    handleDownloadAction,
    isConfirming,
    isSaved: isSaved && !card?.notAvailableForDownload,
    onKeepCard: () => setConfirming(false),
    usesDrawers,
  };
}
