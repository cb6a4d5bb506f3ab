import type { Provider, ProviderAddress } from '../services/types';
import { isIndividual, isProcedureProvider } from './providerKinds';

/** Where to show a provider. Someone who was found for a procedure is shown where they perform it. */
export function getDisplayAddress(
  provider: Pick<
    Provider,
    'address' | 'affiliationList' | 'categoryCode' | 'costInfo' | 'eycAffliation' | 'eycCostInfo'
  >,
): ProviderAddress {
  const { address, affiliationList, eycAffliation, eycCostInfo } = provider;
  if (!isIndividual(provider)) return address;
  if (eycCostInfo) return eycAffliation?.affiliationList?.[0]?.address ?? address;
  return (isProcedureProvider(provider) && affiliationList?.[0]?.address) || address;
}
