/*
 * Builds the renewals navigator with its single landing screen. The title is a function of the
 * context, so it follows the content in use.
 */
import { createFeatureStack } from '@core/navigation';

import { type RenewalsParamList, Screen } from './contract';
import { type RenewalsContextValue, useRenewalsContextOnly } from './RenewalsContext';
import { RenewalsLanding } from './screens/RenewalsLanding/RenewalsLanding';

export const RenewalsNavigator = createFeatureStack<RenewalsContextValue, RenewalsParamList>(useRenewalsContextOnly, {
  [Screen.RENEWALS_LANDING]: { getComponent: () => RenewalsLanding, title: ({ content }) => content.header },
});
