/*
 * Drives useSaveDraftOnChange with a fake form subscription and fake timers, so that each test
 * decides when a change is reported and how much time passes. The start helper renders the hook
 * and hands back a function that plays the form's notices, next to the ref that tells whether
 * changes are unsaved.
 */
import { renderHook } from '@testing-library/react-native';

import { useSaveDraftOnChange } from './useSaveDraftOnChange';

type Options = Parameters<typeof useSaveDraftOnChange>[0];
type Notice = Partial<Parameters<Parameters<Options['subscribe']>[0]['callback']>[0]>;

async function start(onSaveDraft: jest.Mock) {
  // Does nothing until the hook subscribes in its effect, which is why start awaits the render
  // before handing out change.
  let notify: (state: Notice) => void = () => undefined;
  const subscribe = jest.fn(({ callback }) => {
    // A dirty field is filled in by default, since the hook ignores a notice in which nothing is
    // dirty or touched.
    notify = (state) => callback({ dirtyFields: { q: true }, ...state });
    return jest.fn();
  });
  const unsavedChangesRef = { current: false };
  const { unmount } = await renderHook(() =>
    useSaveDraftOnChange({ enabled: true, onSaveDraft, subscribe, unsavedChangesRef }),
  );
  return { change: (state: Notice = {}) => notify(state), unmount, unsavedChangesRef };
}

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of changes is saved once, and tried until that works', async () => {
  const save = jest.fn().mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  const { change, unsavedChangesRef } = await start(save);
  // Each pause is shorter than the 1000 ms the hook waits, so each change restarts the timer. The
  // 20 ms that follow bring the last pause to 1010 ms.
  for (const pause of [300, 300, 990]) {
    change();
    await wait(pause);
  }
  expect(save).not.toHaveBeenCalled();
  await wait(20);
  expect(save).toHaveBeenCalledTimes(1);
  // The second try fails here as well, so the ref stays true until the third one, another second
  // later.
  await wait(1000);
  expect(unsavedChangesRef.current).toBe(true);
  await wait(1000);
  expect(save).toHaveBeenCalledTimes(3);
  expect(unsavedChangesRef.current).toBe(false);
});

test('a change during a save waits for it, and is not taken for saved', async () => {
  let finish: () => void = () => undefined;
  const save = jest.fn().mockReturnValueOnce(new Promise<void>((resolve) => (finish = resolve)));
  const { change, unsavedChangesRef } = await start(save);
  change();
  await wait(1000);
  // The timer of this change runs out while the first save is still open, so its own save has to
  // wait for finish.
  change();
  await wait(1500);
  expect(save).toHaveBeenCalledTimes(1);
  finish();
  await wait(0);
  expect(save).toHaveBeenCalledTimes(2);
  expect(unsavedChangesRef.current).toBe(false);
});

test.each<[string, Notice, number]>([
  ['that succeeds ends the drafts', { isSubmitSuccessful: true }, 0],
  ['that is under way adds none', { isSubmitting: true }, 1],
  ['that has failed leaves them on', { isSubmitted: true, isSubmitSuccessful: false }, 1],
])('a submission %s', async (_case, state, saves) => {
  const save = jest.fn();
  const { change } = await start(save);
  // An ordinary change comes first, so a save is already pending when the submission's notice
  // arrives. Success cancels it, and the other two states end in one save.
  change();
  change(state);
  await wait(2000);
  expect(save).toHaveBeenCalledTimes(saves);
});

test('nothing is saved once the screen is gone', async () => {
  const save = jest.fn();
  const { change, unmount } = await start(save);
  change();
  await unmount();
  await wait(2000);
  expect(save).not.toHaveBeenCalled();
});
