import { ProviderFinder, SourceSystem } from '@core/models';

import type { PcpContract, PrimaryCarePhysicianDetails } from '../services/types';
import { getActiveContractDetails, getFutureContractDetails } from './pcpRules';

const { ContractStatus, PCPIndicator, SourceSystemReasonCode } = ProviderFinder;

/** The back end has no other name for a plan and its successor together. */
export const getPlanId = ({ contractStatus, contractUid }: PcpContract) => `${contractUid} ${contractStatus}`;

const takesChange = ({ members = [], pcpEffectiveDatePastContractEndDate, pcpIndicator }: PcpContract) =>
  members.length > 0 && !pcpEffectiveDatePastContractEndDate && pcpIndicator !== PCPIndicator.PCP_NOT_REQUIRED;

/** What a change of doctor can be made for: each plan, and this one together with the next for those on both. */
export function getPlanOptions(details: PrimaryCarePhysicianDetails) {
  const { contracts = [] } = details;
  const active = getActiveContractDetails(details);
  const future = getFutureContractDetails(details);
  const selectable = contracts.filter(takesChange);
  if (active && future && takesChange(active) && takesChange(future)) {
    const members = active.members?.filter(({ mcid }) => future.members?.some((member) => member.mcid === mcid)) ?? [];
    if (members.length > 0) selectable.unshift({ ...active, contractStatus: ContractStatus.BOTH, members });
  }
  return { selectable, unselectable: contracts.filter((contract) => !takesChange(contract)) };
}

/** The contracts that a choice of plan stands for. */
export const getChangedContracts = (plan: PcpContract, active?: PcpContract, future?: PcpContract): PcpContract[] =>
  plan.contractStatus === ContractStatus.BOTH && active && future ? [active, future] : [plan];

const reasonCodes: Partial<Record<SourceSystem, ProviderFinder.SourceSystemReasonCode>> = {
  [SourceSystem.HARVEX]: SourceSystemReasonCode.MWHARVEX,
  [SourceSystem.ISG]: SourceSystemReasonCode.MGS,
  [SourceSystem.MGS]: SourceSystemReasonCode.MGS,
  [SourceSystem.MGS20]: SourceSystemReasonCode.MGS,
  [SourceSystem.MWHARVEX]: SourceSystemReasonCode.MWHARVEX,
  [SourceSystem.NASCO]: SourceSystemReasonCode.NASCO,
  [SourceSystem.STAR]: SourceSystemReasonCode.MGS,
};

/** The reason that is given where the member is not asked for one. */
export const getDefaultReasonCode = ({ sourceSystem }: PcpContract): string =>
  (sourceSystem && reasonCodes[sourceSystem]) ?? SourceSystemReasonCode.OTHER;
