import { createEmitter } from '@platform/emitter';
import type { WebViewMessageEvent } from '@platform/webview';

const MESSAGE = 'memberIsActive';
const PAUSE_MS = 10_000;

/** Emits while the member uses a web page, whose keys reach no view of the app. */
export const pageActivity = createEmitter<void>();

/**
 * Runs in a page. It tells that the member is there, and nothing of what they do. Whoever watches a film or speaks with a
 * doctor touches nothing for a long time. A silent film may be there for decoration, unless it is a camera's.
 */
export const PAGE_ACTIVITY_SCRIPT = `(() => {
  let last = 0;
  const tell = () => {
    if (Date.now() - last < ${PAUSE_MS}) return;
    last = Date.now();
    window.ReactNativeWebView.postMessage('${MESSAGE}');
  };
  const isFollowed = ({ ended, muted, paused, srcObject }) => !paused && !ended && (srcObject || !muted);
  for (const type of ['click', 'input', 'keydown'])
    document.addEventListener(type, ({ isTrusted }) => isTrusted && tell(), true);
  setInterval(() => Array.from(document.querySelectorAll('audio, video')).some(isFollowed) && tell(), ${PAUSE_MS});
})(); true;`;

/** Whether the message was only about that. Every page may send it: it gains nothing but time for the member. */
export function takePageActivity({ nativeEvent: { data } }: WebViewMessageEvent): boolean {
  if (data !== MESSAGE) return false;
  pageActivity.emit();
  return true;
}
