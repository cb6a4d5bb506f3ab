import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type * from './types';

export function WebView({ ref, ...props }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    postMessage: (message) => view.current?.postMessage(message),
  }));

  // A video visit plays among the page's own buttons, not in the system's player.
  return (
    <NativeWebView<object>
      allowsInlineMediaPlayback
      // Android would hand a link to a new window to the browser, where the member is signed out.
      setSupportMultipleWindows={props.onOpenWindow !== undefined}
      sharedCookiesEnabled
      {...props}
      ref={view}
    />
  );
}
