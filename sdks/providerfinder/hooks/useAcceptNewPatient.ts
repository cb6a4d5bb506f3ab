/*
 * Gives a provider one of three answers: true, false, or undefined for unknown. The hook loads the
 * member context and binds it with the finder's state, so the answer is undefined until that
 * context is there.
 */
import { useApi } from '@core/hooks';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { FinderMemberContext, Provider } from '../services/types';
import { getSelectedPlan, type ProviderFinderState } from '../state';

const ACCEPTING = ['1937', '1938', '1939', '1943'];

/** Tells whether a provider takes new patients, where that is known: only some plans' directories are reliable. */
export function takesNewPatients(
  { acceptsNewPatients }: Pick<Provider, 'acceptsNewPatients'>,
  state: ProviderFinderState,
  memberContext?: FinderMemberContext,
): boolean | undefined {
  const contractUid = getSelectedPlan(state)?.contractUid;
  const contract = memberContext?.contractList?.find((one) => one.contractUid === contractUid);
  // Both the contract's flag and a code are needed before the list counts. With them '1938' gives
  // true and '1940' gives false, while a missing code gives undefined, which callers must not read
  // as a refusal.
  return contract?.hasANPEligibleSourceSystem && acceptsNewPatients?.code
    ? ACCEPTING.includes(acceptsNewPatients.code)
    : undefined;
}

export function useAcceptNewPatient() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const { data } = useApi(providerFinderService.getMemberContext, []);
  return (provider: Pick<Provider, 'acceptsNewPatients'>) => takesNewPatients(provider, state, data);
}
