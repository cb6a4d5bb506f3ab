/*
 * Connects the service centers feature to its host: the config is combined with the feature's own
 * content, styles and feature names into one context value, and the navigator is rendered inside
 * the provider so that its screens can read that value.
 */
import { useSDKContext } from '@core/sdk';

import { defaultContent } from './content';
import { QuillonServiceCentersFeatures } from './contract';
import {
  QuillonServiceCentersContextProvider,
  type QuillonServiceCentersSDKConfig,
  type QuillonServiceCentersState,
} from './QuillonServiceCentersContext';
import { QuillonServiceCentersNavigator } from './QuillonServiceCentersNavigator';
import { defaultStyles } from './styles';

/**
 * Starts empty; useQuillonBorough writes geoLocation once the position is known.
 */
const initialState: QuillonServiceCentersState = {};

export function QuillonServiceCentersSDK({ config }: { config: QuillonServiceCentersSDKConfig }) {
  const value = useSDKContext(config, {
    content: defaultContent,
    featureNames: QuillonServiceCentersFeatures,
    initialState,
    styles: defaultStyles,
  });
  return (
    <QuillonServiceCentersContextProvider value={value}>
      <QuillonServiceCentersNavigator />
    </QuillonServiceCentersContextProvider>
  );
}
