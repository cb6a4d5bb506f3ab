import { createFeatureStack } from '@core/navigation';

import { type ProfileParamList, Screen } from './contract';
import { type ProfileContextValue, useProfileContextOnly } from './ProfileContext';
import { ProfileLanding } from './screens/ProfileLanding/ProfileLanding';

export const ProfileNavigator = createFeatureStack<ProfileContextValue, ProfileParamList>(useProfileContextOnly, {
  [Screen.LANDING]: {
    getComponent: () => ProfileLanding,
    header: 'landing',
    title: ({ content }) => content.landing.title,
  },
});
