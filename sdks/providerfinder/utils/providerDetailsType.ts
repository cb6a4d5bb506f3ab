import { ProviderFinder } from '@core/models';

import type { Provider } from '../services/types';
import { isIndividual } from './providerKinds';

const { ProviderTypeCode } = ProviderFinder;

/** What kind of details a provider has. */
export enum ProviderDetailsType {
  DOCTOR = 'DOCTOR',
  FACILITY = 'FACILITY',
  PHARMACY = 'PHARMACY',
  VIRTUAL = 'VIRTUAL',
}

export function getProviderDetailsType({
  categoryCode,
  typeCodes,
  virtualProvider,
}: Pick<Provider, 'categoryCode' | 'typeCodes' | 'virtualProvider'>): ProviderDetailsType {
  if (virtualProvider) return ProviderDetailsType.VIRTUAL;
  if (typeCodes?.includes(ProviderTypeCode.DOCTOR_PROFESSIONAL)) return ProviderDetailsType.DOCTOR;
  if (typeCodes?.includes(ProviderTypeCode.PHARMACY)) return ProviderDetailsType.PHARMACY;
  // Dentists, therapists and optometrists have codes of their own, but are no places either.
  return isIndividual({ categoryCode }) ? ProviderDetailsType.DOCTOR : ProviderDetailsType.FACILITY;
}
