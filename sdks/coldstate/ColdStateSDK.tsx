/*
 * Joins the host's config with the default texts, styles and feature names into one context, and
 * renders the navigator inside it.
 */
import { useMemo } from 'react';

import { useSDKContext } from '@core/sdk';
import { mapValues } from '@core/utils';

import { type ColdStateSDKConfig, ColdStateContextProvider } from './ColdStateContext';
import { ColdStateNavigator } from './ColdStateNavigator';
import { defaultContent } from './content';
import { ColdStateFeatures } from './contract';
import { defaultStyles } from './styles';

/** The signed-out app apart from login: the unavailable screen, the menu and its pages. */
export function ColdStateSDK({ config }: { config: ColdStateSDKConfig }) {
  const { aboutContent: aboutUs, appState } = config;
  // Each language's texts get the same aboutUs pages. The memo keeps one content object across
  // renders until the host passes another aboutContent object.
  const content = useMemo(() => mapValues(defaultContent, (texts) => ({ ...texts, aboutUs })), [aboutUs]);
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
