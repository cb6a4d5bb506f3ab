import { createFeatureStack } from '@core/navigation';

import { type ClaimsContextValue, useClaimsContextOnly } from './ClaimsContext';
import type { ClaimsParamList } from './contract';
import { claimsScreens } from './navigation/claimsScreens';
import { eobScreens } from './navigation/eobScreens';
import { reimbursementScreens } from './navigation/reimbursementScreens';
import { submissionScreens } from './navigation/submissionScreens';
import { supplementalScreens } from './navigation/supplementalScreens';

// The stack starts at its first screen, the landing.
const screens = {
  ...claimsScreens,
  ...eobScreens,
  ...submissionScreens,
  ...supplementalScreens,
  ...reimbursementScreens,
};

export const ClaimsNavigator = createFeatureStack<ClaimsContextValue, Pick<ClaimsParamList, keyof typeof screens>>(
  useClaimsContextOnly,
  screens,
);
