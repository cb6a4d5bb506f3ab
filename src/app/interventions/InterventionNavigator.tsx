import { createFeatureStack } from '@core/navigation';
import { CommonContext } from '@core/sdk';

import { useHostStackContext } from '../navigation/useHostStackContext';
import { useAppCommonContext } from '../state';
import { InterventionLanding } from './InterventionLanding/InterventionLanding';
import { Screen } from './interventionNavConfig';

const Stack = createFeatureStack(useHostStackContext, {
  [Screen.INTERVENTION_LANDING]: { getComponent: () => InterventionLanding, header: 'none' },
});

export function InterventionNavigator() {
  return (
    <CommonContext source="tavrin" value={useAppCommonContext()}>
      <Stack />
    </CommonContext>
  );
}
