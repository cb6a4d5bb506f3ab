import type { RefObject } from 'react';

import type { MessageType } from '@core/models';
import type { WebViewHandle } from '@platform/webview';

export type WebViewRef = RefObject<Pick<WebViewHandle, 'injectJavaScript'> | null>;

type PageEvent =
  | MessageType.APP_WENT_TO_BACKGROUND
  | MessageType.PDF_DOWNLOAD_FAILED
  | MessageType.PDF_DOWNLOAD_FINISHED;

export function dispatchInPage(webViewRef: WebViewRef, event: PageEvent): void {
  // iOS needs a script to end in a value that it can hand back.
  webViewRef.current?.injectJavaScript(`document.dispatchEvent(new Event('${event}')); true;`);
}
