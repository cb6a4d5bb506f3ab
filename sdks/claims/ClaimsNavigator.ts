import { createFeatureStack } from '@core/navigation';

import { type ClaimsContextValue, useClaimsContextOnly } from './ClaimsContext';
import { type ClaimsParamList, Screen } from './contract';
import { claimsScreens } from './navigation/claimsScreens';
import { eobScreens } from './navigation/eobScreens';
import { reimbursementScreens } from './navigation/reimbursementScreens';
import { submissionScreens } from './navigation/submissionScreens';
import { supplementalScreens } from './navigation/supplementalScreens';

const { [Screen.LANDING]: landing, ...otherClaimsScreens } = claimsScreens;

const screensWithoutLanding = {
  ...otherClaimsScreens,
  ...eobScreens,
  ...submissionScreens,
  ...supplementalScreens,
  ...reimbursementScreens,
};

// The stack starts at its first screen, the landing.
const screens = { [Screen.LANDING]: landing, ...screensWithoutLanding };

export const ClaimsNavigator = createFeatureStack<ClaimsContextValue, Pick<ClaimsParamList, keyof typeof screens>>(
  useClaimsContextOnly,
  screens,
);

/** For a member whose claims tab shows the micro app, which leads here for all that it lacks. */
export const NavigatorWithoutLanding = createFeatureStack<
  ClaimsContextValue,
  Pick<ClaimsParamList, keyof typeof screensWithoutLanding>
>(useClaimsContextOnly, screensWithoutLanding);
