/*
 * Answers questions about providers already found: their details, a comparison, their offices,
 * affiliates and plans, and the display rules. Handlers look the provider up by id and, where
 * distance matters, measure from a point that pointOf derives from the request. Nothing is stored
 * here; replies are put together from the directory, the kinds table and the traits.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type {
  ProviderAffiliationsResponse,
  ProviderComparisonResponse,
  ProviderDetailsResponse,
  ProviderLocationsResponse,
  ProviderPlansResponse,
  ProviderRulesResponse,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { directoryFor } from './directory/directory';
import { milesBetween, type Point } from './directory/geo';
import { kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { typeName } from './filters';
import { addressOf, tierOf, toWireDetail } from './records';
import { place, pointOf, providerOf, text, texts } from './request';
import { traitsOf } from './traits';

const { AffiliationsSort, notEligibleSpecialtyCode, RuleCode, RuleFieldName } = ProviderFinder;

/**
 * The id sits beside the place fields in one body, so the whole body can be handed to pointOf as
 * the location.
 */
function details(call: Call): ProviderDetailsResponse {
  const body = call.parse(place.extend({ id: z.string() }));
  return {
    providerDetail: toWireDetail(call, providerOf(call, body.id), pointOf(call, body)),
    ruleList: [{ code: RuleCode.SHOW, fieldList: [{ name: RuleFieldName.DISCLAIMER }] }],
  };
}

const comparisonBody = z.looseObject({
  providerDetail: z.array(
    z.looseObject({ city: text, location: place.nullish(), providerIdentifier: z.string(), zipCode: text }),
  ),
});

/**
 * Produces the same detail as details does, one per requested provider and in the order asked,
 * each measured from the place given with that provider.
 */
function comparison(call: Call): ProviderComparisonResponse {
  return {
    providerDetail: call
      .parse(comparisonBody)
      .providerDetail.map(({ city, location, providerIdentifier, zipCode }) =>
        toWireDetail(
          call,
          providerOf(call, providerIdentifier),
          pointOf(call, { city, postalCode: zipCode, ...location }),
        ),
      ),
  };
}

/**
 * Lists all offices, the first included. Traits belong to the provider and not to an office, so
 * they are worked out once and repeated; the address and its distance are what differ.
 */
function locations(call: Call): ProviderLocationsResponse {
  const body = call.parse(place.extend({ id: z.string() }));
  const { say } = call;
  const provider = providerOf(call, body.id);
  const traits = traitsOf(provider, say);
  return {
    locations: provider.offices.map((office) => ({
      ...addressOf(provider, office, say, pointOf(call, body)),
      adaAccessibilityList: traits.accessibility,
      officeFeature: traits.officeFeatures.map(({ code, value }) => ({ code, name: value })),
      officeService: traits.officeServices,
      physicalDisabilityInd: traits.accessibility.length > 0,
      visionService: traits.visionServices,
    })),
  };
}

/** Who belongs together: a practice and its staff, a hospital and those who also work there. */
function affiliatesOf(call: Call, { hospitalId, id, practiceId }: DirectoryProvider): DirectoryProvider[] {
  // Links are stored on the clinician's side, so both directions are checked. A doctor finds the
  // practice and the hospital through the first two tests, and those find the doctor through the
  // last two. Colleagues are not linked to each other, and a missing practiceId or hospitalId
  // matches nobody.
  return [...directoryFor(call.account).values()].filter(
    (other) => other.id === practiceId || other.id === hospitalId || other.practiceId === id || other.hospitalId === id,
  );
}

const affiliationsBody = place.extend({ providerIdentifier: z.string(), sortBy: text });

function affiliations(call: Call): ProviderAffiliationsResponse {
  const body = call.parse(affiliationsBody);
  const { say } = call;
  const from = pointOf(call, body);
  // A provider without coordinates counts as distance 0 and so sorts among the nearest.
  const distance = ({ offices: [{ latitude, longitude }] }: DirectoryProvider) =>
    latitude === undefined || longitude === undefined ? 0 : milesBetween(from, { latitude, longitude } satisfies Point);
  const byName = (a: DirectoryProvider, b: DirectoryProvider) => a.name.localeCompare(b.name);
  // Partial, because sortBy is free text: a missing or unknown value finds no entry here, and the
  // sort falls back to nearest first.
  const orders: Partial<Record<string, typeof byName>> = {
    [AffiliationsSort.AtoZ]: byName,
    // Swapping the arguments reverses the order without a second comparison.
    [AffiliationsSort.ZtoA]: (a, b) => byName(b, a),
  };
  const found = affiliatesOf(call, providerOf(call, body.providerIdentifier));
  // Sorts in place, which is harmless because affiliatesOf filtered into a new array; the
  // directory keeps its own order.
  found.sort(orders[body.sortBy ?? ''] ?? ((a, b) => distance(a) - distance(b)));

  return {
    providerList: found.map((provider) => {
      // Whether a kind has a title decides between a person and a facility: without one the
      // category is 'FACILITY' and there is no title list.
      const { names, taxonomy, title, type } = kinds[provider.kind];
      // The summary shows the first office alone. Missing coordinates go out as the text '-1'.
      const [{ id, latitude, longitude, street, town }] = provider.offices;
      return {
        addressSummary: {
          addressIdentifier: id,
          addressLine1Text: street,
          cityName: town?.city,
          latitude: String(latitude ?? -1),
          longitude: String(longitude ?? -1),
          postalCode: town?.zipCode,
          stateCode: town?.state,
        },
        performance: { tier: tierOf(provider, say) },
        provCategoryCode: title ? ProviderFinder.ProviderCategoryCode.INDIVIDUAL_PROVIDER : 'FACILITY',
        provTypeCodeList: [typeName(type, say)],
        providerIdentifier: provider.id,
        providerName: provider.name,
        specialtyList: [{ code: taxonomy, name: say(...names), typeCodes: [type] }],
        titleList: title ? [title] : undefined,
      };
    }),
  };
}

/**
 * Replies with a single group of plans, the one that fits the provider's type of care. The
 * careType values must therefore match the keys of the table below.
 */
function plans(call: Call): ProviderPlansResponse {
  const { id } = call.parse(z.looseObject({ id: z.string() }));
  const { careType } = kinds[providerOf(call, id).kind];
  const { planName } = call.account;
  const medical = {
    code: 'MEDICAL',
    name: call.say('Medical', 'Médico'),
    plans: [planName, 'Gold PPO 750', 'National PPO 3000'],
  };
  // The Set drops the member's plan from its second place when it is also a named one: with 'Gold
  // PPO 750' the list has two plans instead of three. The member's own plan stays first.
  const others = {
    DENTAL: { code: 'DENTAL', name: call.say('Dental', 'Dental'), plans: ['Dental Complete', 'Essential Dental'] },
    MEDICAL: { ...medical, plans: [...new Set(medical.plans)] },
    PHARMACY: { code: 'PHARMACY', name: call.say('Pharmacy', 'Farmacia'), plans: [planName] },
    VISION: { code: 'VISION', name: call.say('Vision', 'Vista'), plans: ['ClearView Vision'] },
  };
  return { insurancePlans: [others[careType]] };
}

function rules(call: Call): ProviderRulesResponse {
  const { speciality, state } = call.parse(z.looseObject({ speciality: texts, state: text }));
  // One matching code among those sent is enough. Without any codes this is false, and the
  // transportation option stays hidden.
  const isElsewhere = speciality?.some((code) => Object.values(notEligibleSpecialtyCode).includes(code)) ?? false;
  return {
    isMyKorrin: false,
    pillFilter: { groupaffiliation: true },
    showAcceptMedicaid: true,
    showAcceptNewPatient: true,
    showAffialition: true,
    // New York's plans let members look up rides in the finder.
    showTransportation: isElsewhere && state !== 'NY',
  };
}

/**
 * Several versions of an operation share one handler, so a change to details or locations reaches
 * them all.
 */
export const detailOperations = {
  GET_CARE_PHARMACY_PROVIDER_DETAILS_V1: details,
  GET_CARE_PROVIDER_AFFILIATIONS: affiliations,
  GET_CARE_PROVIDER_COMPARISON: comparison,
  GET_CARE_PROVIDER_COMPARISON_V1: comparison,
  GET_CARE_PROVIDER_DETAILS: details,
  GET_CARE_PROVIDER_DETAILS_V2: details,
  GET_CARE_PROVIDER_OTHER_LOCATIONS: locations,
  GET_CARE_PROVIDER_OTHER_LOCATIONS_V2: locations,
  GET_CARE_PROVIDER_PLANS: plans,
  GET_CARE_PROVIDER_RULES: rules,
};
