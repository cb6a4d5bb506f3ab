/*
 * Collects the style factories of the health pass screens and components into one object, calling
 * each with the same theme. Components can then take all their styles from a single place, under
 * one key per factory.
 */
import type { Theme } from '@core/host';

import { reviewYourPhotoStyles, permissionsModalStyles } from './components/Capture/captureStyles';
import {
  healthPassCardStyles,
  covidHealthPassStyles,
  userInfoHeaderStyles,
  vaccineCardImageContainerStyles,
} from './components/sharedStyles';
import { editHealthPassStyles } from './screens/EditHealthPass/editHealthPassStyles';
import {
  healthPassLandingStyles,
  welcomeDrawerStyles,
  zoomableHealthPassStyles,
} from './screens/HealthPassLanding/healthPassLandingStyles';

export const defaultStyles = (theme: Theme) => ({
  covidHealthPass: covidHealthPassStyles(theme),
  editHealthPass: editHealthPassStyles(theme),
  healthPassCard: healthPassCardStyles(theme),
  healthPassLanding: healthPassLandingStyles(theme),
  permissionsModal: permissionsModalStyles(theme),
  reviewYourPhoto: reviewYourPhotoStyles(theme),
  userInfoHeader: userInfoHeaderStyles(theme),
  vaccineCardImage: vaccineCardImageContainerStyles(theme),
  welcomeDrawer: welcomeDrawerStyles(theme),
  zoomableHealthPass: zoomableHealthPassStyles(theme),
});

/**
 * Derived from the factory's result, so a key added or removed above changes this type too, with
 * no second list to maintain.
 */
export type HealthPassStyles = ReturnType<typeof defaultStyles>;
