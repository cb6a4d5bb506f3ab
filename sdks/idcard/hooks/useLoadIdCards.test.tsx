/*
 * Checks that `useLoadIdCards` passes a changed e-mail address on to the state. The mock gives the
 * old address once and the new one from then on, and clearing its cached resource makes the hook
 * ask again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { resourceCache } from '@core/sdk';

import { useLoadIdCards } from './useLoadIdCards';

type Sources = Parameters<typeof useLoadIdCards>[0];

test('a card is offered to the address that the member has changed to', async () => {
  const getPrimaryEmail = jest.fn().mockResolvedValueOnce('old@home.example').mockResolvedValue('new@home.example');
  const setState = jest.fn();
  // `setState` is a mock, so `isLoading` stays false, no cards are fetched and an empty card
  // service is enough.
  const sources = {
    idCardService: {},
    profileService: { getPrimaryEmail },
    setState,
    state: { isLoading: false, memberContext: {} },
  } as unknown as Sources;
  await renderHook(() => useLoadIdCards(sources));
  await waitFor(() => expect(setState).toHaveBeenCalledWith({ email: 'old@home.example' }));
  await act(() => resourceCache(getPrimaryEmail).clear());
  await waitFor(() => expect(setState).toHaveBeenCalledWith({ email: 'new@home.example' }));
});
