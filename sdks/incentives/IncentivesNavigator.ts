/*
 * Sets up the incentives stack with a landing route and a full-screen route. Landing shows the
 * plan selection when a multi-contract feature is enabled and otherwise the full-screen view
 * directly.
 */
import { createFeatureStack } from '@core/navigation';

import { type IncentivesParamList, Screen } from './contract';
import { type IncentivesContextValue, useIncentivesContextOnly } from './IncentivesContext';
import { IncentivesPlanSelection } from './screens/IncentivesPlanSelection/IncentivesPlanSelection';
import { FullScreenIncentives } from './screens/IncentivesScreen/FullScreenIncentives';
import { areaOf, AREAS } from './utils/areas';

/**
 * One enabled area is enough, whichever area the route's path points to.
 */
const isMultiContract = ({ features }: IncentivesContextValue) =>
  features.anyEnabled(Object.values(AREAS).map((area) => area.multiContract));

export const IncentivesNavigator = createFeatureStack<IncentivesContextValue, IncentivesParamList>(
  useIncentivesContextOnly,
  {
    [Screen.LANDING]: {
      getComponent: (context) => (isMultiContract(context) ? IncentivesPlanSelection : FullScreenIncentives),
      // Must use the same test as `getComponent`, so that only the plan selection gets a header.
      options: (context) => ({ headerShown: isMultiContract(context) }),
      title: ({ content }, { params }) => content.planSelection.header[areaOf(params?.path)],
    },
    [Screen.INCENTIVES]: { getComponent: () => FullScreenIncentives, header: 'none' },
  },
);
