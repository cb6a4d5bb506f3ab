import { useCallback, useEffect } from 'react';

import type { IDCardContextValue } from '../IDCardContext';
import { isInactiveMemberError } from '../services/ListIdCardsError';
import { getSavedIdCards } from '../services/offline/store';
import { selectFirstCard } from '../utils/selection';

type Sources = Pick<
  IDCardContextValue,
  'idCardService' | 'logger' | 'profileService' | 'setState' | 'state' | 'storage'
>;

/** Fills the state with the cards, and gives the function that does so again. */
export function useLoadIdCards({ idCardService, logger, profileService, setState, state, storage }: Sources) {
  const { isLoading, loggedIn, memberContext } = state;
  const ownId = (loggedIn && memberContext.profile?.primaryId) || '';

  useEffect(() => {
    if (!isLoading) return undefined;
    let isCurrent = true;
    Promise.all([
      loggedIn ? idCardService.getIdCards() : getSavedIdCards(storage),
      // Only a suggestion for the e-mail field, so the cards do without it.
      profileService?.getPrimaryEmail().catch(() => ''),
    ]).then(
      ([memberIdCards, email = '']) => {
        if (!isCurrent) return;
        setState(({ selectedMemberId }) => ({
          ...selectFirstCard(memberIdCards, selectedMemberId || ownId),
          email,
          isLoading: false,
          primaryId: ownId,
        }));
      },
      (error: unknown) => {
        if (!isInactiveMemberError(error)) logger.error('Failed to load the ID cards', { error, remote: true });
        if (isCurrent) setState({ isLoading: false, loadError: error });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [idCardService, isLoading, logger, loggedIn, ownId, profileService, setState, storage]);

  const load = useCallback(() => setState({ isLoading: true, loadError: undefined }), [setState]);
  // A new language brings a new service, and the faces are drawn in the member's language.
  useEffect(() => load(), [idCardService, load]);
  return load;
}
