/*
 * Keeps a draft of the plan choice apart from the finder's state. Picking a radio changes the
 * draft, confirming writes it to the shared state, and each way out clears it and dismisses the
 * drawer.
 */
import { useState } from 'react';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getSelectedPlan } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { ACTIONS } = PROVIDER_FINDER_TAGS;

export enum DrawerActionType {
  CANCEL = 'CANCEL',
  CLOSE = 'CLOSE',
}

/**
 * Typed as a full Record, so a new action doesn't compile without a tag.
 */
const tags: Record<DrawerActionType, string> = {
  [DrawerActionType.CANCEL]: ACTIONS.CHANGE_PLAN_MODAL_CANCEL,
  [DrawerActionType.CLOSE]: ACTIONS.CHANGE_PLAN_MODAL_CLOSE_ICON,
};

/** The plan drawer's choice, which counts once it is confirmed. */
export function usePlanSelection({ onDismiss }: { onDismiss: () => void }) {
  const { content, metrics, setState, state, styles, testId } = useProviderFinderContext('planSelection');
  const [selectedPlan, setSelectedPlan] = useState<string>();
  const contractKeys = Object.keys(state.contracts);

  function close() {
    // Without this the hook, which can outlive one opening of the drawer, would show an abandoned
    // choice next time.
    setSelectedPlan(undefined);
    onDismiss();
  }

  return {
    content,
    contractKeys,
    defaultPlanName: getSelectedPlan(state)?.coverages[0]?.planName ?? '',
    hasPlansToSelect: contractKeys.length > 1,
    onRequestClose(action: DrawerActionType) {
      metrics.trackAction(tags[action]);
      close();
    },
    onSelectedPlanChange: setSelectedPlan,
    onSelectPlanPress() {
      const covered = state.contracts[selectedPlan ?? '']?.members.map(({ mbrUid }) => mbrUid);
      // Whoever is searched for is on the plan that is searched in.
      if (covered) {
        // The member stays if the new plan covers them, else its first member takes over. With B
        // selected, a plan for A and B keeps B, while one for A and C moves to A.
        const isCovered = covered.some((mbrUid) => mbrUid === state.selectedMemberUid);
        setState({ selectedMemberUid: isCovered ? state.selectedMemberUid : covered[0], selectedPlan });
      }
      close();
    },
    selectedPlan,
    state,
    styles,
    testId,
  };
}
