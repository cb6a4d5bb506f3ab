/*
 * Shows a web page in a full-screen drawer under a header of its own. `InAppBrowser` sets up the
 * drawer, and `Browser` inside it passes the page's props to `useInAppBrowser`. That hook feeds
 * both halves: title, address, progress and history for the header, and the final props for the
 * web view.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import type { WebViewProps } from '@platform/webview';

import { useContent, useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Drawer } from '../Drawer/Drawer';
import { ScreenBoundary } from '../ErrorBoundary/ScreenBoundary';
import { TavrinWebView } from '../WebView/TavrinWebView';
import { InAppBrowserHeader, type InAppBrowserHeaderProps } from './InAppBrowserHeader';
import { useInAppBrowser } from './useInAppBrowser';

interface BrowserProps extends WebViewProps {
  /**
   * Spread last over what the page reports, so a `title` given here stays in place whatever page
   * is open.
   */
  headerOverrides?: InAppBrowserHeaderProps;
  hideNavigationButtons?: boolean;
  inverted?: boolean;
  /**
   * Called by the header's close button and by the drawer's own request to close. Nothing here
   * changes `visible`, so the caller must set it to false.
   */
  onClosePress: () => void;
  styles?: StyleOverrides<'inAppBrowser'>;
  /** `TavrinWebView` unless given. */
  webView?: ComponentType<WebViewProps>;
}

// Mounted with the drawer, so that each visit starts without the last one's title and history.
function Browser({
  headerOverrides,
  hideNavigationButtons,
  inverted,
  onClosePress,
  styles: overrides,
  webView: WebView = TavrinWebView,
  ...props
}: BrowserProps) {
  const styles = useStyles('inAppBrowser', overrides);
  // Gets only what `Browser` does not use itself, and the web view receives `webViewProps`, not
  // these props directly.
  const browser = useInAppBrowser(props);

  // The header stands outside the boundary, so the close button does not depend on the web view
  // rendering.
  return (
    <>
      <InAppBrowserHeader
        disableGoBack={browser.disableGoBackNavigation}
        disableGoForward={browser.disableGoForwardNavigation}
        hideNavigationButtons={hideNavigationButtons}
        inverted={inverted}
        loadingProgress={browser.loadingProgress}
        onClosePress={onClosePress}
        onGoBackPress={browser.onGoBackPress}
        onGoForwardPress={browser.onGoForwardPress}
        styles={styles.inAppBrowserHeader}
        subtitle={browser.displayUrl}
        title={browser.title}
        {...headerOverrides}
      />
      <View style={styles.container} testID="webViewContainer">
        <ScreenBoundary>
          <WebView {...browser.webViewProps} />
        </ScreenBoundary>
      </View>
    </>
  );
}

/**
 * `visible` goes to the drawer alone, and all other props travel on to `Browser`.
 */
export function InAppBrowser({ visible, ...props }: BrowserProps & { visible: boolean }) {
  const styles = useStyles('inAppBrowser', props.styles);
  const { accessibilityLabel } = useContent('inAppBrowser');

  // The drawer's header gives way to the browser's, and its scroll view is off because the page
  // scrolls itself.
  return (
    <Drawer
      accessibilityLabel={accessibilityLabel}
      hideDrawerHeader
      inverted={props.inverted}
      onRequestClose={props.onClosePress}
      scrollViewEnabled={false}
      showFullScreen
      styles={styles.drawer}
      visible={visible}
    >
      <Browser aria-label={accessibilityLabel} {...props} />
    </Drawer>
  );
}
