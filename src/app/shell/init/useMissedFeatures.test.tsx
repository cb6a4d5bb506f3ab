/*
 * Follows one business context from a failed first fetch to a successful one, counting the
 * requests. It shows that only a return of the connection or of the app asks again, and that this
 * stops once the features are there.
 */
import { act, renderHook } from '@testing-library/react-native';

import { testAppState } from '@testing/appState';
import { answerCalls } from '@testing/businessContext';
import { deviceEvents, setAppActivity } from '@testing/platform/device';
import { type CannedAnswers, httpError } from '@testing/service';

import { createBusinessContext } from '../../business/createBusinessContext';
import { getPublicFeaturesLoader } from './loaders';
import { useMissedFeatures } from './useMissedFeatures';

test('features that a start without a connection has missed are asked for until they have come', async () => {
  const businessContext = createBusinessContext({ current: testAppState({ loggedIn: false }) });
  // Changed further down, so that the same request first fails and later succeeds.
  const answers: CannedAnswers = { GET_PUBLIC_FEATURES: httpError(503) };
  const calls = answerCalls(businessContext, answers);
  await getPublicFeaturesLoader(businessContext)();
  await renderHook(() => useMissedFeatures(businessContext));

  await act(async () => deviceEvents.network.emit({ isConnected: false, type: 'none' }));
  // Losing the connection asks for nothing: the one call is the failed one from the start.
  expect(calls('GET_PUBLIC_FEATURES')).toHaveLength(1);
  await act(async () => deviceEvents.network.emit({ isConnected: true, type: 'wifi' }));
  answers.GET_PUBLIC_FEATURES = { features: [{ isEnabled: true, name: 'ABOUT_US' }] };
  await act(async () => setAppActivity('active'));
  await act(async () => setAppActivity('active'));
  // The start, the reconnection and the first activation make three; the second activation adds
  // none, as the features have come.
  expect(calls('GET_PUBLIC_FEATURES')).toHaveLength(3);
  expect(businessContext.enabledFeatures).toContain('ABOUT_US');
});
