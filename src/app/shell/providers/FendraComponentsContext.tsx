/*
 * Feeds the shared component library its settings: texts, brand styles, text colours, a log
 * function, a focus hook and the network state. The styles are built in two memoised steps, first
 * from the brand and then from the window's width, and the context value changes only when one of
 * its inputs does. The network state travels in a separate context, so that a change of connection
 * leaves the larger one alone.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { mapBrandingToStyles, mapBrandingToTextColors } from '@context/shared/theme';
import type { Logger, Theme } from '@core/host';
import type { Business, Language } from '@core/models';
import { useIsOnTop } from '@core/navigation';
import { useSameRecord } from '@core/sdk';
import { network, type NetworkState } from '@platform/network';
import {
  ComponentsContext,
  type ComponentsContextValue,
  kitContent,
  makeStyles,
  type NetInfo,
  NetInfoContext,
  restyle,
} from '@ui';

interface KitSettings {
  business: Business;
  language: Language;
  logger: Logger;
  theme: Theme;
}

export function FendraComponentsContext({ children, ...settings }: KitSettings & { children: ReactNode }) {
  return (
    <NetInfoProvider>
      <ComponentsContext value={useMakeComponentsContext(settings)}>{children}</ComponentsContext>
    </NetInfoProvider>
  );
}

/**
 * The settings object is new at each render, so the memos depend on its single values instead.
 */
function useMakeComponentsContext({ business, language, logger, theme }: KitSettings): ComponentsContextValue {
  const { width } = useWindowDimensions();
  const brandStyles = useMemo(() => makeStyles(mapBrandingToStyles(business, theme)), [business, theme]);

  // Popups are as wide as allowed, but keep a margin. At a width of 400 and a padding of 20 the
  // limit is 320: a maxWidth of 300 gives 300, and no numeric maxWidth gives 320. Turning the
  // device repeats only this step.
  const styles = useMemo(() => {
    const maxWidth = brandStyles.popup.popupContainer?.maxWidth;
    const minWidth = Math.min(
      typeof maxWidth === 'number' ? maxWidth : width,
      width - 4 * theme.layout.paddingHorizontal,
    );
    return restyle(brandStyles, { popup: { popupContainer: { minWidth } } });
  }, [brandStyles, theme, width]);

  return useMemo(
    () => ({
      content: kitContent[language],
      // Only errors are passed on, and as warnings; other alerts are dropped.
      log: (alert) => {
        if (alert.level === 'error') logger.warn('UI Alert', { ...alert, fendra: true, error: alert, remote: true });
      },
      styles,
      textColors: mapBrandingToTextColors(theme),
      useIsFocused: useIsOnTop,
    }),
    [language, logger, styles, theme],
  );
}

function NetInfoProvider({ children }: { children: ReactNode }) {
  const [netInfo, setNetInfo] = useState<NetInfo>({ isConnected: null, isInternetReachable: null });
  useEffect(() => {
    // The default stands in for undefined only: a null, meaning not yet known, stays null.
    const update = ({ isConnected, isInternetReachable = isConnected }: NetworkState) =>
      setNetInfo({ isConnected, isInternetReachable });
    // If the first read fails, both values stay null until onChange reports.
    network.getState().then(update, () => undefined);
    return network.onChange(update);
  }, []);
  return <NetInfoContext value={useSameRecord(netInfo)}>{children}</NetInfoContext>;
}
