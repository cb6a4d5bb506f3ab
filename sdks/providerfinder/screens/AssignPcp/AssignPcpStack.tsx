/*
 * Sets up the flow that makes a provider someone's primary doctor as a navigation stack of its
 * own. The route brings the provider and perhaps a member and plan already chosen, which become
 * the first choices in `AssignPcpProvider`. That provider wraps the whole stack, so the choices
 * outlast the single screens and the review step can read what the earlier ones gathered.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { createFeatureStack, type StackScreens } from '@core/navigation';

import { type AssignPcpParamList, type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { type ProviderFinderContextValue, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { AssignPcpProvider } from './AssignPcpContext';
import { PcpSelectChangeReason } from './PcpSelectChangeReason';
import { PcpSelectMember } from './PcpSelectMember';
import { PcpSelectPcpId } from './PcpSelectPcpId';
import { PcpSelectPlan } from './PcpSelectPlan';
import { ReviewPcpUpdate } from './ReviewPcpUpdate';

/**
 * Shared by the selection steps; the review step has a title of its own.
 */
const title = ({ content }: ProviderFinderContextValue) => content.assignPcpStack.title;

const steps: StackScreens<ProviderFinderContextValue, AssignPcpParamList> = {
  [Screen.PCP_SELECT_PLAN]: { getComponent: () => PcpSelectPlan, title },
  [Screen.PCP_SELECT_MEMBER]: { getComponent: () => PcpSelectMember, title },
  [Screen.PCP_SELECT_PCPID]: { getComponent: () => PcpSelectPcpId, title },
  [Screen.PCP_SELECT_CHANGE_REASON]: { getComponent: () => PcpSelectChangeReason, title },
  [Screen.REVIEW_PCP_UPDATE]: {
    getComponent: () => ReviewPcpUpdate,
    title: ({ content }) => content.reviewPcpUpdate.title,
  },
};

/**
 * Created once, outside the component. Made during a render, it would be a new component type each
 * time, and React would mount the stack afresh and lose the step reached.
 */
const Steps = createFeatureStack<ProviderFinderContextValue, AssignPcpParamList>(useProviderFinderContextOnly, steps);

/** Makes a provider someone's primary doctor, step by step. */
export function AssignPcpStack() {
  const { provider, selectedMember, selectedPlan } =
    useRoute<RouteProp<ProviderFinderParamList, Screen.ASSIGN_PCP>>().params;
  return (
    <View style={useProviderFinderContextOnly().styles.assignPcpStack.container}>
      <AssignPcpProvider initialChoices={{ selectedMember, selectedPlan }} provider={provider}>
        <Steps />
      </AssignPcpProvider>
    </View>
  );
}
