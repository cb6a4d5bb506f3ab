import { isAnswerLost } from '@core/errors';
import { watchMember } from '@core/lifecycle';
import { appState } from '@platform/appState';
import { whenInFront } from '@platform/appState/whenInFront';

/** A phone ends the connections of an app that is put aside. For what does no harm twice, which is then sent once more. */
export async function askAgainOnReturn<T>(ask: () => Promise<T>): Promise<T> {
  const hasMemberLeft = watchMember();
  let wasAside = appState.current() === 'background';
  const stopWatching = appState.onChange((activity) => {
    wasAside ||= activity === 'background';
  });
  try {
    return await ask();
  } catch (error) {
    if (!wasAside || !isAnswerLost(error)) throw error;
    await whenInFront();
    // The return may have ended the session.
    if (hasMemberLeft()) throw error;
    return await ask();
  } finally {
    stopWatching();
  }
}
