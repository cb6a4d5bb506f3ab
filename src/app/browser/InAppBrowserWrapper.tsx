import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InAppBrowserProps } from '@core/host';
import type { WebViewHandle } from '@platform/webview';
import { LoadingIndicator, ScreenBoundary, TavrinWebView, useIsScreenFocused } from '@ui';

import { PAGE_ACTIVITY_SCRIPT } from '../session/activity/pageActivity';
import { useTavrinContext } from '../state';
import { ssoPdf } from './ssoPdf';
import { useInAppBrowserWrapper } from './useInAppBrowserWrapper';

type PageProps = InAppBrowserProps & Pick<ComponentProps<typeof TavrinWebView>, 'openedPdfRef'>;

function Page({ beforeDocument, params, uri, ...webViewProps }: PageProps) {
  const { businessContext, content } = useTavrinContext();
  const webViewRef = useRef<WebViewHandle>(null);
  const { failed, onLoadError, onTavrinWebViewMessageReceived, webviewSource } = useInAppBrowserWrapper(
    { beforeDocument, params, uri },
    webViewRef,
  );

  if (failed) throw new Error('The page could not be opened');
  if (!webviewSource) {
    return <View style={styles.waiting}>{!webViewProps.disableLoader && <LoadingIndicator size="large" />}</View>;
  }
  return (
    <TavrinWebView
      {...webViewProps}
      aria-label={content.inAppBrowser.pageLabel}
      containerStyle={styles.container}
      injectedJavaScript={PAGE_ACTIVITY_SCRIPT}
      onError={onLoadError}
      onMessage={onTavrinWebViewMessageReceived}
      openPdf={(url) => ssoPdf(businessContext)(url, beforeDocument)}
      ref={webViewRef}
      sharedCookiesEnabled
      source={webviewSource}
    />
  );
}

/** Shows a web page, signing the member on where it needs that, and is the app's end of the page's message bridge. */
export function InAppBrowserWrapper(props: InAppBrowserProps) {
  // The web view loads afresh at each return to the screen, and a sign-on is good for one load only.
  const isFocused = useIsScreenFocused();
  const openedPdfRef = useRef<string>(undefined);
  return <ScreenBoundary>{isFocused && <Page {...props} openedPdfRef={openedPdfRef} />}</ScreenBoundary>;
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
