import { useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { openLink } from '@core/device';
import { getOrigin } from '@core/safety';
import { KeyboardAvoidingView } from '@platform/keyboard';
import { system } from '@platform/system';
import { WebView, type WebViewProps } from '@platform/webview';

import { useContent } from '../../theming/ComponentsContext';
import { centered } from '../../theming/metrics';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { useIsScreenFocused } from '../Modal/ModalFrame';
import { type OpenedPdfRef, OutsidePdf } from './OutsidePdf';
import { ALLOWED_ORIGINS, shouldStartLoad } from './webViewPolicy';

export interface TavrinWebViewProps extends Omit<WebViewProps, 'renderLoading' | 'style'> {
  /** Shows while a page loads. */
  backgroundColor?: ColorValue;
  disableLoader?: boolean;
  /** Keeps which PDF was opened while the page is away, so that no return to its screen opens it again. */
  openedPdfRef?: OpenedPdfRef;
  /** Opens a PDF that takes the member's session, which no browser has. */
  openPdf?: (url: string) => Promise<void>;
}

const isPdf = (url: string) => /\.pdf$/i.test(url.split(/[?#]/)[0] ?? '');

const renderLoading = () => (
  <View style={styles.loading}>
    <LoadingIndicator size="large" />
  </View>
);

/** The page lives only while its screen has focus. Anything but a web address fails into the screen's error frame. */
export function TavrinWebView({
  backgroundColor = 'transparent',
  disableLoader = false,
  onLoadEnd,
  onLoadStart,
  openedPdfRef,
  openPdf,
  ...props
}: TavrinWebViewProps) {
  const [loading, setLoading] = useState(true);
  const { downloading, downloadRefused } = useContent('webView');
  if (!useIsScreenFocused()) return null;
  // A phone loads the first address without asking, also a script or a file of the app.
  if ('uri' in props.source && !getOrigin(props.source.uri)) throw new Error('Not a web address');
  const handOver = 'headers' in props.source && props.source.headers ? openPdf : openLink;
  if (system.isAndroid && handOver && 'uri' in props.source && isPdf(props.source.uri)) {
    const open = (url: string) => handOver(url).then(() => onLoadEnd?.({ nativeEvent: { url } }));
    return <OutsidePdf open={open} openedPdfRef={openedPdfRef} url={props.source.uri} />;
  }

  return (
    // On iOS the page itself makes room for the keyboard.
    <KeyboardAvoidingView enabled={system.isAndroid} style={[styles.container, loading && { backgroundColor }]}>
      <WebView
        downloadingMessage={downloading}
        lackPermissionToDownloadMessage={downloadRefused}
        onShouldStartLoadWithRequest={shouldStartLoad}
        originWhitelist={ALLOWED_ORIGINS}
        startInLoadingState={!disableLoader}
        testID="commonui.webview"
        {...props}
        onLoadEnd={(event) => {
          setLoading(false);
          onLoadEnd?.(event);
        }}
        onLoadStart={(event) => {
          setLoading(true);
          onLoadStart?.(event);
        }}
        renderLoading={renderLoading}
        style={styles.webView}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, ...centered, pointerEvents: 'none' },
  webView: { backgroundColor: 'transparent', flex: 1 },
});
