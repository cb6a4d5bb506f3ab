/*
 * Hosts a `FrameSession` in a div and passes the caller's handle on to it. The session lasts as
 * long as the text of the source stays the same; a changed source closes it and opens another in
 * the same div.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FrameSession } from './FrameSession';
import type { WebViewProps } from './types';

export function WebView({ ref, ...props }: WebViewProps) {
  const host = useRef<HTMLDivElement>(null);
  const session = useRef<FrameSession>(null);
  // Stays true from the first load on, so a later source doesn't bring the loading view back.
  const [hasLoaded, setHasLoaded] = useState(false);
  // As text, so that an equal source in a new object does not load the page again.
  const source = JSON.stringify(props.source);

  // Reads the props of the latest render, so new callbacks reach the running session without
  // opening the page again.
  const latestProps = useEffectEvent((): WebViewProps => ({
    ...props,
    onLoadEnd(event) {
      setHasLoaded(true);
      props.onLoadEnd?.(event);
    },
  }));

  useEffect(() => {
    if (!host.current) return undefined;
    const opened = new FrameSession(host.current, JSON.parse(source), () => latestProps());
    session.current = opened;
    // Runs before the next session opens as well as on unmount, so two frames never share the div.
    return () => opened.close();
  }, [source]);

  // Calls made before the effect has opened a session do nothing.
  useImperativeHandle(ref, () => ({
    goBack: () => session.current?.goBack(),
    goForward: () => session.current?.goForward(),
    reload: () => session.current?.reload(),
    stopLoading: () => session.current?.stopLoading(),
    injectJavaScript: (script) => session.current?.run(script),
    postMessage: (message) => session.current?.postMessage(message),
  }));

  return (
    <View style={[styles.fill, props.containerStyle]} testID={props.testID}>
      <View style={[styles.fill, props.style]}>
        <div ref={host} style={{ position: 'absolute', inset: 0 }} />
      </View>
      {props.startInLoadingState && !hasLoaded && props.renderLoading?.()}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
