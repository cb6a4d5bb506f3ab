import { useImperativeHandle, useRef, useState } from 'react';

import { getOrigin } from '@core/safety';
import type { WebViewHandle, WebViewNavigation, WebViewProps } from '@platform/webview';

import { ALLOWED_ORIGINS, shouldStartLoad } from '../WebView/webViewPolicy';

const JUST_STARTED = 0.1;

/** Follows a web view's page, history and progress. The caller's own handlers are called as well. */
export function useInAppBrowser({ ref, ...props }: WebViewProps) {
  const internalRef = useRef<WebViewHandle>(null);
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => internalRef.current);
  const [page, setPage] = useState<WebViewNavigation>();
  const [loadingProgress, setLoadingProgress] = useState(JUST_STARTED);
  const url = page?.url ?? ('uri' in props.source ? props.source.uri : '');

  const webViewProps: WebViewProps = {
    onShouldStartLoadWithRequest: shouldStartLoad,
    originWhitelist: ALLOWED_ORIGINS,
    ...props,
    onLoadEnd(event) {
      setLoadingProgress(1);
      props.onLoadEnd?.(event);
    },
    onLoadProgress(event) {
      setLoadingProgress(event.nativeEvent.progress);
      props.onLoadProgress?.(event);
    },
    onLoadStart(event) {
      setLoadingProgress(JUST_STARTED);
      props.onLoadStart?.(event);
    },
    onNavigationStateChange(navigation) {
      setPage(navigation);
      // A page that only changes its address starts loading and never reports an end.
      if (!navigation.loading) setLoadingProgress(1);
      props.onNavigationStateChange?.(navigation);
    },
    ref: internalRef,
  };

  return {
    disableGoBackNavigation: !page?.canGoBack,
    disableGoForwardNavigation: !page?.canGoForward,
    // Only the host: the rest of an address can hold sign-on tokens.
    displayUrl: getOrigin(url)?.replace(/^https?:\/\/(www\.)?/, ''),
    loadingProgress,
    onGoBackPress: () => internalRef.current?.goBack(),
    onGoForwardPress: () => internalRef.current?.goForward(),
    // Android gives the address as the title of a page that has none.
    title: page?.title.includes('/') && url.includes(page.title) ? undefined : page?.title,
    webViewProps,
  };
}
