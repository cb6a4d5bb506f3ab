/*
 * Supplies the saved cards screen with its data and handlers, and sends a member who goes back to
 * the login. Cards and users are derived from the shared state on each render, so a change of
 * selection there shows here without a copy to keep in step.
 */
import { useEffect, useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useIDCardContext } from '../../IDCardContext';
import { ID_CARDS_TAGS } from '../../tags';
import { getSelectedCards, getUsers } from '../../utils/selection';

const ACTIONS = ID_CARDS_TAGS.ACTIONS.COLD_STATE;

export function useIdCardCold() {
  const { content, metrics, navigation, navigationHandler, state } = useIDCardContext();
  const [modalState, setImage] = useState('');
  useAnalyticsOnFocus({ tag: ID_CARDS_TAGS.STATES.COLD_STATE.SAVED_ID_CARDS });

  // Hands back what `addListener` returns, so the listener is removed on unmount or when a
  // dependency changes.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // A link has a destination of its own.
        if (!['GO_BACK', 'POP'].includes(data.action.type)) return;
        // After the removal: a link made during it would ask to remove this screen once more.
        queueMicrotask(() => navigationHandler.linkTo({ action: AppUrl.LOGIN }));
      }),
    [navigation, navigationHandler],
  );

  const users = getUsers(state.memberIdCards);
  return {
    content: content.coldIdCard,
    idCards: getSelectedCards(state),
    isLoading: state.isLoading,
    modalState,
    multipleUsersEnabled: users.length > 1,
    onFullScreenIconClose: () => {
      metrics.trackAction(ACTIONS.ID_CARDS_FULLSCREEN_CLOSE_ICON);
      setImage('');
    },
    // Only an opening is tracked: an empty image still sets the state but isn't counted as a view.
    setModalState: (image: string) => {
      if (image) metrics.trackAction(ACTIONS.FULLSCREEN_ID_CARD);
      setImage(image);
    },
    users,
  };
}
