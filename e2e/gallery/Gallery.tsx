/*
 * Shows the shared components on tabs, one for each entry of pages, in the language and brand
 * named in the address. Both are read once when the module loads, so another choice needs a
 * reload.
 */
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { loadAppFonts } from '@context/shared/theme/loadAppFonts';
import { CommonContext } from '@core/sdk';
import { ComponentsContext, kitContent, ModalContextProvider, ScrollView, Tabs, colors } from '@ui';

import { brandStyles } from './brands';
import { featureContext } from './featureContext';
import { pages } from './pages';

const query = new URLSearchParams(location.search);
/**
 * Anything but exactly "ES", a missing value included, gives English.
 */
const language = query.get('language') === 'ES' ? 'ES' : 'EN';
const context = { content: kitContent[language], styles: brandStyles(query.get('brand')) };
const feature = featureContext(query.get('brand'));
const t = (english: string, spanish: string) => (language === 'ES' ? spanish : english);
const tabs = Object.entries(pages).map(([label, Page]) => ({ label, Page, testID: 'gallery.page' }));

/** Takes the place of the app's root in a gallery build. */
export function Root() {
  const [tab, setTab] = useState(tabs[0]);
  const [hasFonts, setHasFonts] = useState(false);
  // Runs once. The void keeps the promise from being returned to React, which takes an effect's
  // return value for its cleanup function. Until the fonts are loaded, nothing is drawn.
  useEffect(() => void loadAppFonts().then(() => setHasFonts(true)), []);
  if (!hasFonts) return null;

  return (
    <SafeAreaProvider style={{ backgroundColor: colors.WHITE }}>
      <ComponentsContext value={context}>
        <ModalContextProvider>
          <CommonContext source="gallery" value={feature}>
            <Tabs onTabChange={setTab} tabs={tabs} />
            <ScrollView key={tab?.label} testID="gallery.body">
              {tab && <tab.Page t={t} />}
            </ScrollView>
          </CommonContext>
        </ModalContextProvider>
      </ComponentsContext>
    </SafeAreaProvider>
  );
}
