/*
 * Defines what the screens of this feature share and creates the provider and hooks that hand it
 * out. The value type joins content, styles, features and state with the host's geolocation
 * function, and createSDKContext ties it to the feature's routes.
 */
import type { Coordinates, GetGeolocation, SDKConfig } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { QuillonServiceCentersContent } from './content';
import type { QuillonServiceCentersFeatures, QuillonServiceCentersParamList } from './contract';
import type { QuillonServiceCentersStyles } from './styles';

export interface QuillonServiceCentersState {
  /**
   * Optional, so readers must cope with having no position.
   */
  geoLocation?: Coordinates;
}

export interface QuillonServiceCentersSDKConfig extends SDKConfig {
  getGeolocation: GetGeolocation;
}

export interface QuillonServiceCentersContextValue extends SDKContext<
  QuillonServiceCentersContent,
  QuillonServiceCentersStyles,
  QuillonServiceCentersFeatures,
  QuillonServiceCentersState
> {
  getGeolocation: GetGeolocation;
}

export const {
  Provider: QuillonServiceCentersContextProvider,
  useContext: useQuillonServiceCentersContext,
  useContextOnly: useQuillonServiceCentersContextOnly,
} = createSDKContext<QuillonServiceCentersContextValue, QuillonServiceCentersParamList>('QuillonServiceCenters');
