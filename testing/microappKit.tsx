/*
 * Mounts an element inside the kit's providers at a chosen window width and language, and gathers
 * the analytics events it sends. The window is set before the render, so the first draw already
 * sees the width. The first render and later rerenders share one wrapper and one `events` array.
 */
import { type AnalyticsHandler, AnalyticsProvider, DeviceTypeProvider } from '@microapps/runtime';
import { ComponentsContentProvider, kitContent, ThemeProvider } from '@microapps/ui';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions } from 'react-native';

interface KitOptions {
  language?: 'EN' | 'ES';
  /** Of the window: 390 is a phone, 820 a tablet, 1280 a desktop. */
  width?: number;
}

/** Renders what a micro app would show, and records what it reports to the host. */
export async function renderWithKit(element: ReactElement, { language = 'EN', width = 390 }: KitOptions = {}) {
  const window = { fontScale: 1, height: 844, scale: 1, width };
  // `Dimensions` is global, so this width stays in force until something sets another.
  Dimensions.set({ screen: window, window });
  const events: Parameters<AnalyticsHandler['handle']>[0][] = [];
  const handler: AnalyticsHandler = { handle: async (event) => void events.push(event) };
  const wrap = (children: ReactElement) => (
    <DeviceTypeProvider>
      <ComponentsContentProvider content={language === 'ES' ? kitContent.ES : {}}>
        <ThemeProvider>
          <AnalyticsProvider handler={handler}>{children}</AnalyticsProvider>
        </ThemeProvider>
      </ComponentsContentProvider>
    </DeviceTypeProvider>
  );
  const { rerender, ...result } = await render(wrap(element));
  // Wraps the next element again, since a bare `rerender` would drop the providers.
  return { ...result, events, rerender: (next: ReactElement) => rerender(wrap(next)) };
}
