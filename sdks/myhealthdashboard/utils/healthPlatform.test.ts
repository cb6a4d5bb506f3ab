/*
 * Checks which vendor session calls `initializeValidicSession` makes, and in what order, through
 * the list of recorded calls. The list and the vendor's session outlive a single test, so both are
 * reset before each one.
 */
import { recordedCalls } from '@platform/recorder';
import { ValidicCore } from '@platform/vendors';

import { initializeValidicSession } from './healthPlatform';

const accountOf = (validicUserId: string) => ({ validicMobileToken: 'secret', validicOrgId: 'tavrin', validicUserId });

const healthCalls = () => recordedCalls.filter(({ vendor }) => vendor === 'healthData');

beforeEach(async () => {
  // Ending the session may itself be recorded, so the list is emptied only afterwards.
  await ValidicCore.endSession();
  recordedCalls.length = 0;
});

test('the session follows the member, and its token is never recorded', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  // The second 'a' finds its own session running and adds no call; 'b' has to end that session
  // first.
  for (const user of ['a', 'a', 'b']) await initializeValidicSession(accountOf(user));
  expect(healthCalls().map(({ args, method }) => [method, ...args])).toEqual([
    ['startSession', 'a'],
    ['endSession'],
    ['startSession', 'b'],
  ]);
  jest.useRealTimers();
});

test('a run that was stopped while the last session ended starts none', async () => {
  await initializeValidicSession(accountOf('a'));
  const controller = new AbortController();
  const running = initializeValidicSession(accountOf('b'), controller.signal);
  // The run is still waiting for its first answer here, so the signal is already aborted when it
  // is checked before the start.
  controller.abort();
  await running;
  await expect(ValidicCore.getCurrentUser()).resolves.toBeUndefined();
});
