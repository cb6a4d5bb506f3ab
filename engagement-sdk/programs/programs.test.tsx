/*
 * Tests the programs area from the transformer and the service up to the view models, over a fake
 * fetch and a fake host. A test fills the shared answers, calls start to initialise the SDK with
 * its flags, document and service parameters, and then looks at the state or at the calls the
 * mocks received. Back-end answers are cached by member id, so tests that read different answers
 * through the SDK's own service pass different ids.
 */
import { Engagement as Model, PlanCode, TolvaStateCode } from '@core/models';
import { engagementConfig } from '@testing/engagement';

import { EngagementFeatures as Flag, EngagementRoutes } from '../contract';
import { getEngagement } from '../core/Engagement';
import type { EngagementConfig, ServiceParams } from '../core/types';
import type { DocumentLink, ProgramCmsEntry, ProgramsCmsContent } from '../documents/types/programs';
import { EngagementSDK } from '../EngagementSDK';
import type { ProgramRecord, ProgramUIModel, VendorProgram } from './data/types';
import { linkTestId } from './detail/testId';
import { transformHours } from './services/hours';
import { ProgramsService } from './services/ProgramsService';
import { ProgramsTransformer } from './services/ProgramsTransformer';
import { getProgramDashboardSsoPayload, getProgramSsoPayload } from './ssoPayloads';
import { ProgramDetailViewModel } from './viewModels/ProgramDetailViewModel';
import { ProgramsDashboardViewModel } from './viewModels/ProgramsDashboardViewModel';
import { CancerProgramViewModel } from './viewModels/specialProgramViewModels';

const { QuestionnaireID } = Model;

/**
 * Only Texas has its own words for round the clock, which lets a test tell the override from the
 * general label.
 */
const labels = {
  available247: 'Always',
  available247Overrides: { [TolvaStateCode.TX]: 'Always in Texas' },
  closed: 'Closed',
  days: { Friday: 'Fri', Monday: 'Mon', Saturday: 'Sat', Sunday: 'Sun' },
  to: 'to',
};

/**
 * The default type is cms, which gives a program a detail page; tests of tiles that open a link
 * directly pass custom.
 */
const entry = (programId: string, more: Partial<ProgramCmsEntry> = {}): ProgramCmsEntry => ({
  programId,
  type: 'cms',
  ...more,
});
const documentOf = (programs: ProgramCmsEntry[], vendorProgramSso?: DocumentLink): ProgramsCmsContent => ({
  hours: labels,
  programs,
  vendorProgramSso,
});
const record = (displayProgramId: string, more: Partial<ProgramRecord> = {}): ProgramRecord => ({
  displayProgramId,
  displayProgramNm: `Name of ${displayProgramId}`,
  ...more,
});

/**
 * What the fake back end holds; tests change it before they ask. An Error under displayPrograms or
 * programs makes that request fail.
 */
const answers: Record<'displayPrograms' | 'programs' | 'vendorPrograms', object[] | Error> = {
  displayPrograms: [],
  programs: [],
  vendorPrograms: [],
};
/**
 * Tells the two requests apart by the word programsv2 in the body and wraps each answer in the
 * layers that ProgramsService unpacks. The answers are read at the time of the call, so a test may
 * change them after start.
 */
const fetchApi = jest.fn(async (_url: string, { body = '' }: { body?: string }) => {
  const { displayPrograms, programs, vendorPrograms } = answers;
  const answer = body.includes('programsv2') ? programs : displayPrograms;
  if (answer instanceof Error) throw answer;
  const data = body.includes('programsv2')
    ? { programsv2: { programsv2Response: { programs } } }
    : { programs: { displayPrograms, vendorPrograms } };
  return { json: async () => ({ data }), ok: true };
});

const navigation = { navigate: jest.fn(), push: jest.fn() };
/**
 * Monday hours, so that they cannot be confused with the Friday hours that a test gives to the
 * telephone.
 */
const getChatHours = jest.fn(async () => [
  { closeTime: '5 p.m.', openTime: '9 a.m.', scheduleDay: 'Monday', timeZone: '' },
]);
const ssoNavigate = jest.fn();

/**
 * Each call initialises the SDK again. The document is served through an override of the content
 * service, so no test has to fetch one.
 */
function start(features: string[] = [], cms = documentOf([]), serviceParams: Partial<ServiceParams> = {}) {
  EngagementSDK.initialize(
    engagementConfig({
      features: new Set(features),
      fetchApi: fetchApi as unknown as EngagementConfig['fetchApi'],
      getChatHours,
      // The prefix shows that a name has passed through the host exactly once: "a.png" must come
      // out as "img/a.png".
      getImage: (name) => `img/${name}`,
      navigation,
      serviceOverrides: { programsContentService: { getContent: async () => cms } },
      serviceParams,
      ssoNavigate,
    }),
  );
  return getEngagement();
}

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the fake fetch and the chat hours
  // go on answering.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // Changes the object in place, because the fake fetch reads this same one.
  Object.assign(answers, { displayPrograms: [], programs: [], vendorPrograms: [] });
});

describe('what the editors write', () => {
  const transformer = new ProgramsTransformer();
  // One section for each kind of restriction. A member in Texas without a plan sees "all" and
  // "texas"; the plan adds "star".
  const sections = [
    { title: 'all' },
    { stateLob: [TolvaStateCode.TX], title: 'texas' },
    { stateLob: [TolvaStateCode.FL], title: 'florida' },
    { planCodes: [PlanCode.TXMCD_STAR], title: 'star' },
    { excludeStateLob: [TolvaStateCode.TX], title: 'not texas' },
  ];
  // The empty Texas title must count as missing, so the title falls back to the record's name. The
  // second link has an address for a plan but none of its own, and must stay without one.
  const page = entry('A', {
    description: 'general',
    details: sections,
    planCodeDescription: { [PlanCode.TXMCD_STAR]: 'star' },
    smallImage: 'a.png',
    ssoLinks: [
      {
        additionalParams: { customImage: 'b.png' },
        lnkText: 'Go',
        planCodeUrl: { [PlanCode.TXMCD_STAR]: 'star' },
        stateLinkText: { [TolvaStateCode.TX]: 'Go, Texas' },
        stateUrls: { [TolvaStateCode.TX]: 'texas' },
        url: 'general',
      },
      { planCodeUrl: { [PlanCode.TXMCD_STAR]: 'star' } },
    ],
    stateDescription: { [TolvaStateCode.TX]: 'texas' },
    stateTitle: { [TolvaStateCode.TX]: '' },
  });

  // Without a state nothing is filtered, so the first row keeps all the sections. In the last row
  // the plan wins over the state for the description and the address, but the link text stays that
  // of Texas, as the link has no text for the plan.
  test.each([
    ['', undefined, 'general', sections.map(({ title }) => title), 'general', 'Go'],
    [TolvaStateCode.TX, undefined, 'texas', ['all', 'texas'], 'texas', 'Go, Texas'],
    [TolvaStateCode.TX, PlanCode.TXMCD_STAR, 'star', ['all', 'texas', 'star'], 'star', 'Go, Texas'],
  ])('fits the state "%s" and the plan %s', (stateLob, planCode, description, titles, url, lnkText) => {
    start([], undefined, { planCode, stateLob });
    // The state is passed in, whereas the transformer reads the plan from the service parameters
    // that start has set.
    const program = transformer.transformProgram(documentOf([page]), record('A'), stateLob);
    expect(program).toMatchObject({
      content: { ssoLinks: [{ additionalParams: { customImage: 'img/b.png' }, lnkText, url }, {}], title: 'Name of A' },
      description,
      hasProgramDetail: true,
      images: { large: '', small: 'img/a.png' },
    });
    expect(program.detail?.map(({ title }) => title)).toEqual(titles);
    expect(program.content?.ssoLinks?.[1]?.url).toBeUndefined();
    // The editors' entry must stay as written. If the image were written back into it, a second
    // pass would give "img/img/b.png".
    expect(page.ssoLinks?.[0]).toMatchObject({ additionalParams: { customImage: 'b.png' }, url: 'general' });
  });

  // With a reward, "Cost2" is joined to "Cost" and the first disclaimer is kept; without one,
  // "Cost2" is dropped and the second disclaimer is kept.
  const houseCalls = [
    { description: 'By {VENDOR_NAME_PLACEHOLDER}.', title: 'What it is' },
    { description: 'Free.', title: 'Cost' },
    { description: 'You get {INCENTIVE_REWARD_PLACEHOLDER}.', title: 'Cost2' },
    { description: 'With a reward.', title: 'Disclaimer' },
    { description: 'Without one.', title: 'Disclaimer2' },
  ];
  // In a replacement string "$&" stands for the matched text, so this reward comes out whole only
  // if it is inserted literally.
  test.each([
    ['$5$&', ['By Well.', 'Free. You get $5$&.', 'With a reward.'], 'Earn $5$&'],
    ['', ['By Well.', 'Free.', 'Without one.'], 'Visits'],
  ])('house calls that earn "%s" say so, from their own version', (incentiveReward, descriptions, description) => {
    start();
    // The plain entry has no sections, so any that appear must come from HCP_V2. It still has to
    // be there, since a program without a plain entry gets no content.
    const cms = documentOf([
      entry('HCP', { details: [] }),
      entry('HCP_V2', {
        description: 'Visits',
        details: houseCalls,
        dynamicDescription: 'Earn {INCENTIVE_REWARD_PLACEHOLDER}',
      }),
    ]);
    const indicators = { incentiveReward, incentiveStatus: true, vendorName: 'Well' };
    const program = transformer.transformProgram(cms, record('HCP', { indicators }), '');
    expect(program.detail?.map((section) => section.description)).toEqual(descriptions);
    // The disclaimer is shown without its heading.
    expect(program.detail?.at(-1)?.title).toBe('');
    // The texts are those of HCP_V2, but the content keeps the program's own id.
    expect(program).toMatchObject({ content: { programId: 'HCP' }, description });
  });
});

// Midnight to midnight on all seven days counts as always open. The general label then stands
// alone, while the label of a state keeps the hours beside it. A day without a closing time shows
// just its opening text.
test.each([
  ['Monday-Sunday', '12 a.m.', '12 a.m.', '', 'Always', ''],
  ['Monday-Sunday', '12 a.m.', '12 a.m.', TolvaStateCode.TX, 'Always in Texas', '12 a.m. to 12 a.m.'],
  ['Monday-Sunday', '8 a.m.', '5 p.m.', '', 'Mon - Sun:', '8 a.m. to 5 p.m.'],
  ['Saturday', 'Closed', undefined, '', 'Sat:', 'Closed'],
])('%s from %s to %s reads well in "%s"', (scheduleDay, openTime, closeTime, stateLob, lblDays, lblHours) => {
  expect(transformHours([{ closeTime, openTime, scheduleDay }], stateLob, labels)).toEqual([{ lblDays, lblHours }]);
});

test('a chat has the telephone’s hours, or else those that the host knows', async () => {
  const cms = documentOf([entry('A')]);
  start([], cms);
  // A service of its own starts with empty caches, which makes the number of requests below exact.
  const service = new ProgramsService(getEngagement().config, new ProgramsTransformer());
  const chat = { channelInquiryProgramCd: 'code', isChatAvailable: true };
  const scheduleDay = 'Friday';
  // A has a chat but no telephone hours, B has both, C has no chat, and the last record has no
  // entry in the document.
  Object.assign(answers, {
    displayPrograms: [
      record('A', chat),
      { ...record('B', chat), hours: { regularHoursOfOperation: [{ openTime: '8 a.m.', scheduleDay }] } },
      record('C'),
      record('without texts'),
    ],
  });
  const document = documentOf(['A', 'B', 'C'].map((id) => entry(id)));
  // The three calls overlap and must share one request through the cached promise.
  const [a, b, c] = await Promise.all(['A', 'B', 'C'].map((id) => service.getSelectedProgram(id, document)));
  expect(a?.chatHours).toEqual([{ lblDays: 'Mon:', lblHours: '9 a.m. to 5 p.m.' }]);
  expect(b?.chatHours).toEqual([{ lblDays: 'Fri:', lblHours: '8 a.m.' }]);
  // No chat gives undefined, whereas missing telephone hours give an empty list.
  expect(c).toMatchObject({ chatHours: undefined, phoneHours: [] });
  await expect(service.getSelectedProgram('without texts', document)).resolves.toBeUndefined();
  // One request serves all four look-ups, and the host is asked once, for A: B uses its telephone
  // hours and C has no chat.
  expect([fetchApi.mock.calls.length, getChatHours.mock.calls]).toEqual([1, [['code']]]);
});

/**
 * Has neither a detail page nor a link, so a test names just what decides where a press leads.
 */
const program = (more: Partial<ProgramUIModel>): ProgramUIModel => ({
  hasProgramDetail: false,
  id: 'A',
  images: { large: '', small: '' },
  isFeatured: false,
  title: 'A',
  ...more,
});

describe('the dashboard', () => {
  // X has no entry here and must not be listed. The document's own sign-on serves vendors that
  // bring no link.
  const cms = documentOf([entry('A'), entry('B'), entry('HRAA')], {
    additionalParams: { key: 'value' },
    ssoSubType: 'vendorSso',
    ssoType: 'sso',
    url: 'vendors',
  });

  // An asterisk marks a featured program. Without the newer list the first of the others is
  // featured; with it, "New" takes that place and A loses the mark. HRAA shows only under its
  // flag.
  test.each([
    [[], ['A*', 'B']],
    [[Flag.PROGRAMS_ADULT_HEALTH_RISK_ASSESSMENT], ['A*', 'B', 'HRAA']],
    [[Flag.PROGRAMS_V2], ['New*', 'A', 'B']],
  ])('with the flags %j lists %j', async (features, expected) => {
    Object.assign(answers, {
      displayPrograms: ['A', 'B', 'HRAA', 'X'].map((id) => record(id)),
      programs: [{ id: 'New', title: 'New' }],
    });
    // The flags double as the member id, so no row gets the cached answer of another.
    const viewModel = new ProgramsDashboardViewModel(start(features, cms, { mbrUid: features.join() }));
    await viewModel.getPrograms();
    expect(viewModel.state.programs.map(({ id, isFeatured }) => id + (isFeatured ? '*' : ''))).toEqual(expected);
  });

  test('a failure of the newer list costs only that list, and a failure of the other keeps what was there', async () => {
    Object.assign(answers, { displayPrograms: [record('A')], programs: new Error('down') });
    const viewModel = new ProgramsDashboardViewModel(start([Flag.PROGRAMS_V2], cms, { mbrUid: 'b' }));
    await viewModel.getPrograms();
    expect(viewModel.state).toMatchObject({ error: undefined, loading: false, programs: [{ id: 'A' }] });

    // Now the main list fails as well; the newer one is still set to an Error from the first half.
    Object.assign(answers, { displayPrograms: new Error('down') });
    // A new member id misses the cached answer, so the failure is really met. The view model is
    // the same one, which is how A can still be there afterwards.
    start([Flag.PROGRAMS_V2], cms, { mbrUid: 'c' });
    await viewModel.getPrograms();
    expect(viewModel.state).toMatchObject({ error: { message: 'down' }, loading: false, programs: [{ id: 'A' }] });
  });

  const { DIGITAL_QUESTIONNAIRE, PROGRAM_DETAIL, QUESTIONNAIRE_WELCOME_VIEW } = EngagementRoutes;
  // The order matters: slice(1) below drops the Medicare flag. With both flags the Medicare
  // questionnaire wins.
  const both = [Flag.CLINICALQUESTIONNAIRE_MEDICARE_HRA, Flag.CLINICALQUESTIONNAIRE_NON_SNP_HRA];
  const link = { subtype: 'web', type: 'static-link', url: 'u' };
  // A detail page is opened with navigate, a questionnaire with push. HRAFORM without either flag
  // follows its link, to which the program's id is added.
  test.each([
    [{ hasProgramDetail: true, id: 'BHRA' }, [], navigation.navigate, { routeName: PROGRAM_DETAIL }],
    [{ id: 'BHRA', link }, [], navigation.push, { routeName: QUESTIONNAIRE_WELCOME_VIEW }],
    [
      { id: 'HRAFORM' },
      both,
      navigation.push,
      {
        params: { questionnaireId: QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_37 },
        routeName: DIGITAL_QUESTIONNAIRE,
      },
    ],
    [
      { id: 'HRAFORM' },
      both.slice(1),
      navigation.push,
      { params: { questionnaireId: QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_259 } },
    ],
    [{ id: 'HRAFORM', link }, [], ssoNavigate, { additionalParams: { displayProgId: 'HRAFORM' }, ssoType: link.type }],
  ])('a press on %j with the flags %j', (pressed, features, way, expected) => {
    new ProgramsDashboardViewModel(start(features, cms)).onPressProgram(program(pressed));
    expect(way).toHaveBeenCalledTimes(1);
    // Expectations are partial at both levels, so within wraps the nested records and overwrites
    // the plain ones. It is a const declared further down, which works because test bodies run
    // after the whole module has been evaluated.
    expect(way).toHaveBeenCalledWith(expect.objectContaining({ ...expected, ...within(expected) }));
  });

  const redirect = { ssoSubType: 'web', ssoType: 'static-link', url: 'l' };
  // A redirect needs no sign-on in the document, but the type SSO does. The name "eap" is
  // recognised in lower case too and sent on as "EAP". A vendor without a link gets the document's
  // sign-on with its own name added, and an unknown type leads nowhere.
  test.each<[Partial<VendorProgram>, boolean, object | undefined]>([
    [{ type: 'Redirect', vendorName: 'EAP' }, false, redirect],
    [{ type: 'SSO' }, false, undefined],
    [{ type: 'any', vendorName: 'eap' }, true, { additionalParams: { displayProgId: 'EAP' }, ssoSubType: 'eapSSO' }],
    [{ type: 'App-Link' }, true, { ssoSubType: '', ssoType: 'app-link', url: 'l' }],
    [
      { link: undefined, type: 'SSO', vendorName: 'V' },
      true,
      { additionalParams: { key: 'value', vendorName: 'V' }, ssoSubType: 'vendorSso', url: 'vendors' },
    ],
    [{ type: 'other' }, true, undefined],
  ])('the vendor’s program %j, signed on to: %s', (vendor, hasSso, expected) => {
    const viewModel = new ProgramsDashboardViewModel(start([], cms));
    // The defaults come before the spread, so a row can take the link away with an explicit
    // undefined. Both methods get the same arguments.
    const pressed = [{ link: 'l', title: 'T', ...vendor }, hasSso ? cms : documentOf([])] as const;
    expect(viewModel.canContinue(...pressed)).toBe(expected !== undefined);
    viewModel.onPressContinue(...pressed);
    // Pressing must agree with canContinue: where that is false, nothing may be opened.
    expect(ssoNavigate.mock.calls).toEqual(expected ? [[expect.objectContaining(expected)]] : []);
  });
});

/** The nested records of an expectation need not be whole either. */
const within = (expected: object) =>
  Object.fromEntries(
    Object.entries(expected).flatMap(([name, value]: [string, unknown]) =>
      typeof value === 'object' && value ? [[name, expect.objectContaining(value)]] : [],
    ),
  );

test('a program’s page opens by the id alone, and from the home screen’s tile of a vendor', async () => {
  const cms = documentOf([entry('A', { description: 'About A' })]);
  Object.assign(answers, {
    displayPrograms: [record('A')],
    vendorPrograms: [{ description: 'Gyms', title: 'MoveClub', vendorCode: 'MOVE' }],
  });
  const viewModel = new ProgramDetailViewModel(start([], cms, { mbrUid: 'd' }));
  // The text in selectedProgram is no program, so the page has to be found by its id.
  await viewModel.load({ programId: 'A', selectedProgram: 'text from a link' });
  expect(viewModel.state).toMatchObject({ program: { description: 'About A' }, vendorProgram: undefined });

  const tile = { id: 'MoveClub', programDetails: { description: 'Gyms', title: 'MoveClub' }, title: 'MoveClub' };
  // Not awaited yet, so that the next check sees the state before the back end has answered: the
  // tile's own details are shown at once.
  const loading = viewModel.load({ programId: 'MoveClub', programType: true, selectedVendorProgram: tile });
  expect(viewModel.state).toMatchObject({ program: undefined, vendorProgram: { description: 'Gyms' } });
  await loading;
  // The vendor code is not in the tile, so it proves that the fetched record has arrived.
  expect(viewModel.state.vendorProgram).toMatchObject({ vendorCode: 'MOVE' });

  // An id that nobody knows clears the vendor's program of the previous load and still ends the
  // loading.
  await viewModel.load({ programId: 'NOTHING' });
  expect(viewModel.state).toMatchObject({ loading: false, program: undefined, vendorProgram: undefined });
});

test.each([
  [false, ['COACH']],
  [true, []],
])('whoever represents a member (%s) is offered the coach’s app: %j', async (emulated, expected) => {
  const openCoach = { lnkText: 'Open', ssoSubType: Model.SsoSubType.LARK, ssoType: Model.SsoType.SSO };
  // The entry must be custom, because only then does its first link become the program's link,
  // whose subtype decides whether it is offered.
  const cms = documentOf([entry('COACH', { ssoLinks: [openCoach], type: 'custom' })]);
  answers.displayPrograms = [record('COACH')];
  const { config, services } = start([], cms);
  config.contextLink.emulated = emulated;
  const { displayPrograms } = await services.getValue().programsService.getPrograms(cms);
  expect(displayPrograms.map(({ id }) => id)).toEqual(expected);
  // Set back here because beforeEach does not restore it.
  config.contextLink.emulated = false;
});

test('links carry the values of their program', () => {
  const smart = program({
    content: entry('SSPR_SSO', { displayId: 'D', ssoLinks: [{ ssoVendorName: 'V' }] }),
    id: Model.ProgramID.SMART_SHOPPER,
  });
  // Each call gets a shallow copy, so a function that sets additionalParams on its argument cannot
  // disturb the next expectation.
  const given = { additionalParams: { apiParams: { old: 1 }, key: 1 } };
  const chat = program({ channelInquiryProgramCd: 'code', channelInquiryProgramDesc: 'topic', sso: true });
  // The smart shopper program replaces the given parameters altogether, so "key" is gone. The
  // other programs keep "key" and replace just apiParams.
  expect(getProgramSsoPayload({ ...given }, smart).additionalParams).toEqual({ displayProgId: 'D', vendorName: 'V' });
  expect(getProgramSsoPayload({ ...given }, chat).additionalParams).toEqual({
    apiParams: { programCode: 'code', sso: true, topic: 'topic' },
    key: 1,
  });
  expect(getProgramDashboardSsoPayload({ ...given }, chat).additionalParams).toEqual({
    apiParams: { sso: true },
    displayProgId: 'A',
    key: 1,
  });
  // Without a program the very same object comes back, not a copy.
  expect(getProgramSsoPayload(given)).toBe(given);
});

// "own" matches no link, so it stands in for the first one. "second" matches the second link, so
// the first keeps its own address.
test.each([
  ['own', ['own', 'second']],
  ['second', ['first', 'second']],
])('the address "%s" of a program stands for one link, and the others open their own', (staticUrl, expected) => {
  const links = [
    { ssoType: 'static-link', url: 'first' },
    { ssoType: 'static-link', url: 'second' },
  ];
  const page = program({ content: entry('A', { ssoLinks: links }), staticUrl });
  const viewModel = new ProgramDetailViewModel(start());
  for (const link of links) viewModel.onPressSsoLink(link, page);
  // An address that stands in for a link travels in apiParams, so it is looked for there before
  // the link's own.
  const opened = ssoNavigate.mock.calls.map(
    ([{ additionalParams, url }]) => additionalParams.apiParams.staticUrl ?? url,
  );
  expect(opened).toEqual(expected);
});

// The link wins only when the flag, a state and the type cms come together; each of the first
// three rows lacks one of them.
test.each([
  { expected: 'own', features: [], stateLob: 'TX', type: 'cms' },
  { expected: 'own', features: [Flag.ENGAGEMENT_CONTENT_URL_OVERRIDE], stateLob: '', type: 'cms' },
  { expected: 'own', features: [Flag.ENGAGEMENT_CONTENT_URL_OVERRIDE], stateLob: 'TX', type: 'custom' },
  { expected: 'link', features: [Flag.ENGAGEMENT_CONTENT_URL_OVERRIDE], stateLob: 'TX', type: 'cms' },
] as const)('a program opens $expected with $features, "$stateLob" and $type', (row) => {
  start([...row.features]);
  const content = entry('A', { ssoLinks: [{ url: 'link' }], type: row.type });
  expect(new ProgramsTransformer().getProgramStaticUrl({ staticUrl: 'own' }, content, row.stateLob)).toBe(row.expected);
});

test('each kind of cancer has its link, and the prompt has none', () => {
  const viewModel = new CancerProgramViewModel(start());
  const links = [{ url: 'one' }, { url: 'two' }];
  // Values count from one, so 2 opens the second link. The prompt's 0 and the 3 beyond the list
  // open nothing.
  for (const value of [0, 2, 3]) viewModel.onPressViewCancerOption({ label: '', value }, links);
  expect(ssoNavigate.mock.calls).toEqual([[expect.objectContaining({ url: 'two' })]]);
});

// A run of digits is a word of its own, so "247NRSLN" becomes "247Nrsln"; the exclamation mark is
// dropped.
test.each([
  ['HCP', 'Learn More', 'programDetail.hcp.learnMoreBtn'],
  ['247NRSLN', 'Call a nurse!', 'programDetail.247Nrsln.callANurseBtn'],
])('the button of %s "%s" can be found', (id, text, expected) => expect(linkTestId(id, text)).toBe(expected));
