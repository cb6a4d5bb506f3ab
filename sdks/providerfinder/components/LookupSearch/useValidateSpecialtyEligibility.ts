/*
 * Decides whether a specialty picked in the lookup may be searched for, and brings up the
 * information drawer when it may not. The specialty is first reduced to one judged code, and a
 * code other than the two special ones passes without a request. For those two the provider rules
 * are fetched, and either flag among them refuses the specialty and hands the judged code to the
 * drawer.
 */
import { ProviderFinder } from '@core/models';

import { useGetProviderRules } from '../../hooks/useGetProviderRules';
import type { LookupSpecialty } from '../../services/wire';
import { useInformationDrawer } from '../InformationDrawer/InformationDrawerContext';

const { NotEligibleSpecialty, notEligibleSpecialtyCode } = ProviderFinder;

const TRANSPORTATION = notEligibleSpecialtyCode[NotEligibleSpecialty.TRANSPORTATION_SPECIALTY];
const HEALTH_CARE = notEligibleSpecialtyCode[NotEligibleSpecialty.HEALTH_CARE];

/**
 * Transportation is tested first but counts only when a location list was passed, and an empty
 * list is enough for that. A specialty in both categories is thus judged as transportation with a
 * list and as health care without one.
 */
function getJudgedCode({ categories, code }: LookupSpecialty, transportationLocation: readonly string[] | undefined) {
  if (transportationLocation && categories?.includes(TRANSPORTATION)) return TRANSPORTATION;
  return categories?.includes(HEALTH_CARE) ? HEALTH_CARE : code;
}

/** Some plans arrange rides and care programs elsewhere. The drawer then says where. */
export function useValidateSpecialtyEligibility() {
  const { getProviderRules } = useGetProviderRules();
  const { onToggleInformationDrawer, setDrawerCode } = useInformationDrawer();

  return {
    /** Whether the specialty can be searched for here. */
    async checkSpecialtyElibility(specialty: LookupSpecialty, transportationLocation?: readonly string[]) {
      const judged = getJudgedCode(specialty, transportationLocation);
      if (judged !== TRANSPORTATION && judged !== HEALTH_CARE) return true;

      const { categories, code, providerTypes } = specialty;
      // With categories, these go out as specialities and the code as the taxonomy. Without them
      // the code takes the specialities' place and taxonomies stays undefined.
      const { isMyKorrin, showTransportation } = await getProviderRules({
        providerTypeCodes: providerTypes,
        specialities: categories ?? [code],
        taxonomies: categories && [code],
      });
      if (!isMyKorrin && !showTransportation) return true;

      setDrawerCode(judged);
      onToggleInformationDrawer();
      return false;
    },
  };
}
