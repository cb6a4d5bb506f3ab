/*
 * Gives components a function that pushes the information page for one type, with the data which
 * that page needs. The data is gathered from the provider in ProviderDetailsContext, so the hook
 * works only below its provider.
 */
import { ProviderInformationType as Type } from '../../constants';
import { useProviderRequests } from '../../hooks/useProviderRequests';
import { type ProviderInformationParams, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useProviderDetailsContext } from './ProviderDetailsContext';
import { usePharmacyFeatures } from './usePharmacyFeatures';

/** Opens one kind of information about the provider, with all that its page reads. */
export function useInformationLinks() {
  const { navigation } = useProviderFinderContext();
  const { providerDetails: provider } = useProviderDetailsContext();
  const { getAffiliationsRequest, getPlansRequest } = useProviderRequests();
  const pharmacyFeatures = usePharmacyFeatures(provider);

  // Partial, since a type may be absent: spreading its undefined entry adds nothing, and the
  // caller passes the data as the second argument. For SPECIALTY only the first taxonomy's code is
  // sent, or an empty list if there is none.
  const known: Partial<Record<Type, Omit<ProviderInformationParams, 'informationType'>>> = {
    [Type.AFFILIATIONS]: { affiliationsRequest: getAffiliationsRequest(provider) },
    [Type.COUNTIES_SERVICED]: { countiesServiced: provider.countiesList },
    [Type.INSURANCE_PLANS]: { providerPlansRequest: getPlansRequest(provider) },
    [Type.LICENSE_NUMBERS]: { licenseNumbers: provider.licenses },
    [Type.PHARMACY_FEATURES]: { pharmacyFeatures },
    [Type.RECOGNITIONS]: {
      affiliationsRequest: getAffiliationsRequest(provider),
      recognitions: provider.recognitions ?? [],
    },
    [Type.SPECIALTY]: {
      healthWiseRequest: {
        providerTypeCodes: provider.typeCodes,
        specialtyCategoryCodes: provider.specialty?.specialtyCategories,
        taxonomyCodes: provider.specialty?.taxonomies?.slice(0, 1).map(({ code }) => code) ?? [],
      },
    },
    [Type.STATES_SERVICED]: { statesServiced: provider.stateBasedServiceAreas },
  };

  // Later spreads win: what the caller passes replaces known values of the same name, and
  // informationType comes last so that nothing can override it.
  return (informationType: Type, more?: Omit<ProviderInformationParams, 'informationType'>) =>
    navigation.push(Screen.PROVIDER_INFORMATION, { ...known[informationType], ...more, informationType });
}
