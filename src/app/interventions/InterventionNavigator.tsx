import { createFeatureStack } from '@core/navigation';
import { CommonContext } from '@core/sdk';

import { type HostStackContext, useHostStackContext } from '../navigation/useHostStackContext';
import { useAppCommonContext } from '../state';
import { InterventionLanding } from './InterventionLanding/InterventionLanding';
import { type InterventionParamList, Screen } from './interventionNavConfig';

const Stack = createFeatureStack<HostStackContext, InterventionParamList>(useHostStackContext, {
  [Screen.INTERVENTION_LANDING]: {
    about: ['interventionId'],
    getComponent: () => InterventionLanding,
    header: 'none',
    options: () => ({ statusBarStyle: 'dark' }),
  },
});

export function InterventionNavigator() {
  return (
    <CommonContext source="tavrin" value={useAppCommonContext()}>
      <Stack />
    </CommonContext>
  );
}
