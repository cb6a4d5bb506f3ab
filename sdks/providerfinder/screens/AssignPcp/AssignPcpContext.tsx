/*
 * Shares the state of a change of primary doctor between the steps of the flow. The provider
 * component combines the choices made so far with the member's doctor details and the contracts
 * derived from them. Steps read all of it through `useAssignPcpContext` and write their choice
 * back with `update`, which gives every reader the new value.
 */
import { createContext, type ReactNode, useMemo, useState } from 'react';

import { useRequiredContext } from '@core/hooks';
import { useWithNavigation } from '@core/navigation';

import { usePrimaryCarePhysician } from '../../hooks/usePrimaryCarePhysician';
import type { AssignPcpParamList, PcpIdEntry } from '../../navigation/routes';
import type {
  PcpContract,
  PcpMember,
  PrimaryCarePhysicianDetails,
  Provider,
  ProviderPcpInfo,
} from '../../services/types';
import type { PcpChangeReason } from '../../services/wire';
import { getActiveContractDetails, getFutureContractDetails } from '../../utils/pcpRules';

/**
 * Each field is optional because the steps fill them one at a time, and some may be known before
 * the flow starts.
 */
interface AssignPcpChoices {
  selectedMember?: PcpMember;
  selectedPcpId?: PcpIdEntry;
  selectedPlan?: PcpContract;
  selectedReason?: PcpChangeReason;
}

interface AssignPcpContextValue extends AssignPcpChoices {
  activeContract?: PcpContract;
  futureContract?: PcpContract;
  memberPcpDetails: PrimaryCarePhysicianDetails;
  provider: Provider;
  providerPcpInfoList: ProviderPcpInfo[];
  /** A choice given as `undefined` is taken back. */
  update: (choices: AssignPcpChoices) => void;
}

const AssignPcpContext = createContext<AssignPcpContextValue | undefined>(undefined);

interface AssignPcpProviderProps {
  children: ReactNode;
  initialChoices: AssignPcpChoices;
  provider: Provider;
}

/** Holds what the steps of a change of doctor have gathered. */
export function AssignPcpProvider({ children, initialChoices, provider }: AssignPcpProviderProps) {
  const { memberPcpDetails, providerPcpInfoList } = usePrimaryCarePhysician({ provider });
  // The initial choices count on the first render only; later changes to that prop do not reach
  // the state.
  const [choices, setChoices] = useState(initialChoices);
  // Memoised so that readers of the context are not rendered again merely because the parent was.
  // The contracts are derived from `memberPcpDetails` and need no entry of their own among the
  // dependencies.
  const value = useMemo(
    () => ({
      ...choices,
      activeContract: getActiveContractDetails(memberPcpDetails),
      futureContract: getFutureContractDetails(memberPcpDetails),
      memberPcpDetails,
      provider,
      providerPcpInfoList,
      // Merges into the latest state, so two updates in a row both count. With a plan and a reason
      // chosen, `{ selectedReason: undefined }` clears the reason and keeps the plan, while a key
      // that is left out changes nothing.
      update: (more: AssignPcpChoices) => setChoices((former) => ({ ...former, ...more })),
    }),
    [choices, memberPcpDetails, provider, providerPcpInfoList],
  );
  return <AssignPcpContext value={value}>{children}</AssignPcpContext>;
}

export function useAssignPcpContext() {
  const context = useRequiredContext(AssignPcpContext, 'A step needs the AssignPcpProvider');
  const { navigation } = useWithNavigation<AssignPcpContextValue, AssignPcpParamList>(context);
  return {
    ...context,
    /** The flow leaves out the steps that have nothing to choose. */
    hasPreviousStep: navigation.getState().index > 0,
    navigation,
  };
}
