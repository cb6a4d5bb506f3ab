/*
 * Supplies the choices for the finder's filters: trait codes, provider types, specialties and
 * nearby affiliations. Most lists come straight from the fixed tables and depend on the call for
 * their language alone. Affiliations are instead searched for in the member's own directory,
 * around a point taken from the request.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type { AffiliationFiltersResponse, SpecialtyFiltersResponse } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { directoryFor } from './directory/directory';
import { milesBetween } from './directory/geo';
import { categories, kinds } from './directory/kinds';
import { allTypes, categoryName } from './filters';
import { isHmo, medicalGroupOf } from './plans';
import { place, pointOf, text } from './request';
import { type Trait, traitOptions } from './traits';

const { ProviderTypeCode } = ProviderFinder;

/**
 * In miles, as measured by milesBetween.
 */
const AFFILIATIONS_WITHIN = 30;

/**
 * Takes the trait once, when the operations table is built, and returns a handler that picks the
 * language for each call.
 */
const codesOf =
  (trait: Trait) =>
  ({ say }: Call) => ({ codeTypeList: traitOptions(trait, say) });

/** The member's own group comes first. */
function affiliations(call: Call): AffiliationFiltersResponse {
  const { location, searchCriteria } = call.parse(
    z.looseObject({ location: place.nullish(), searchCriteria: z.looseObject({ affiliationOption: text }).nullish() }),
  );
  const from = pointOf(call, location ?? {});
  // Without an option in the request, medical groups are listed.
  const wanted = searchCriteria?.affiliationOption ?? ProviderTypeCode.MEDICAL_GROUP;
  const own = medicalGroupOf(call)?.id;
  const found = [...directoryFor(call.account).values()].flatMap(
    ({ id, kind, name, offices: [{ latitude, longitude }] }) => {
      // An empty array makes flatMap leave the entry out. Providers without coordinates go this
      // way, since no distance can be measured for them.
      if (kinds[kind].type !== wanted || latitude === undefined || longitude === undefined) return [];
      const distance = milesBetween(from, { latitude, longitude });
      // The real distance decides who is in, so the member's own group is also left out beyond 30
      // miles. The -1 then sorts it ahead of a group at distance 0; it serves the sort alone and
      // is not sent.
      return distance <= AFFILIATIONS_WITHIN ? { distance: id === own ? -1 : distance, id, name } : [];
    },
  );
  return {
    providerList: found
      .sort((a, b) => a.distance - b.distance)
      .map(({ id, name }) => ({
        extendedProviderInfo: { isEligibleForHealthSystem: isHmo(call.account) },
        providerIdentifier: id,
        providerName: name,
      })),
  };
}

/**
 * Gathers the taxonomy codes of the kinds under each category. A category without kinds still
 * appears, with an empty list.
 */
const specialties = ({ say }: Call): SpecialtyFiltersResponse => ({
  specialtyCategoryList: Object.keys(categories).map((code) => ({
    ...categoryName(code, say),
    taxonomyCodeList: Object.values(kinds).flatMap(({ category, taxonomy }) => (category === code ? taxonomy : [])),
  })),
});

export const codeListOperations = {
  GET_CARE_ADA_ACCESSIBILITY_CODES: codesOf('accessibility'),
  GET_CARE_FILTERS_AFFILIATIONS: affiliations,
  GET_CARE_FILTERS_AREAS_OF_EXPERTISE: codesOf('areasOfExpertise'),
  GET_CARE_FILTERS_ETHNICITIES: codesOf('ethnicities'),
  GET_CARE_FILTERS_LANGUAGES: codesOf('languages'),
  GET_CARE_FILTERS_OFFICE_SERVICES: codesOf('officeServices'),
  GET_CARE_FILTERS_PATIENT_PREFERENCES: codesOf('patientPreferences'),
  GET_CARE_FILTERS_PROVIDER_TYPES: ({ say }: Call) => ({ codeTypeList: allTypes(say) }),
  GET_CARE_FILTERS_SPECIALTIES: specialties,
};
