import { DateTime } from 'luxon';

import { onChange } from '@core/lifecycle';
import { ProviderFinder } from '@core/models';
import { preloadResource, waitForAsyncResource } from '@core/sdk/resources';
import { UnsettledWriteError } from '@core/service';
import { buildService, type CannedAnswers, httpError, testMember } from '@testing/service';

import { ProviderFinderFeatures } from '../contract';
import { mockProvider, mockProviderDetail } from '../mocks/provider';
import { CommercialProviderFinderService } from './CommercialProviderFinderService';
import { UserActionKey, UserActionStatus } from './enums';
import type { ProviderDetailsRequest, SearchLocation } from './types';
import type { WireProvider } from './wire';

const { NetworkStatusCodes, PFSourceSystem, ProviderTypeCode, QuestionType, SearchScenario, SuggestionItemType } =
  ProviderFinder;

type Setup = Parameters<typeof buildService<CommercialProviderFinderService, object>>[1];

const build = (answers: CannedAnswers = {}, setup?: Setup) =>
  buildService(CommercialProviderFinderService, {
    answers,
    defaultSearchDistance: 20,
    reroRaroServiceBaseUrl: 'https://care.example/',
    ...setup,
  });

/** What a call sends and, given an answer, gives. */
async function bodyOf(
  key: string,
  ask: (service: CommercialProviderFinderService) => Promise<unknown>,
  answer: unknown,
) {
  const { calls, service } = build({ [key]: answer as object });
  await ask(service);
  return calls.find((call) => call.key === key)?.body;
}

const answerOf = (providers: Partial<WireProvider>[]) => ({
  pageNumber: 1,
  pageSize: 20,
  providerList: providers.map((provider) => ({ ...mockProvider, ...provider })),
  totalRecords: providers.length,
});

const { address } = mockProvider.location;

describe('a provider as searches give it', () => {
  const read = async (wire: Partial<WireProvider>) => {
    const { service } = build({ SEARCH_CARE_SPECIALTY_V2: answerOf([wire]) });
    return (await service.searchSpecialtyV2({})).providers[0];
  };
  const outside = { networkStatus: { status: NetworkStatusCodes.TP_OUTNETWORK } };

  test.each<[string, Partial<WireProvider>, object]>([
    ['out of network', outside, { inNetwork: false }],
    ['a pharmacy anywhere', { ...outside, typeCodes: [ProviderTypeCode.PHARMACY] }, { inNetwork: true }],
    ['in network for now', { networkStatus: { status: NetworkStatusCodes.TP_UNTIL } }, { inNetwork: true }],
    ['of another gender', { gender: 'Unknown' }, { gender: undefined }],
    ['with a count in words', { reviewRatings: [{ totalReviews: '12' }] }, { reviewRatings: [{ totalReviews: 0 }] }],
    ['without a phone', { location: { address: { ...address, phone: '' } } }, { phone: undefined }],
    [
      'online by its flag',
      { providerFlags: [ProviderFinder.ProviderFlag.ONLINE_PROVIDER] },
      { onlineProvider: true, open24Hours: false },
    ],
    [
      'not online, whatever its flag',
      { location: { address, onlineProvider: false }, providerFlags: [ProviderFinder.ProviderFlag.ONLINE_PROVIDER] },
      { onlineProvider: false },
    ],
    [
      'that asks for consent',
      { location: { address, callToAction: { consentId: 'HeadWay', ssoKey: 'KEY' } } },
      { virtualProviderAction: { consentId: 'headway', ssoKey: 'KEY' } },
    ],
    [
      'with a programme',
      { performance: { elevated: [{ code: 'P', fileName: 'p1.png', name: 'P' }] } },
      { performance: { elevatedPrograms: [{ imageUri: 'https://care.example/assets/images/common/p1.png' }] } },
    ],
  ])('%s', async (_case, wire, expected) => expect(await read(wire)).toMatchObject(expected));

  test('keeps what the back end sends under its own name', async () => {
    expect(await read({})).toMatchObject({ gender: 'F', pdtKey: 'key-1', providerName: 'Priya Raman', titles: ['MD'] });
  });
});

test('a search names the signed-in member and the default distance unless told otherwise', async () => {
  const recognition = { centerOfExcellenceOnly: false, corventaCodes: ['C1_Name1', 'C2'] };
  const searchCriteria = { brandCode: 'QOV', miscFilter: { recognition }, npi: '', specialtyCategoryCodes: ['25'] };
  const search = (location?: SearchLocation) =>
    bodyOf(
      'SEARCH_CARE_TCC_MEDICAL',
      (service) => service.searchTccMedical({ location, query: 'knee', searchCriteria }),
      answerOf([]),
    );
  expect(await search({ latitude: 38.5, zipCode: '95814' })).toMatchObject({
    brandCode: 'QOV',
    locale: 'en_US',
    location: { distance: 20, latitude: '38.5', postalCode: '95814' },
    memberCriteria: { mbrUid: 'member-1' },
    miscFilter: {
      corventas: ['C1_Name1', 'C2'],
      recognition: { corventaCodes: [{ code: 'C1', name: 'Name1' }, { code: 'C2' }] },
    },
    searchCriteria: { specialtyCategoryCodes: ['25'] },
  });
  expect(await search({ distance: 5 })).not.toHaveProperty('query');
});

test('the check of a specialty leaves out every other criterion', async () => {
  const request = { eycProcedureCriteria: { procedureCode: 'mri' }, scenario: SearchScenario.SPECIALTY };
  const body = await bodyOf('CHECK_CARE_SPECIALTY', (service) => service.checkSpecialty(request), { data: {} });
  expect(body).toMatchObject({ eycProcedureCriteria: undefined, pageNumber: 1, pageSize: 1000, scenario: 'SPECIALTY' });
});

describe('details', () => {
  const request = (provider: Partial<ProviderDetailsRequest['provider']> = {}): ProviderDetailsRequest => ({
    params: { memberCriteria: {}, searchCriteria: { brandCode: '' } },
    provider: {
      address: { addressId: 'a', latitude: 38.5, zipCode: '95814' },
      id: 'p1',
      providerName: 'ANN LEE',
      ...provider,
    },
  });
  const detail = { providerDetail: mockProviderDetail };
  const answers = {
    GET_CARE_PHARMACY_PROVIDER_DETAILS_V1: detail,
    GET_CARE_PROVIDER_DETAILS: detail,
    GET_CARE_PROVIDER_DETAILS_V2: detail,
  };
  const pharmacy = { typeCodes: [ProviderTypeCode.PHARMACY] };

  test.each([
    ['GET_CARE_PROVIDER_DETAILS', [], {}, { coverageTypeCode: undefined, pharmacyNumber: undefined }],
    ['GET_CARE_PROVIDER_DETAILS', [], pharmacy, { coverageTypeCode: 'Retail', pharmacyNumber: 'p1' }],
    ['GET_CARE_PROVIDER_DETAILS_V2', [ProviderFinderFeatures.PROVIDER_DETAIL_V2], {}, { brandCode: 'QOVRT' }],
    [
      'GET_CARE_PHARMACY_PROVIDER_DETAILS_V1',
      [],
      { ...pharmacy, sourceSystemName: PFSourceSystem.CVS },
      { pharmacyNumber: 'p1', sourceSystemName: 'CVS' },
    ],
  ])('come from %s with the flags %j for %j', async (key, features, provider, body) => {
    const { calls, service } = build(answers, { features });
    expect(await service.getProviderDetails(request(provider))).toMatchObject({ rules: [] });
    expect(calls).toMatchObject([{ body: { distance: 20, latitude: '38.5', postalCode: '95814', ...body }, key }]);
  });

  test.each([
    [
      { approved: [{ name: 'A' }], unapproved: [{ name: 'B' }] },
      { body: ['A'], status: 'tp_accredited' },
    ],
    [
      { approved: [], unapproved: [{ name: 'B' }] },
      { body: ['B'], status: 'tp_notaccredited' },
    ],
    [{ approved: [] }, undefined],
  ])('say of the accreditation %j: %j', async (accreditation, accreditations) => {
    const { service } = build({
      GET_CARE_PROVIDER_DETAILS: { providerDetail: { ...mockProviderDetail, accreditation } },
    });
    expect((await service.getProviderDetails(request())).provider.accreditations).toEqual(accreditations);
  });

  test('are compared for a family member by whoever signed in', async () => {
    const { provider } = request();
    const location = { city: 'Quito', latitude: 0, longitude: -78.5 };
    const params = { location, memberCriteria: { mbrUid: 'child' }, searchCriteria: {} };
    const body = await bodyOf(
      'GET_CARE_PROVIDER_COMPARISON',
      (service) => service.getProviderComparison({ params, providers: [provider] }),
      { providerDetail: [] },
    );
    expect(body).toMatchObject({
      memberCriteria: { mbrUid: 'child' },
      providerDetail: [{ city: 'Quito', location: undefined, mbrUid: 'member-1', providerTypeCodeList: ['P'] }],
    });
  });
});

test('rules are asked for with a default for all that is not known', async () => {
  const ask = (service: CommercialProviderFinderService) =>
    service.getProviderRules({ providerTypeCodes: [], speciality: [] });
  expect(await bodyOf('GET_CARE_PROVIDER_RULES', ask, { showAffialition: true })).toMatchObject({
    brand: 'QOVRT',
    eycSearchParam: null,
    member: { mbrUid: 'member-1' },
    prefix: null,
    providerTypeList: ['P'],
    searchState: 'CA',
    speciality: null,
    state: 'NT',
    useTaxonomy: false,
  });
});

test('alerts are known by their ids in any case, and unknown ones are dropped', async () => {
  const { service } = build({ GET_CARE_ALERTS: { pageAlerts: ['pa_behavioral_alert', 'PA_NEW'] } });
  const alerts = await service.getAlerts({ memberCriteria: {}, screen: 'landing' });
  expect(alerts.pageAlerts).toEqual([ProviderFinder.AlertId.PA_BEHAVIORAL_ALERT]);
});

test('a lookup reads the town from the second line, and suggestions leave out medical codes', async () => {
  const lookedUp = { addressId: 'a', addressOne: '1 Main St', addressTwo: 'San Jose, CA 95113', distance: '2.36' };
  const provider = { id: 'p', providerName: 'ANN LEE' };
  const { service } = build({
    GET_CARE_SUGGESTIONS: {
      locationDetails: { latitude: '38.5', stateCode: 'CA' },
      suggestionList: [
        { criteria: {}, medicalCode: '99214', text: 'Visit', type: SuggestionItemType.MEDICAL_CODE },
        { criteria: {}, text: 'Skin doctor', type: SuggestionItemType.SPECIALTY },
      ],
    },
    LOOKUP_CARE_PROVIDERS: {
      providers: [lookedUp, { ...lookedUp, addressOne: '' }].map((entry) => ({ ...provider, address: entry })),
    },
  });
  expect((await service.lookupProviders({ providerName: 'lee' })).providers).toMatchObject([
    { address: { city: 'San Jose', distance: 2.36, state: 'CA', zipCode: '95113' }, providerName: 'Ann Lee' },
    { address: { addressId: 'a' }, fullName: 'ANN LEE' },
  ]);
  expect(await service.getSuggestions({ query: 'skin' })).toMatchObject({
    location: { latitude: 38.5, state: 'CA' },
    suggestions: [{ procedureDetails: { code: undefined, name: 'Skin doctor' } }],
  });
});

test('start-up data is read with its gaps', async () => {
  const member = { addresses: [{ addressLineOne: '12 Main St', postalCode: '95814' }], mbrUid: 'm' };
  const { service } = build({
    GET_CARE_DATA_LAST_UPDATED: ({ body }) => body ?? { code: 'soon' },
    GET_CARE_MEMBER_CONTEXT: {
      contractList: [
        { contractUid: 'a', memberContext: [{ ...member, coverageList: [{ productFamily: null }] }, { mbrUid: 'n' }] },
        { contractUid: 'b', memberContext: [] },
      ],
      status: 204,
    },
  });
  expect(await service.getDataLastUpdatedDate()).toEqual({});
  expect(await service.getMemberContext()).toMatchObject({
    contractList: [
      { memberContext: { addresses: [{ streetAddress1: '12 Main St', zipCode: '95814' }], mbrUid: 'm' } },
      { memberContext: undefined },
    ],
    isTermedMember: true,
  });
});

test('a search without its list has found nobody, but programs without one of theirs are a failure', async () => {
  const { service } = build({
    GET_CARE_PROGRAMS: { clinicalPrograms: [], onsiteClinics: [] },
    SEARCH_CARE_SPECIALTY_V2: { pageNumber: 1, totalRecords: 0 },
  });
  await expect(service.searchSpecialtyV2({})).resolves.toMatchObject({ providers: [] });
  await expect(service.getPrograms({ searchCriteria: {} })).rejects.toThrow('thirdPartyPrograms');
});

test('no answer stands for no plan, but one of another kind is a failure', async () => {
  const read = (answer: object) => build({ GET_CARE_BOOTSTRAP: answer }).service.getBootstrap({ criteria: {} });
  await expect(read({})).resolves.toMatchObject({ contracts: [] });
  await expect(read({ appConfigurationManager: {} })).resolves.toMatchObject({ contracts: [] });
  await expect(read({ unexpected: [1] })).rejects.toThrow('contractList');
});

test('prices are read as numbers, and names of services travel encoded', async () => {
  const { calls, service } = build({
    GET_CARE_BENEFIT_DETAILS: { ' IND_DEDUCTIBLE ': { limit: '1,500.00' } },
    GET_CARE_OFFICE_VISIT_COST: {
      providerList: [{ addressKey: 'a', costInfo: { memberResponsibility: 'Not Available' }, providerKey: 'p' }],
      serviceNames: ['Visit%20%26%20Lab'],
    },
    GET_CARE_PROMOTED_PROCEDURES: {
      suggestedProcedure: [{ maxCost: '$1,250.00', procedureCode: { code: 'mri', name: 'MRI' } }],
    },
    GET_CARE_PROVIDER_PROCEDURES: { providerCosts: [{ costInfo: { costTAC: '125.50' } }] },
  });
  expect(await service.getBenefitDetails({ mbrUid: 'm' })).toMatchObject([{ limit: 1500, name: 'IND_DEDUCTIBLE' }]);
  expect(await service.getPromotedProcedures({})).toMatchObject({
    suggestedProcedures: [{ actionReasons: {}, imageName: undefined, maxCost: 1250 }],
  });
  expect((await service.getProviderProceduresInfo({ providerId: 'p' })).procedures[0]?.costInfo).toMatchObject({
    inpatientHighCost: Number.NaN,
    typicalAllowedCost: 125.5,
  });
  const request = { isFuturePlan: false, memberCriteria: {}, serviceName: 'Visit & Lab' };
  expect(await service.getSpecialtyProviderOfficeVisitCost(request)).toEqual({
    providerList: [{ addressId: 'a', costInfo: { memberResponsibility: undefined }, providerId: 'p' }],
    serviceNames: ['Visit & Lab'],
  });
  expect(calls.at(-1)?.body).toMatchObject({
    medicalCodeCriteria: { code: '99214' },
    serviceName: 'Visit%20%26%20Lab',
  });
});

describe('reviews', () => {
  test('are kept until the cache is reset, without stars that nobody gave', async () => {
    const answers = [0, '4', 5].map((value) => ({ questionType: QuestionType.STAR_RATING, value }));
    const reviews = [{ answers, reviewId: 'r', reviewTimestamp: '1970-01-01T00:00:01Z' }];
    const { calls, service } = build({ GET_CARE_PROVIDER_REVIEWS: [{ reviews }] });
    const read = () => service.getProviderReviews({ providers: [] });
    await read();
    expect(await read()).toMatchObject([{ reviews: [{ answers: [{ value: 5 }], reviewTimestamp: 1000 }] }]);
    expect(calls).toHaveLength(1);
    service.resetProviderReviewsCache();
    await read();
    expect(calls).toHaveLength(2);
  });

  test('are sent as texts', async () => {
    const { BOOLEAN_RECOMMENDED, STAR_RATING, TEXT_COMMENTS } = QuestionType;
    const answers = {
      '07': { questionType: TEXT_COMMENTS, value: ' fine ' },
      1: { questionType: STAR_RATING, value: 0 },
      2: { questionType: BOOLEAN_RECOMMENDED, value: false },
    };
    const review = { addressIdentifier: 'a', formData: { answers }, providerIdentifier: 'p' };
    const body = await bodyOf('ADD_CARE_PROVIDER_REVIEW', (service) => service.addProviderReview(review), {});
    expect(body).toMatchObject({
      answers: [
        { questionNumber: 1, valueLocal: '' },
        { questionNumber: 2, valueLocal: '0' },
        { questionNumber: 7, valueLocal: 'fine' },
      ],
    });
  });

  test.each([
    ['fine', true],
    ['Never again', false],
  ])('one whose answer was lost was sent if the doctor has a new one that says "%s": %s', async (value, expected) => {
    const questionType = QuestionType.TEXT_COMMENTS;
    const listed = { answers: [{ questionNumber: 7, questionType, value }], reviewId: 'new' };
    const reviews = jest
      .fn()
      .mockReturnValueOnce([{ reviews: [] }])
      .mockReturnValue([{ reviews: [listed] }]);
    const { service } = build({ ADD_CARE_PROVIDER_REVIEW: httpError(504), GET_CARE_PROVIDER_REVIEWS: reviews });
    const formData = { answers: { 7: { questionType, value: 'fine' } } };
    const answer = service.addProviderReview({ addressIdentifier: 'a', formData, providerIdentifier: 'p' });
    await (expected
      ? expect(answer).resolves.toEqual({ reviewId: 'new', success: true })
      : expect(answer).rejects.toThrow(UnsettledWriteError));
  });

  test('a report that the back end does not confirm has failed', async () => {
    const { service } = build({ REPORT_CARE_INCORRECT_PROVIDER: { status: false } });
    const report = { correctedInformation: 'x', firstName: 'a', lastName: 'b', phoneNumber: '1' };
    await expect(service.reportIncorrectProvider(report)).rejects.toThrow('Failed to report incorrect provider');
  });
});

test('a booking is in the lists at once, also one whose answer was lost', async () => {
  const { service } = build({ CREATE_CARE_APPOINTMENT: httpError(504), GET_CARE_APPOINTMENTS: { appointments: [] } });
  const read = () => waitForAsyncResource(preloadResource(service.getAppointments, { mbrUid: 'm' }));
  const before = await read();
  expect(await read()).toBe(before);
  const booking = { booking: [], memberCriteria: { mbrUid: 'm' }, phone: '', timeslot: { id: 't' } };
  await expect(service.createAppointment(booking as never)).rejects.toThrow();
  expect(await read()).not.toBe(before);
});

test.each([
  ['refused', 'confirmed', '1', { id: 'refused', status: 'failed' }],
  ['refused, but listed', 'failed', '1', { id: 'held', status: 'failed' }],
  ['refused', 'failed', '2', { id: 'refused', status: 'failed' }],
  ['answered without its visit', 'confirmed', '1', undefined],
])(
  'a booking that is %s counts if the patient has it with the same doctor: %s',
  async (_case, status, doctor, made) => {
    const startDateTime = '2030-01-02T09:00:00Z';
    const timeslot = { locationId: 'clinic', startDateTime };
    const directoryProvider = { id: 1, location: { address: {} } };
    const visit = { directoryProvider, id: 'held', provider: { address: {} }, status: 'confirmed', timeslot };
    const { service } = build({
      CREATE_CARE_APPOINTMENT: { appointment: made && { ...made, startDateTime } },
      GET_CARE_APPOINTMENTS: { appointments: [visit] },
    });
    const patient = { booking: { item: [] }, email: '', memberCriteria: { mbrUid: 'm' }, phone: '' };
    const slot = { ...timeslot, startDateTime: DateTime.fromISO(startDateTime) };
    const book = () => service.createAppointment({ ...patient, providerId: doctor, timeslot: slot });
    expect(await book()).toMatchObject({ appointment: { status } });
    // Nor does a second press make more of it.
    expect(await book()).toMatchObject({ appointment: { status } });
  },
);

describe('a change of doctor', () => {
  const request = { contractUid: 'c', pcpId: 'p', providerName: 'Ann Lee', reasonCode: '30', selectedMbrUid: 'm' };

  test.each([
    ['refused with its code', [{ errorCode: 'PCP101' }, {}], { errorCode: 'PCP101', message: 'ValidatePcpError' }],
    ['allowed', [{ errorCode: '' }, { errorCode: 'PCP101' }], undefined],
    ['not allowed by an answer that says nothing', [], {}],
  ])('is %s', async (_case, results, expected) => {
    const { service } = build({ VALIDATE_PRIMARY_CARE_PHYSICIAN: { results } });
    const refused = await service.validatePrimaryCarePhysician(request).catch((error: unknown) => error);
    if (expected) expect(refused).toMatchObject(expected);
    else expect(refused).toBeUndefined();
  });

  test.each([
    ['is made', { pcpEffectiveDt: '04/01/2026' }],
    ['may have been made', httpError(504)],
  ])('that %s has the doctor read anew wherever one is shown', async (_case, answer) => {
    const heard = jest.fn();
    const stopListening = onChange('careTeam', heard);
    const { service } = build({ UPDATE_PRIMARY_CARE_PHYSICIAN: answer });
    await service.modifyPrimaryCarePhysician(request).catch(() => {});
    expect(heard).toHaveBeenCalledTimes(1);
    stopListening();
  });

  test("reads a doctor's name and address only when they are whole", async () => {
    const pcp = { addressOne: '1 Main St', city: 'Oakland', pcpFirstName: 'Ann', pcpId: 'P1', pcpLastName: 'Lee' };
    const members = [
      { mbrUid: 'm', pcp: { ...pcp, state: { code: 'CA' } } },
      { mbrUid: 'n' },
      { mbrUid: 'o', pcp: { pcpId: 'P2', pcpLastName: 'Lee' } },
      { mbrUid: 'p', pcp: { pcpId: '' } },
      { mbrUid: 'q', pcp: { pcpFirstName: 'Ann', pcpLastName: 'Lee' } },
    ];
    const { service } = build({ GET_PRIMARY_CARE_PHYSICIAN_DETAILS: { contracts: [{ members, plans: [] }] } });
    expect((await service.getPrimaryCarePhysicianDetails({})).contracts?.[0]?.members).toMatchObject([
      { mcid: 'm', pcp: { address: undefined, fullName: 'Ann Lee', providerName: 'Ann Lee' } },
      { mcid: 'n', pcp: undefined },
      { mcid: 'o', pcp: { fullName: 'Lee' } },
      { mcid: 'p', pcp: undefined },
      { mcid: 'q', pcp: { fullName: 'Ann Lee' } },
    ]);
  });
});

describe('booking', () => {
  test('sends the time of the slot as New York has it', async () => {
    const startDateTime = DateTime.fromISO('2026-03-02T10:00', { zone: 'America/Chicago' });
    const timeslot = { locationId: 'l', startDateTime };
    const answer = { appointment: { id: 'v', startDateTime: '2026-03-02T16:00:00Z', status: 'confirmed' } };
    const { calls, service } = build({ RESCHEDULE_CARE_APPOINTMENT: answer });
    const { appointment } = await service.rescheduleAppointment({ appointmentId: 'v', mbrUid: 'm', timeslot });
    expect(calls[0]?.body).toMatchObject({ timeslot: { startDateTime: '2026-03-02T11:00:00.000-05:00' } });
    expect(appointment.startDateTime.toMillis()).toBe(startDateTime.toMillis());
  });

  test.each([
    ['external', { platformName: 'Calendary', url: 'https://book.example' }],
    ['internal', { platformName: undefined, url: undefined }],
  ])('reads the form of an %s booking', async (type, expected) => {
    const item = [
      { initial: [{ valueUri: 'https://book.example' }], linkId: 'booking-url', text: 'Calendary', type: 'url' },
      {
        answerOption: [{ valueCoding: { code: 'A', display: 'Visit' } }, { valueCoding: { code: 'B' } }],
        linkId: 'visit-reason-id',
        type: 'choice',
      },
    ];
    const extension = [{ url: 'x/max-start-date', valueString: '2026-05-01' }];
    const { service } = build({ GET_CARE_BOOKING_REQUEST: { form: { extension, item }, id: 'b', type } });
    const form = await service.getBookingRequest({ locations: [] });
    expect(form).toMatchObject({
      ...expected,
      minStartDate: undefined,
      visitReasons: [{ code: 'A', display: 'Visit' }],
    });
    expect(form.maxStartDate?.toISODate()).toBe('2026-05-01');
  });
});

test('a representative leaves no trace', async () => {
  const { calls, service } = build({}, { state: { memberContext: { ...testMember, emulation: {} } } });
  const { ActionEventTaken, ActionEventType } = ProviderFinder;
  await service.trackAction({
    actionId: 'x',
    actionTaken: ActionEventTaken.CLICKED,
    eventType: ActionEventType.PROVIDER_QUICK_LINK,
  });
  const action = await service.userAction({ key: UserActionKey.INITIATE_MEMBER_SELECTION });
  expect(action.status).toBe(UserActionStatus.INCOMPLETE);
  expect(calls).toEqual([]);
});
