/*
 * Wraps gallery pages in the providers that the kit's components rely on, and offers a wrapping
 * row for samples. Language and theme come from the page's address, and the pickers in the context
 * are adapted from the platform's own.
 */
import {
  CacheClientProvider,
  DeviceTypeProvider,
  MicroAppContextProvider,
  type PickedDocument,
  PickerPermissionError,
} from '@microapps/runtime';
import { ComponentsContentProvider, kitContent, ThemeProvider } from '@microapps/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { permissions } from '@platform/permissions';
import { type PickedItem, pickers } from '@platform/pickers';
import { microAppContext } from '@testing/microappContext';

/**
 * Read once when the module loads, so another language or theme needs a new page load.
 */
const query = new URLSearchParams(location.search);
/**
 * The match is exact: 'ES' gives Spanish, and anything else, 'es' included, gives English.
 */
const language = query.get('language') === 'ES' ? 'es' : 'en';

/**
 * Fills in a name, size or type that is undefined and drops further fields; uri has no default.
 */
const toDocuments = (items: PickedItem[]): PickedDocument[] =>
  items.map(({ name = '', size = 0, type = '', uri }) => ({ name, size, type, uri }));

async function takePhoto() {
  // Asked before the camera opens; any answer but 'granted' ends here with an error.
  if ((await permissions.request('camera')) !== 'granted') throw new PickerPermissionError('No camera');
  return toDocuments(await pickers.takePhoto({ quality: 1 }));
}

/**
 * The spread comes first so that the two pickers replace those of the shared context.
 */
const context = {
  ...microAppContext,
  documentPicker: {
    pickDocuments: async (options: { multiple: boolean; types: string[] }) =>
      toDocuments(await pickers.pickDocuments(options)),
  },
  imagePicker: {
    pickPhotos: async ({ multiple }: { multiple: boolean }) =>
      toDocuments(await pickers.pickPhotos({ multiple, quality: 1 })),
    takePhoto,
  },
};

/** What a micro app puts around its screens. The address names the theme. */
export function MicroappKit({ children }: { children: ReactNode }) {
  // Without a theme in the address, get returns null and 'brevant' applies.
  return (
    <DeviceTypeProvider>
      <ComponentsContentProvider content={language === 'es' ? kitContent.ES : {}}>
        <MicroAppContextProvider value={context}>
          <CacheClientProvider language={language}>
            <ThemeProvider themeKey={query.get('theme') ?? 'brevant'}>
              <View style={{ gap: 16 }}>{children}</View>
            </ThemeProvider>
          </CacheClientProvider>
        </MicroAppContextProvider>
      </ComponentsContentProvider>
    </DeviceTypeProvider>
  );
}

/**
 * Wrapping keeps samples from running off narrow screens.
 */
export function Row({ children }: { children: ReactNode }) {
  return <View style={{ alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>{children}</View>;
}
