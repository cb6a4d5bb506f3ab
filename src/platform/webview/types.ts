import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  | { uri: string; headers?: Record<string, string>; method?: 'GET' | 'POST'; body?: string }
  | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward?: boolean;
}

export interface WebViewRequest {
  url: string;
  isTopFrame?: boolean;
}

/** `url` is the address of the page that posted the message. Android and a foreign page in a browser tell only its origin. */
export interface WebViewMessageEvent {
  nativeEvent: { data: string; url: string };
}

export interface WebViewLoadEvent {
  nativeEvent: { url: string };
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
  /** Sends the page a `message` event. */
  postMessage(message: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  'aria-label'?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  originWhitelist?: string[];
  incognito?: boolean;
  sharedCookiesEnabled?: boolean;
  userAgent?: string;
  applicationNameForUserAgent?: string;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  /** What Android says when a page hands out a file, and when it may not save it. In English unless given. */
  downloadingMessage?: string;
  lackPermissionToDownloadMessage?: string;
  /** Runs in each page once it has loaded. */
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Pages post through `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: WebViewMessageEvent) => void;
  /** Asked before each navigation and redirect; false refuses it. */
  onShouldStartLoadWithRequest?: (request: WebViewRequest) => boolean;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  onLoadStart?: (event: WebViewLoadEvent) => void;
  /** From 0 to 1. A browser reports only the start and the end. */
  onLoadProgress?: (event: { nativeEvent: { progress: number } }) => void;
  onLoadEnd?: (event: WebViewLoadEvent) => void;
  onError?: (event: { nativeEvent: { url: string; description: string } }) => void;
  onHttpError?: (event: { nativeEvent: { url: string; statusCode: number } }) => void;
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void;
}
