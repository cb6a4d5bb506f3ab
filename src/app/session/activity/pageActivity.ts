import { createEmitter } from '@platform/emitter';
import type { WebViewMessageEvent } from '@platform/webview';

const MESSAGE = 'memberIsActive';
const PAUSE_MS = 10_000;

/** Emits while the member uses a web page, whose keys reach no view of the app. */
export const pageActivity = createEmitter<void>();

/** Runs in a page. It tells that the member is there, and nothing of what they do. */
export const PAGE_ACTIVITY_SCRIPT = `(() => {
  let last = 0;
  const tell = ({ isTrusted }) => {
    if (!isTrusted || Date.now() - last < ${PAUSE_MS}) return;
    last = Date.now();
    window.ReactNativeWebView.postMessage('${MESSAGE}');
  };
  for (const type of ['click', 'input', 'keydown']) document.addEventListener(type, tell, true);
})(); true;`;

/** Whether the message was only about that. Every page may send it: it gains nothing but time for the member. */
export function takePageActivity({ nativeEvent: { data } }: WebViewMessageEvent): boolean {
  if (data !== MESSAGE) return false;
  pageActivity.emit();
  return true;
}
