/*
 * Defines what the comparison shows: an ordered list of rows, each with a title, a view type and a
 * function that reduces one provider to the data of its cell. The functions close over the
 * content, features and state of the context, and are called later, once per provider, by
 * useCompareProviders. They return an empty object where nothing is known, which lets that hook
 * leave out a row that is empty on both sides.
 */
import { titleCaseFormat } from '@core/format';
import { ProviderFinder } from '@core/models';
import { isDefined } from '@core/utils';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderRequests } from '../../hooks/useProviderRequests';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { getMemberCost, getProviderBill } from '../../utils/providerCosts';
import { isIndividual } from '../../utils/providerKinds';
import { getAgePreferenceContent } from './agePreference';
import { type CompareField, type RowData, ViewType } from './compareRow';

const { AcceptMedicaidType, ProviderAcceditationStatus } = ProviderFinder;

enum OfficeFeatureCodes {
  /** Training in cultural competence. */
  CCT = 'CCT',
}

/**
 * An empty string is treated like undefined, so texts, when set here, holds one non-empty entry.
 */
const text = (value: string | undefined): RowData => (value ? { texts: [value] } : {});
/**
 * Entries with an empty name are dropped. An empty array still gives an empty list rather than no
 * list, so whoever reads the cell has to check its length.
 */
const list = (entries: { name: string }[] | undefined): RowData =>
  entries ? { list: entries.map(({ name }) => name).filter(Boolean) } : {};

/** The rows of the comparison, each with the data of one provider's cell. */
export function useCompareProviderFields(): CompareField[] {
  const { content, features, state } = useProviderFinderContext('compareProviders');
  const { getAffiliationsRequest, getPlansRequest } = useProviderRequests();
  const { compareProviders, officeVisitCostResponse } = state;
  // Both features must be on; either one alone leaves the provider's own ratings in place.
  const hasVendorRatings =
    features.isEnabled(ProviderFinderFeatures.MLV_TESHAL_PRODUCT) &&
    features.isEnabled(ProviderFinderFeatures.FC_ZELIS_REVIEW);
  /** Only the record from the search holds its costs. */
  const getPicked = ({ id }: ProviderDetails) => compareProviders.find((picked) => picked.id === id);

  // The provider passed in comes from the comparison's own fetch, so it is swapped for the picked
  // record with the same id. If none matches, its own fields are used.
  const getMemberCostEstimate = (provider: ProviderDetails) =>
    text(getMemberCost(getPicked(provider) ?? provider, officeVisitCostResponse));

  const getProviderBillEstimate = (provider: ProviderDetails) =>
    text(getProviderBill(getPicked(provider) ?? provider, officeVisitCostResponse));

  function getLocations({ address }: ProviderDetails): RowData {
    const { city, state: stateCode, streetAddress1, streetAddress2, zipCode } = address;
    // The comma appears only between two known parts: with the state code IL and no city the
    // region is "IL". With neither it is an empty string, which the filter below removes.
    const region = [city && titleCaseFormat(city), stateCode].filter(Boolean).join(', ');
    const texts = [streetAddress1, streetAddress2, region, zipCode].filter(isDefined).filter(Boolean);
    return texts.length > 0 ? { texts } : {};
  }

  function getTeleHealthInfoAvailability({ teleHealthProvider, telehealthServices }: ProviderDetails): RowData {
    if (!teleHealthProvider) return text(content.noVirtualOrTelehealth);
    // A provider marked for telehealth gets a general phrase when its services are missing or
    // empty, so this cell has content in every case.
    return telehealthServices?.length ? list(telehealthServices) : text(content.offersVirtualOrTelehealth);
  }

  function getCulturalCompetenceTraining({ address, culturalCompetencies }: ProviderDetails): RowData {
    // With this feature on, the list is the only source: an empty one leaves the cell empty and
    // does not fall back to the office's feature code.
    if (features.isEnabled(ProviderFinderFeatures.CULTURAL_COMPETENCE_LIST)) {
      return culturalCompetencies?.length ? list(culturalCompetencies) : {};
    }
    // The code matches in any case, so "cct" counts as well, and the entry's value is what is
    // shown.
    return text(
      address.officeFeatureCodes?.find(({ code }) => code.toUpperCase() === (OfficeFeatureCodes.CCT as string))?.value,
    );
  }

  const getAdaAccessibility = ({ address }: ProviderDetails) => list(address.adaAccessibilityCodes);

  // A rating object is returned even without reviews, so this row counts as filled for every
  // provider.
  function getRatingsReviews(provider: ProviderDetails): RowData {
    const first = provider.reviewRatings?.[0];
    const hasReviewKey = Boolean(first?.pdtStrKey) && isIndividual(provider);
    // For such an individual a blank rating with 0 reviews replaces the provider's own, and
    // reviewing is offered even without a pdtStrKey.
    const isRatedByVendor = hasVendorRatings && isIndividual(provider);
    // A rating with 0 reviews is kept if it has a key to review by; otherwise it is left out.
    const own = first?.totalReviews || hasReviewKey ? first : undefined;
    return {
      rating: {
        content: { addReview: content.addReview, ratingsText: content.ratingsCount },
        ratings: isRatedByVendor ? { name: '', starRating: '', totalReviews: 0 } : own,
        showReview: hasReviewKey || isRatedByVendor,
      },
    };
  }

  function getFamilyAccrediation({ accreditations }: ProviderDetails): RowData {
    // A missing status leaves the cell empty, whereas any status other than ACCREDITED reads as
    // not accredited.
    if (!accreditations?.status) return {};
    const isAccredited = accreditations.status === ProviderAcceditationStatus.ACCREDITED;
    return { texts: [isAccredited ? content.accredited : content.notAccredited, ...accreditations.body] };
  }

  function getNetworkType({ networkStatus }: ProviderDetails): RowData {
    const coverage = networkStatus?.coverages?.[0];
    const names = new Map([
      ['DENTAL', content.dentalNetwork],
      ['MEDICAL', content.medicalNetwork],
      ['VISION', content.visionNetwork],
    ]);
    // Only the first coverage counts. "dental" finds its label through the upper-case lookup, an
    // unlisted coverage is shown as received, and a missing one gives the text for not available,
    // so the row stays.
    return text(coverage ? (names.get(coverage.toUpperCase()) ?? coverage) : content.notAvailable);
  }

  const getInsurancePlans = (provider: ProviderDetails): RowData => ({
    plans: { content: content.view, request: getPlansRequest(provider) },
  });

  function getAcceptsMedicaid({ performance }: ProviderDetails): RowData {
    if (performance.acceptMedicaid === AcceptMedicaidType.MDCFLG) return text(content.yes);
    // Any flag besides these two, or none, leaves the cell empty.
    return text(performance.acceptMedicaid === AcceptMedicaidType.NMDCFLG ? content.acceptsMedicaidMsg : undefined);
  }

  // An individual without ages still gets the text for not available; other providers get an empty
  // cell.
  const getAgePreference = (provider: ProviderDetails) =>
    isIndividual(provider)
      ? text(getAgePreferenceContent(content, provider.agePreferenceLow, provider.agePreferenceHigh))
      : {};

  const { titles } = content;
  // The order of this array is the order of the rows, and viewType has to fit the field that
  // getData fills.
  return [
    { getData: getMemberCostEstimate, title: titles.memberCost, viewType: ViewType.Text },
    { getData: getProviderBillEstimate, title: titles.providerBill, viewType: ViewType.Text },
    { getData: getRatingsReviews, title: titles.ratings, viewType: ViewType.Rating },
    { getData: getNetworkType, title: titles.network, viewType: ViewType.Text },
    { getData: getLocations, title: titles.location, viewType: ViewType.Text },
    { getData: ({ officeHours }) => ({ list: officeHours }), title: titles.hours, viewType: ViewType.OfficeHours },
    {
      getData: ({ address }) => text(address.afterHoursPhone),
      title: titles.afterHours,
      viewType: ViewType.AfterHoursPhone,
    },
    { getData: ({ email }) => text(email), title: titles.email, viewType: ViewType.Email },
    { getData: ({ onlineUrl }) => text(onlineUrl), title: titles.website, viewType: ViewType.Link },
    { getData: getTeleHealthInfoAvailability, title: titles.telehealth, viewType: ViewType.TeleHealth },
    { getData: getInsurancePlans, title: titles.plans, viewType: ViewType.InsurancePlan },
    {
      // The cell receives a request instead of names, so the row can be kept before any
      // affiliation has loaded.
      getData: (provider) => ({ affiliationsRequest: getAffiliationsRequest(provider) }),
      title: titles.affiliations,
      viewType: ViewType.Affiliations,
    },
    {
      getData: ({ recognitions }) => list(recognitions),
      title: titles.recognitions,
      viewType: ViewType.RecognitionAwards,
    },
    { getData: getAgePreference, title: titles.patientAges, viewType: ViewType.Text },
    { getData: getAdaAccessibility, title: titles.accessibility, viewType: ViewType.List },
    { getData: getCulturalCompetenceTraining, title: titles.culturalCompetence, viewType: ViewType.List },
    { getData: getFamilyAccrediation, title: titles.accreditation, viewType: ViewType.Text },
    { getData: getAcceptsMedicaid, title: titles.medicaid, viewType: ViewType.Text },
  ];
}
