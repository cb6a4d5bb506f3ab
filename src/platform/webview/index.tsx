import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type * from './types';

/** Whatever the caller doesn't handle fails into the frame around it: the library's own page has no way on. */
export function WebView({ ref, ...props }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  const [failure, setFailure] = useState<string>();
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    postMessage: (message) => view.current?.postMessage(message),
  }));
  if (failure !== undefined) throw new Error(`The page has failed: ${failure}`);

  // A video visit plays among the page's own buttons, not in the system's player, and begins when the doctor comes.
  return (
    <NativeWebView<object>
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      // Both systems end the page of an app that is in the background when they need its memory.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onError={({ nativeEvent }) => setFailure(nativeEvent.description)}
      onRenderProcessGone={() => setFailure('ended by the system')}
      renderError={() => <></>}
      // Android would hand a link to a new window to the browser, where the member is signed out.
      setSupportMultipleWindows={props.onOpenWindow !== undefined}
      sharedCookiesEnabled
      {...props}
      ref={view}
    />
  );
}
