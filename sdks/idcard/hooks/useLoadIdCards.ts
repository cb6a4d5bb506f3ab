import { useCallback, useEffect } from 'react';

import { useApi } from '@core/hooks';

import type { IDCardContextValue } from '../IDCardContext';
import { isInactiveMemberError } from '../services/ListIdCardsError';
import { getSavedIdCards } from '../services/offline/store';
import { selectFirstCard } from '../utils/selection';

type Sources = Pick<
  IDCardContextValue,
  'idCardService' | 'logger' | 'profileService' | 'setState' | 'state' | 'storage'
>;

const readNoEmail = async () => '';

/** Fills the state with the cards, and gives the function that does so again. */
export function useLoadIdCards({ idCardService, logger, profileService, setState, state, storage }: Sources) {
  const { isLoading, loggedIn, memberContext } = state;
  const ownId = (loggedIn && memberContext.profile?.primaryId) || '';

  useEffect(() => {
    if (!isLoading) return undefined;
    let isCurrent = true;
    const cards = loggedIn ? idCardService.getIdCards() : getSavedIdCards(storage);
    cards.then(
      (memberIdCards) => {
        if (!isCurrent) return;
        setState(({ selectedMemberId }) => ({
          ...selectFirstCard(memberIdCards, selectedMemberId || ownId),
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
  }, [idCardService, isLoading, logger, loggedIn, ownId, setState, storage]);

  // Only a suggestion for the e-mail field, so the cards neither wait for it nor fail with it.
  const { data: email = '' } = useApi(profileService?.getPrimaryEmail ?? readNoEmail, []);
  useEffect(() => setState({ email }), [email, setState]);

  const load = useCallback(() => setState({ isLoading: true, loadError: undefined }), [setState]);
  // A new language brings a new service, and the faces are drawn in the member's language.
  useEffect(() => load(), [idCardService, load]);
  return load;
}
