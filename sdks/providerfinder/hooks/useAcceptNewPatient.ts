import { useApi } from '@core/hooks';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { Provider } from '../services/types';
import { getSelectedPlan } from '../state';

const ACCEPTING = ['1937', '1938', '1939', '1943'];

/** Tells whether a provider takes new patients, where that is known: only some plans' directories are reliable. */
export function useAcceptNewPatient() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const { data } = useApi(providerFinderService.getMemberContext, []);
  const contractUid = getSelectedPlan(state)?.contractUid;
  const contract = data?.contractList?.find((one) => one.contractUid === contractUid);
  return ({ acceptsNewPatients }: Pick<Provider, 'acceptsNewPatients'>): boolean | undefined =>
    contract?.hasANPEligibleSourceSystem && acceptsNewPatients?.code
      ? ACCEPTING.includes(acceptsNewPatients.code)
      : undefined;
}
