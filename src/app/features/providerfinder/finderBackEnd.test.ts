/*
 * Drives the commercial finder and care team services against a sandbox back end. The tests look
 * mostly at how calls fit together: one provider shown in several places, a booked time that
 * disappears, a care team read again after a change. signIn builds the services for a member,
 * firstDoctor finds a provider, and later requests reuse that provider's ids. Usernames, member
 * ids and codes must match the sandbox's records.
 */
import { DateTime } from 'luxon';

import { Features } from '@core/features';
import { Business, type Language, ProviderFinder } from '@core/models';
import { refreshOnChange } from '@core/sdk/resources';
import { CommercialCareTeamService } from '@sdks/careteam/services/CommercialCareTeamService';
import { ProviderFinderFeatures } from '@sdks/providerfinder/contract';
import { CommercialProviderFinderService } from '@sdks/providerfinder/services/CommercialProviderFinderService';
import { LookupSearchType, UserActionKey } from '@sdks/providerfinder/services/enums';
import type { ValidatePcpError } from '@sdks/providerfinder/services/errors';
import type { PcpChangeRequest, Provider, SearchRequest } from '@sdks/providerfinder/services/types';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const { ActionEventTaken, ActionEventType, CancellationReason, OfficeVisitCostProviderCategory, SearchSort } =
  ProviderFinder;

const sandbox = sandboxForTests();

/**
 * Builds both services over one provider and one state object, so that they act for the same
 * member.
 */
async function signIn(username: string, language: Language = 'EN') {
  const line = connect(sandbox.url, Business.COMMERCIAL);
  await line.signIn(username);
  const state = line.host.state.current;
  // Works on the state as it stands after the sign-in, and before the services receive it, so both
  // start with the language already set. 'ES' gives es-US, and the other languages give en-US.
  Object.assign(state, { appLanguage: language, appLocale: language === 'ES' ? 'es-US' : 'en-US' });
  const careTeam = new CommercialCareTeamService({ serviceProvider: line.provider, state });
  const finder = new CommercialProviderFinderService({
    content: undefined,
    defaultSearchDistance: 20,
    features: new Features(ProviderFinderFeatures, state.memberContext.featureFlags ?? []),
    language,
    logger: line.host.logger,
    reroRaroServiceBaseUrl: 'https://care.example/',
    serviceProvider: line.provider,
    // Drops what the finder would store, so the tests can look only at its answers.
    setState: () => undefined,
    state,
  });
  // The spy starts here, which leaves requests made during the sign-in out of its count. spyOn
  // still calls the real method, so requests go through as usual.
  return { careTeam, finder, requests: jest.spyOn(line.provider, 'callService') };
}

/**
 * Derived from signIn, so the helpers below follow whatever service it builds.
 */
type Finder = Awaited<ReturnType<typeof signIn>>['finder'];

const familyDoctors: SearchRequest = { searchCriteria: { taxonomyCodes: ['207Q00000X'] } };
/**
 * Goes with maria.alvarez. A member id outside the family is refused, so a test with another
 * sign-in needs an id of its own.
 */
const memberCriteria = { contractUid: 'contract-c1001', mbrUid: 'c1001' };

/**
 * skipped is an index into the providers found: 0 gives the first, 1 the second. Past the end
 * there is no element, and the throw stops the test here and not later on some field of undefined.
 */
async function firstDoctor(finder: Finder, skipped = 0): Promise<Provider> {
  const doctor = (await finder.searchSpecialtyV2(familyDoctors)).providers[skipped];
  if (!doctor) throw new Error('No doctor was found.');
  return doctor;
}

/** Every read of the service, each with a request that finds something. */
function readsOf(finder: Finder, doctor: Provider): Partial<Record<keyof Finder, () => Promise<unknown>>> {
  const { addressId } = doctor.address;
  const providerId = doctor.id;
  const key = {
    addressIdentifier: addressId,
    providerCategoryCode: 'INDIVIDUAL_PROVIDER',
    providerIdentifier: providerId,
  };
  const params = { memberCriteria, searchCriteria: {} };
  const procedure = { billingType: ProviderFinder.BillingType.TCC, code: 'mri' };
  const pcp = { defaultContractUid: memberCriteria.contractUid, mbrUid: memberCriteria.mbrUid };
  const contract = { contractUid: memberCriteria.contractUid };
  // Each entry is a function, so building the record sends nothing until a test calls a read.
  // Partial lets the methods that write stay out, such as createAppointment, while a key that is
  // no method of the finder is still a type error.
  return {
    checkSpecialty: () => finder.checkSpecialty(familyDoctors),
    getAdaAccessibilityCodes: () => finder.getAdaAccessibilityCodes(),
    getAlerts: () => finder.getAlerts({ memberCriteria, providerTypeCodes: ['D'], screen: 'results' }),
    getAppInitRules: () => finder.getAppInitRules({ state: 'CA' }),
    getAppointments: () => finder.getAppointments({ mbrUid: 'c1001' }),
    getAppointmentSummary: () => finder.getAppointmentSummary({ memberId: 'c1001' }),
    getAssistance: () => finder.getAssistance({ query: 'skin doctor' }),
    // Counted from the moment of the run, so the end of the period lies ahead whenever the test is
    // run.
    getAvailability: () => finder.getAvailability({ bookingId: providerId, endDate: DateTime.now().plus({ days: 8 }) }),
    getBenefitDetails: () => finder.getBenefitDetails({ ...contract, mbrUid: 'c1001' }),
    getBookingRequest: () => finder.getBookingRequest({ locations: [{ addressId, providerId }] }),
    getBootstrap: () => finder.getBootstrap({ criteria: { brandList: ['QOV'] } }),
    getCareFeatures: () => finder.getCareFeatures(),
    getCareMessages: () => finder.getCareMessages({}),
    getCoeServices: () => finder.getCoeServices(),
    getContractProcedures: () => finder.getContractProcedures(contract),
    getDataLastUpdatedDate: () => finder.getDataLastUpdatedDate(),
    getDisclaimers: () => finder.getDisclaimers({}),
    getDisclaimersLegacy: () => finder.getDisclaimersLegacy({}),
    getHealthwiseContent: () => finder.getHealthwiseContent({ procedureCodes: ['mri'] }),
    getHealthwiseDescription: () => finder.getHealthwiseDescription({ taxonomyCodes: ['207Q00000X'] }),
    getIncorrectProviderConfig: () => finder.getIncorrectProviderConfig({}),
    getMemberContext: () => finder.getMemberContext(),
    getMoreSearchOptions: () => finder.getMoreSearchOptions(contract),
    getPreconfiguredSearch: () => finder.getPreconfiguredSearch({}),
    getPrimaryCarePhysicianChangeReasons: () =>
      finder.getPrimaryCarePhysicianChangeReasons({ categoryCodes: [], networkTypeCodes: [] }),
    getPrimaryCarePhysicianDetails: () => finder.getPrimaryCarePhysicianDetails(pcp),
    getPrograms: () => finder.getPrograms({ memberCriteria, searchCriteria: {} }),
    getPromotedProcedures: () => finder.getPromotedProcedures({ memberCriteria }),
    getProviderAffiliations: () => finder.getProviderAffiliations({ memberCriteria, providerId }),
    // The same doctor fills both places, so one search is enough for a comparison of two.
    getProviderComparison: () => finder.getProviderComparison({ params, providers: [doctor, doctor] }),
    getProviderCostEstimation: () => {
      // NaN stands for a cost that is not given, which leaves 190 as the only amount in this
      // request.
      const none = Number.NaN;
      const providerCostInfo = {
        inpatientHighCost: none,
        inpatientLowCost: none,
        typicalAllowedCost: 190,
        typicalHighCost: none,
        typicalLowCost: none,
      };
      return finder.getProviderCostEstimation({ providerId, providerProcedureInfo: { providerCostInfo } });
    },
    getProviderDetails: () => finder.getProviderDetails({ params, provider: doctor }),
    getProviderLocations: () => finder.getProviderLocations({ address: doctor.address, memberCriteria, providerId }),
    getProviderMedicalProceduresInfo: () => finder.getProviderMedicalProceduresInfo({ providerId }),
    getProviderPlans: () => finder.getProviderPlans({ memberCriteria, providerId }),
    getProviderPrimaryCarePhysicianInfo: () => finder.getProviderPrimaryCarePhysicianInfo({ ...pcp, providerId }),
    getProviderProceduresInfo: () => finder.getProviderProceduresInfo({ providerId }),
    getProviderRating: () => finder.getProviderRating({ providers: [key] }),
    getProviderReviewQuestions: () => finder.getProviderReviewQuestions(key),
    getProviderReviews: () => finder.getProviderReviews({ providers: [key] }),
    getProviderRules: () => finder.getProviderRules({ speciality: ['252'] }),
    getQuickLinks: () => finder.getQuickLinks({ memberCriteria }),
    getReviewPermissions: () => finder.getReviewPermissions(key),
    getScenarioAlerts: () => finder.getScenarioAlerts({}),
    getSearchFilters: () => finder.getSearchFilters(familyDoctors),
    getSearchFiltersAffiliations: () =>
      finder.getSearchFiltersAffiliations({ searchCriteria: { affiliationOption: 'H' } }),
    getSearchFiltersAreasOfExpertise: () => finder.getSearchFiltersAreasOfExpertise({}),
    getSearchFiltersDynamic: () => finder.getSearchFiltersDynamic(familyDoctors),
    getSearchFiltersEthnicities: () => finder.getSearchFiltersEthnicities({}),
    getSearchFiltersLanguages: () => finder.getSearchFiltersLanguages({}),
    getSearchFiltersOfficeServices: () => finder.getSearchFiltersOfficeServices({}),
    getSearchFiltersPatientPreferences: () => finder.getSearchFiltersPatientPreferences({}),
    getSearchFiltersProviderTypes: () => finder.getSearchFiltersProviderTypes({}),
    getSearchFiltersSpecialties: () => finder.getSearchFiltersSpecialties({}),
    getSpecialtyProviderOfficeVisitCost: () =>
      finder.getSpecialtyProviderOfficeVisitCost({
        isFuturePlan: false,
        memberCriteria,
        providerList: [{ addressId, pcpIndicator: OfficeVisitCostProviderCategory.PCP, providerId }],
      }),
    getSuggestions: () => finder.getSuggestions({ query: 'dermatology dermatología' }),
    lookupProcedures: () => finder.lookupProcedures({ searchTerm: '99214' }),
    lookupProviders: () => finder.lookupProviders({ providerName: doctor.providerName }),
    lookupProvidersMetadata: () => finder.lookupProvidersMetadata({ searchTerm: 'diabetes' }),
    lookupSearch: () => finder.lookupSearch({ query: 'derm', searchTypes: [LookupSearchType.SMART_SEARCH] }),
    lookupSmartSearch: () => finder.lookupSmartSearch({ searchTerm: 'derm' }),
    providerCostDetail: () =>
      finder.providerCostDetail({ memberCriteria, procedureCodeCriteria: procedure, providerKey: providerId }),
    searchCptMedical: () => finder.searchCptMedical({ medicalCodeCriteria: { code: '99214' } }),
    searchProcedureV1: () => finder.searchProcedureV1({ procedureCodeCriteria: procedure }),
    searchProviderFeatures: () => finder.searchProviderFeatures({ searchText: doctor.providerName }),
    searchSpecialtyRx: () => finder.searchSpecialtyRx({ searchCriteria: { providerTypeCodes: ['R'] } }),
    searchTccDental: () => finder.searchTccDental({ eycProcedureCriteria: { procedureCode: 'filling' } }),
    searchTccMedical: () => finder.searchTccMedical({ eycProcedureCriteria: { procedureCode: 'mri' } }),
    validateTaxonomyCodes: () => finder.validateTaxonomyCodes(['207Q00000X']),
  };
}

/** Some of the answers that hold words. */
const WORDED: (keyof Finder)[] = [
  'getAppointments',
  'getBookingRequest',
  'getHealthwiseDescription',
  'getProviderDetails',
  'getProviderProceduresInfo',
  'getProviderReviews',
  'getQuickLinks',
  'getSearchFilters',
  'lookupSmartSearch',
  'searchTccMedical',
];

test('every read gives its records, in Spanish too', async () => {
  const english = await signIn('maria.alvarez');
  const spanish = await signIn('maria.alvarez', 'ES');
  const doctor = await firstDoctor(english.finder);
  // Accepts each value but null and undefined, so this asks for an answer and not for its
  // contents. The reads run one after another, and the first that rejects ends the test.
  for (const read of Object.values(readsOf(english.finder, doctor))) expect(await read()).toEqual(expect.anything());
  // Both sets ask about the doctor found in English, so a difference below comes from the language
  // and not from another provider.
  const [reads, inSpanish] = [readsOf(english.finder, doctor), readsOf(spanish.finder, doctor)];
  // A name without an entry in readsOf would give undefined on both sides. Those are equal, so the
  // test would fail and not pass over the name.
  for (const name of WORDED) expect(await inSpanish[name]?.()).not.toEqual(await reads[name]?.());
});

test('a provider is the same wherever they are shown', async () => {
  const { finder } = await signIn('maria.alvarez');
  const doctor = await firstDoctor(finder);
  const { address, id, networkStatus, providerName } = doctor;
  // The fields that have to agree wherever the provider appears. networkStatus is kept apart
  // because the lookup and the second compared entry are matched without it.
  const same = { address: { addressId: address.addressId, streetAddress1: address.streetAddress1 }, id, providerName };
  const params = { memberCriteria, searchCriteria: {} };

  const { provider } = await finder.getProviderDetails({ params, provider: doctor });
  expect(provider).toMatchObject({ ...same, networkStatus });
  const comparison = await finder.getProviderComparison({ params, providers: [doctor, doctor] });
  // toMatchObject lets each provider carry further fields but holds the array to its length, so
  // two entries must come back, in this order. In the same way, the lookup by name must find this
  // one provider and no other.
  expect(comparison.providers).toMatchObject([{ ...same, networkStatus }, same]);
  expect((await finder.lookupProviders({ providerName })).providers).toMatchObject([same]);

  // Follows the affiliation both ways: from the doctor to the first group, then from that group to
  // its providers, where the doctor has to turn up again at whatever position.
  const [group] = (await finder.getProviderAffiliations({ memberCriteria, providerId: id })).providers;
  const staff = await finder.getProviderAffiliations({ memberCriteria, providerId: group?.id ?? '' });
  expect(staff.providers).toContainEqual(expect.objectContaining({ id, providerName }));
});

describe('a search', () => {
  const denver = { latitude: 39.7525, longitude: -104.9995 };

  test('counts distances from the searched place on every page', async () => {
    const { finder } = await signIn('maria.alvarez');
    const ask = (pageNumber: number) =>
      finder.searchSpecialtyV2({ location: denver, pageNumber, searchCriteria: { taxonomyCodes: ['207R00000X'] } });
    const pages = [await ask(1), await ask(2)];
    expect(pages[0]?.totalRecords).toBeGreaterThan(1000);
    // A provider without a distance counts as -1 and so breaks the order when it follows one that
    // has a distance: 0.4, 1.2, -1 is not what sorting gives.
    const distances = pages.flatMap(({ providers }) => providers.map(({ address }) => address.distance ?? -1));
    // The list spans both pages, so page 2 must go on where page 1 ended: 1.2, 3.5 and then 2.9
    // would fail. The copy is needed because sort works in place and would reorder the very list
    // it is compared with.
    expect(distances).toEqual([...distances].sort((a, b) => a - b));
    // A Set drops repeats, so the sizes agree only if no provider appears twice, on one page or
    // across the two.
    expect(new Set(pages.flatMap(({ providers }) => providers.map(({ id }) => id))).size).toBe(distances.length);
  });

  test('narrows, sorts and widens', async () => {
    const { finder } = await signIn('maria.alvarez');
    const all = await finder.searchSpecialtyV2({ searchCriteria: { specialtyCategoryCodes: ['25'] } });
    const women = await finder.searchSpecialtyV2({
      searchCriteria: { genderCodes: ['F'], specialtyCategoryCodes: ['25'] },
    });
    expect(women.totalRecords).toBeLessThan(all.totalRecords);
    // As a set, many women give the same single 'F' as one does, while one other gender, or an
    // empty page, makes the test fail.
    expect(new Set(women.providers.map(({ gender }) => gender))).toEqual(new Set(['F']));
    const matched = await finder.searchSpecialtyV2({
      searchCriteria: { specialtyCategoryCodes: ['25'] },
      sortBy: SearchSort.PersonalizedMatch,
    });
    // Sorting must not filter: the total stays as it was, and only the order changes, seen in
    // another provider coming first.
    expect(matched.totalRecords).toBe(all.totalRecords);
    expect(matched.providers[0]?.id).not.toBe(all.providers[0]?.id);

    const modesto = { latitude: 37.6391, longitude: -120.9969 };
    const skin = await finder.searchSpecialtyV2({
      location: modesto,
      searchCriteria: { taxonomyCodes: ['207N00000X'] },
    });
    // No distance is asked for, so the 20 from signIn applies. It is too narrow here, and the
    // answer has to report the wider radius along with what was found in it.
    expect(skin.increasedRadius).toBeGreaterThan(20);
    expect(skin.totalRecords).toBeGreaterThan(0);
    // A search without a match resolves with an empty list and a total of 0; it does not reject.
    const nobody = await finder.searchSpecialtyV2({ searchCriteria: { providerName: 'Nobody at all' } });
    expect(nobody).toMatchObject({ providers: [], totalRecords: 0 });
  });

  test("keeps to the member's medical group unless they have no preference", async () => {
    const { finder } = await signIn('lena.voss');
    // Leaving primeGroupId undefined keeps the search to the member's own group, which is why that
    // search must find fewer than the one that passes a value.
    const search = async (primeGroupId?: string) =>
      finder.searchSpecialtyV2({ searchCriteria: { primeGroupId, specialtyCategoryCodes: ['25'] } });
    const [own, any] = [await search(), await search('')];
    // The wider search carries the flag too, so the flag does not tell whether the results were
    // kept to one group.
    expect(own.isPrimeGroupSearchResponse && any.isPrimeGroupSearchResponse).toBe(true);
    expect(own.totalRecords).toBeLessThan(any.totalRecords);
  });
});

test("another family's member is refused", async () => {
  const { finder } = await signIn('maria.alvarez');
  // An id that does not belong to the family of the signed-in member. Status 403 is HTTP's
  // Forbidden: the sign-in itself holds, but not for this member. A search, the appointments and
  // the primary doctor are each tried, since each is a request of its own.
  const stranger = { mbrUid: 'c9901' };
  const refused = { status: 403 };
  await expect(finder.searchSpecialtyV2({ memberCriteria: stranger })).rejects.toMatchObject(refused);
  await expect(finder.getAppointments(stranger)).rejects.toMatchObject(refused);
  await expect(finder.getPrimaryCarePhysicianDetails(stranger)).rejects.toMatchObject(refused);
});

test('a representative can search and cannot write', async () => {
  const { finder } = await signIn('grace.whitlock');
  const doctor = await firstDoctor(finder);
  // An open time completes the booking request, so that the rejection below is about who is asking
  // and not about an absent slot.
  const [slot] = (await finder.getAvailability({ bookingId: doctor.id, endDate: DateTime.now().plus({ days: 8 }) }))
    .timeslots;
  if (!slot) throw new Error('The doctor has no time.');
  const patient = { email: '', memberCriteria: { mbrUid: 'c8001' }, phone: '' };
  const request = { ...patient, booking: { item: [] }, providerId: doctor.id, timeslot: slot };
  // A string given to toThrow has to occur somewhere in the message, so the rest of the wording
  // may change.
  await expect(finder.createAppointment(request)).rejects.toThrow('emulated user');
  const feedback = { betaVersionFeedback: '', primaryTaskFeedback: true, suggestionFeedback: '' };
  await expect(finder.submitSearchResultFeedback(feedback)).rejects.toThrow('emulated user');
  // These two need no expect: a rejection would fail the test at the await. User actions and
  // tracking stay open to a representative, unlike the two writes above.
  await finder.userAction({ key: UserActionKey.INITIATE_MEMBER_SELECTION });
  await finder.trackAction({
    actionId: 'x',
    actionTaken: ActionEventTaken.CLICKED,
    eventType: ActionEventType.PROVIDER_QUICK_LINK,
  });
});

test('a booked time is gone, and comes back when the visit is cancelled', async () => {
  const { finder } = await signIn('maria.alvarez');
  const doctor = await firstDoctor(finder);
  // Asks again at each call, so it shows the times open at that moment. They are compared as
  // milliseconds because toContain tests identity, and two DateTime objects for one instant are
  // not identical.
  const times = async () => {
    const week = { bookingId: doctor.id, endDate: DateTime.now().plus({ days: 8 }), visitReasonId: 'NEW' };
    return (await finder.getAvailability(week)).timeslots.map(({ startDateTime }) => startDateTime.toMillis());
  };
  // Uses the visit reason that times uses, so both look at the same kind of opening. There is no
  // endDate here, yet the slot has to lie within the eight days that times covers for the last
  // expectation to find it.
  const [slot] = (await finder.getAvailability({ bookingId: doctor.id, visitReasonId: 'NEW' })).timeslots;
  if (!slot) throw new Error('The doctor has no time.');
  const patient = { email: 'a@b.example', memberCriteria, phone: '9165550142' };
  const request = { ...patient, booking: { item: [] }, providerId: doctor.id, timeslot: slot };
  const { appointment } = await finder.createAppointment(request);
  expect(appointment).toMatchObject({ status: 'confirmed' });
  expect(appointment.startDateTime.toMillis()).toBe(slot.startDateTime.toMillis());
  expect(await times()).not.toContain(slot.startDateTime.toMillis());
  // The other parent books the same visit, and then one for somebody else.
  expect((await finder.createAppointment(request)).appointment.id).toBe(appointment.id);
  // The time is taken, yet the call resolves: the refusal is an appointment with the status
  // 'failed'. A caller has to read the status and cannot rely on a rejection.
  const forHusband = { ...request, memberCriteria: { ...memberCriteria, mbrUid: 'c1002' } };
  expect((await finder.createAppointment(forHusband)).appointment.status).toBe('failed');

  const cancellationReason = CancellationReason.PATIENT_NO_LONGER_AVAILABLE;
  // One cancellation is enough, since the repeated booking returned the first appointment's id and
  // made no second one.
  await finder.cancelAppointment({ appointmentId: appointment.id, cancellationReason, mbrUid: memberCriteria.mbrUid });
  expect(await times()).toContain(slot.startDateTime.toMillis());
});

// Both tests change something and then expect the next read to show it, and not an answer kept
// from before the change.
describe('the care team is read again', () => {
  const person = { contractUid: memberCriteria.contractUid, mbrUid: memberCriteria.mbrUid };

  test('after each change of it, also one that failed', async () => {
    const { careTeam, finder, requests } = await signIn('maria.alvarez');
    // The first is already on the team, as the primary doctor.
    const { address, id, providerName } = await firstDoctor(finder, 1);
    const one = { mbrUid: person.mbrUid, providerId: id };
    // Pairs each change with the team expected after it. The order matters: the provider has to be
    // added before the nickname can be set, and removed last, which leaves the team empty.
    const changes: [change: () => Promise<unknown>, team: object[]][] = [
      [
        () => careTeam.addCareTeamProvider({ ...person, careTeam: { address, id, providerName } }),
        [{ providerId: id }],
      ],
      [() => careTeam.updateCareTeamProvider({ ...one, nickName: 'Doc' }), [{ nickName: 'Doc', providerId: id }]],
      [() => careTeam.removeCareTeamProvider(one), []],
    ];
    for (const [change, team] of changes) {
      // Reads once before the change, so that there is an earlier answer that could be given
      // again. Without it, the first read after the addition would be fresh in any case and prove
      // nothing.
      await careTeam.getCareTeam(person);
      await change();
      // Arrays must agree in length here, so [] accepts an empty team only, and a provider left
      // behind would fail.
      expect(await careTeam.getCareTeam(person)).toMatchObject({ careTeam: team });
    }

    // The provider is gone already, as if removed on another phone.
    await careTeam.removeCareTeamProvider(one);
    // Forgets the requests counted since signIn, so that the 1 below belongs to the next read
    // alone. An answer kept from before would make it 0.
    requests.mockClear();
    await careTeam.getCareTeam(person);
    expect(requests).toHaveBeenCalledTimes(1);
  });

  test('after a new primary doctor, whose refused number comes with its reason', async () => {
    const { careTeam, finder } = await signIn('maria.alvarez');
    // The doctor is changed through the finder but read through careTeam, so careTeam has to be
    // signed up for changes made elsewhere. The returned function ends that.
    const stopRefreshing = refreshOnChange([careTeam]);
    const primaryDoctor = async () => (await careTeam.getCareTeam(person)).pcp?.providers?.[0]?.providerId;
    // Read before the change, so that the present doctor can be left out of the candidates.
    // Choosing the same one again would make the last expectation hold without a change.
    const former = await primaryDoctor();
    const { providers } = await finder.searchSpecialtyV2({ searchCriteria: { ableToServeAsPcp: true } });
    // Keyed by the refusal's code, with undefined for an accepted change. A later candidate with
    // the same outcome replaces the earlier one: results of PCP204, undefined and PCP204 leave two
    // entries, with the third doctor under PCP204.
    const changes = new Map<string | undefined, PcpChangeRequest & { id: string }>();
    for (const { id, providerName } of providers.filter((provider) => provider.id !== former)) {
      const { contractUid, mbrUid } = person;
      const request = { defaultContractUid: contractUid, mbrUid, providerId: id };
      // The change needs the doctor's number as well as the provider id, and it is looked up for
      // this member and contract. Only the first number of the first entry is tried.
      const pcpId = (await finder.getProviderPrimaryCarePhysicianInfo(request)).pcpInfos[0]?.pcpInfoList[0]?.id ?? '';
      const change = { contractUid, id, pcpId, providerName, reasonCode: '10', selectedMbrUid: mbrUid };
      // Turns both outcomes into a value: success becomes undefined, and a refusal becomes its
      // code. A refused candidate therefore does not end the loop, and the result can serve as the
      // map's key.
      const refusal = finder.validatePrimaryCarePhysician(change).then(
        () => undefined,
        (error: ValidatePcpError) => error.errorCode,
      );
      changes.set(await refusal, change);
    }

    // Asks for at least these three outcomes, in whatever order; further codes may occur. With
    // undefined among them, one candidate is known to have been accepted.
    expect([...changes.keys()]).toEqual(expect.arrayContaining(['PCP101', 'PCP204', undefined]));
    const accepted = changes.get(undefined);
    // Map.get may return undefined by its type, hence the check, although the expectation above
    // has already shown that the entry exists.
    if (accepted) await finder.modifyPrimaryCarePhysician(accepted);
    // The former doctor was no candidate, so an answer kept from the first read could not match
    // this id.
    expect(await primaryDoctor()).toBe(accepted?.id);
    stopRefreshing();
  });
});
