import type { ComponentType } from 'react';
import type { ColorValue } from 'react-native';

import type { WebViewNavigation } from '@platform/webview';

import type { QueryValue } from '../utils/url';

export type WebviewUrlParams = Readonly<Record<string, QueryValue>>;

export interface WebviewSource {
  uri: string;
  headers?: Record<string, string>;
}

/** Turns a URL key or an address into what a web view loads, signing the member in where the page needs it. */
export interface WebviewUrlProvider {
  resolveUrl(keyOrUrl: string, params?: WebviewUrlParams): Promise<WebviewSource>;
}

export interface InAppBrowserProps {
  /** A URL key or an address. */
  uri: string;
  /** Added to the address as its query. */
  params?: WebviewUrlParams;
  backgroundColor?: ColorValue;
  /** Closes the window that the page stands in: a document that it offers opens only once no window is left. */
  beforeDocument?: () => void;
  disableLoader?: boolean;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
}

/** The host's in-app browser, which a feature is handed as `webview`. It fills the space it is given. */
export type InAppBrowser = ComponentType<InAppBrowserProps>;
