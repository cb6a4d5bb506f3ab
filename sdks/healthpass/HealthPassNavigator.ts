/*
 * Builds the stack of the two health pass screens, landing and editing. Titles and back buttons
 * are functions of the context value, so they take their texts and theme from the configured SDK
 * and are not fixed when the module loads.
 */
import { createFeatureStack, trackedBackButton } from '@core/navigation';

import { type HealthPassParamList, Screen } from './contract';
import { type HealthPassContextValue, useHealthPassContextOnly } from './HealthPassContext';
import { EditHealthPass } from './screens/EditHealthPass/EditHealthPass';
import { HealthPassLanding } from './screens/HealthPassLanding/HealthPassLanding';
import { HEALTH_PASS_TAGS } from './tags';

export const HealthPassNavigator = createFeatureStack<HealthPassContextValue, HealthPassParamList>(
  useHealthPassContextOnly,
  {
    [Screen.LANDING_SCREEN]: {
      getComponent: () => HealthPassLanding,
      // Each screen has its own tag, which keeps the two back arrows apart in analytics.
      options: ({ theme }) => trackedBackButton(theme, HEALTH_PASS_TAGS.ACTIONS.LANDING_BACK_ARROW),
      title: ({ content }) => content.healthPassLanding.healthPass,
    },
    [Screen.EDIT_HEALTH_PASS]: {
      getComponent: () => EditHealthPass,
      options: ({ theme }) => trackedBackButton(theme, HEALTH_PASS_TAGS.ACTIONS.EDIT_HEALTH_PASS_BACK_ARROW),
      title: ({ content }) => content.editHealthPass.editHealthPass,
    },
  },
);
