import { whenInFront } from '../appState/whenInFront';
import { system } from '../system';
import { type Layer, register } from './register';
import { watchWait } from './watchWait';

interface SystemScreenOptions {
  /** iOS doesn't tell when a document is closed. It counts as open until the app is touched again. */
  isDocument?: boolean;
}

let givenUp = 0;

/** For a change of member: what still waits for a window to go would open in front of the next one. */
export function giveUpWaitingScreens(): void {
  givenUp++;
}

/**
 * The one way to a screen of the system: a document, a picker, a share or print sheet, the question of the health store.
 * It waits until every window of ours has gone, so close yours first. It answers once the screen has slid away.
 */
export async function openSystemScreen<T>(
  open: () => Promise<T>,
  { isDocument }: SystemScreenOptions = {},
): Promise<T> {
  const before = givenUp;
  // From the background Android opens none, and says nothing.
  await whenInFront();
  const stopWatching = watchWait();
  await new Promise<void>((resolve) => register.when(() => register.layers.length === 0, resolve));
  stopWatching();
  if (before !== givenUp) return new Promise(() => {});

  const staysOpen = isDocument && system.isIOS;
  const screen: Layer = { isLeaving: false, kind: staysOpen ? 'document' : 'systemScreen' };
  register.add(screen);
  try {
    const answer = await open();
    if (!staysOpen) await register.remove(screen);
    return answer;
  } catch (error) {
    await register.remove(screen);
    throw error;
  }
}

/**
 * Nothing beneath a document can be touched, so it has been closed. As a responder's answer it declines the touch, which
 * reaches its target unchanged.
 */
export function noteTouch(): false {
  const documents = register.layers.filter(({ kind }) => kind === 'document');
  if (documents.length === register.layers.length) documents.forEach((document) => void register.remove(document));
  return false;
}
