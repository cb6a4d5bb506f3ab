import { DeviceTypeProvider } from '@microapps/runtime/device';
import { ComponentsContentProvider, kitContent, ThemeProvider } from '@microapps/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

const query = new URLSearchParams(location.search);

/** What a micro app puts around its screens. The address names the theme. */
export function MicroappKit({ children }: { children: ReactNode }) {
  return (
    <DeviceTypeProvider>
      <ComponentsContentProvider content={query.get('language') === 'ES' ? kitContent.ES : {}}>
        <ThemeProvider themeKey={query.get('theme') ?? 'brevant'}>
          <View style={{ gap: 16 }}>{children}</View>
        </ThemeProvider>
      </ComponentsContentProvider>
    </DeviceTypeProvider>
  );
}

export function Row({ children }: { children: ReactNode }) {
  return <View style={{ alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>{children}</View>;
}
