import { ProviderFinder } from '@core/models';

import type { Provider } from '../services/types';

const { ProviderTypeCode } = ProviderFinder;

/** What kind of details a provider has. */
export enum ProviderDetailsType {
  DOCTOR = 'DOCTOR',
  FACILITY = 'FACILITY',
  PHARMACY = 'PHARMACY',
  VIRTUAL = 'VIRTUAL',
}

export function getProviderDetailsType({
  typeCodes,
  virtualProvider,
}: Pick<Provider, 'typeCodes' | 'virtualProvider'>): ProviderDetailsType {
  if (virtualProvider) return ProviderDetailsType.VIRTUAL;
  if (typeCodes?.includes(ProviderTypeCode.DOCTOR_PROFESSIONAL)) return ProviderDetailsType.DOCTOR;
  return typeCodes?.includes(ProviderTypeCode.PHARMACY) ? ProviderDetailsType.PHARMACY : ProviderDetailsType.FACILITY;
}
