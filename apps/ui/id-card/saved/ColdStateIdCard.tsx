/*
 * Reads the saved cards from the phone's storage, puts them into the data context and hands them
 * to the content below. Removing a card there calls refreshCards, which makes the query read the
 * storage again and so brings the new list down. An empty list renders nothing and leads to the
 * landing page.
 */
import { useNavigationHandler, usePersistentStorage } from '@microapps/runtime';
import type { IdCardPatient } from '@models/lib/idcard';
import { useQueryClient, useSuspenseQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { IdCardDataContextProvider } from '../data/IdCardDataContext';
import { withIdCardLayout } from '../page/IdCardLayout';
import { ColdStateIdCardContent } from './ColdStateIdCardContent';
import { getDownloadedCards } from './store';

const queryKey = ['coldStateIdCards'];
const NONE: IdCardPatient[] = [];

/** The saved cards, which need neither a login nor a connection. Without any the member is led to sign in. */
export const ColdStateIdCard = withIdCardLayout(function SavedCards() {
  const storage = usePersistentStorage();
  const { navigate } = useNavigationHandler();
  const queryClient = useQueryClient();
  const { data: patients } = useSuspenseQuery({
    networkMode: 'always',
    // A storage that can't be read counts as having no cards, so the member gets to sign in and
    // not to the boundary's error.
    queryFn: () => getDownloadedCards(storage).catch(() => NONE),
    queryKey,
  });

  const isEmpty = patients.length === 0;
  // Keeps the effect from navigating twice when it runs again, as it does when navigate changes
  // its identity.
  const isLeaving = useRef(false);
  useEffect(() => {
    if (!isEmpty || isLeaving.current) return;
    isLeaving.current = true;
    navigate('idcard/landing');
  }, [isEmpty, navigate]);

  if (isEmpty) return null;
  return (
    <IdCardDataContextProvider idCardData={{ patient: patients }}>
      <ColdStateIdCardContent
        onSignIn={() => navigate('idcard/landing')}
        patients={patients}
        refreshCards={() => queryClient.invalidateQueries({ queryKey })}
      />
    </IdCardDataContextProvider>
  );
});
