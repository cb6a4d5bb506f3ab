import { useMemo } from 'react';

import { useSDKContext } from '@core/sdk';

import { type ColdStateConfig, ColdStateContextProvider } from './ColdStateContext';
import { ColdStateNavigator } from './ColdStateNavigator';
import { en } from './content/en';
import { es } from './content/es';
import { ColdStateFeatures } from './contract';
import { defaultStyles } from './styles';

/** The signed-out app apart from login: the unavailable screen, the menu and its pages. */
export function ColdStateSDK({ config }: { config: ColdStateConfig }) {
  const { aboutContent: aboutUs, appState } = config;
  const content = useMemo(() => ({ EN: { ...en, aboutUs }, ES: { ...es, aboutUs } }), [aboutUs]);
  const context = useSDKContext(config, {
    content,
    featureNames: ColdStateFeatures,
    initialState: appState,
    styles: defaultStyles,
    syncState: appState,
  });

  return (
    <ColdStateContextProvider value={context}>
      <ColdStateNavigator />
    </ColdStateContextProvider>
  );
}
