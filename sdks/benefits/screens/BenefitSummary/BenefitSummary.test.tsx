/*
 * Runs the summary and supplemental benefits screens inside the whole benefits feature, with
 * canned service answers in place of a server. The tests go through what a member sees and
 * presses: choice of member, plan progress, carryover, pharmacy tiers, next year's documents and
 * the flex card alert. Each one overrides just the answers, features or date that it depends on.
 * Shared fixtures describe a Medicare member with a single medical coverage.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { BenefitsWrapper } from '@app/features/benefits/BenefitsWrapper';
import { storage, StorageNamespace } from '@app/storage';
import { AppUrl, Benefits, MemberUnit, Profile, SourceSystem } from '@core/models';
import { links } from '@platform/links';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { BenefitsFeatures, Screen } from '../../contract';
import { contract, coverage, coverageType, eligibilityOf, medicalCoverage, type PlanHolder } from '../../mocks/plan';

const { MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;
const medical = { coverageCode: MEDICAL, coverageKey: 'c1001-MED' };

/**
 * The target screen and its params are nested, because the wrapper is what gets rendered and it
 * has to pass them on to its own navigator. Options may bring canned answers and features.
 */
const open = (name: Screen, params: object, options?: Parameters<typeof renderScreen>[1]) =>
  renderScreen(<BenefitsWrapper />, { hosted: true, params: { params, screen: name }, ...options });

/**
 * A holder without dependents, so there is no family to choose. Another test spreads this object
 * and adds a dependent.
 */
const senior: PlanHolder = {
  dateOfBirth: '1950-01-01',
  dependents: [],
  firstName: 'Walter',
  groupId: 'G1',
  hcid: 'MLV1',
  lastName: 'Brandt',
  mbrUid: 'c1001',
  memberUnit: MemberUnit.SENIOR_INDIVIDUAL,
  planName: 'Advantage HMO',
};
const contracts = [
  contract(senior, 'Medicare', [medicalCoverage(senior)], {
    planIndicators: [Benefits.PlanIndicator.MEDICARE_ADVANTAGE],
    sourceSystemId: SourceSystem.HARVEX,
  }),
];
/**
 * Eligibility and coverage period are answered from the same contracts, so that the two agree
 * about which coverages exist.
 */
const medicare = {
  GET_BENEFITS_ELIGIBILITY: eligibilityOf(contracts),
  GET_COVERAGE_PERIOD: { eligibility: contracts },
};

/**
 * An annual notice preference whose only contact method is mail, for the test that expects the
 * offer of electronic delivery.
 */
const noticeByMail = {
  contactMethod: [{ contactTypeCd: { code: Profile.ContactPointSystem.MAIL, name: 'Mail' }, contactUid: 'address-1' }],
  preferenceTypeCd: { code: Profile.PreferenceType.ANNUAL_NOTICE_OF_CHANGE },
};

/**
 * Faked time still moves on with real time, without which waiting queries and presses could hang.
 * Noon without a zone is local time, so the calendar day is the given one wherever the tests run.
 */
const setToday = (date: string) => jest.useFakeTimers({ advanceTimers: true, now: new Date(`${date}T12:00:00`) });

// Runs after a failed test too, so a faked date can't leak into the next one.
afterEach(() => jest.useRealTimers());

test('a summary opened for one member lets the member choose another', async () => {
  // The mbrUid in the params preselects the dependent, not the holder of the plan.
  await open(Screen.BENEFIT_SUMMARY, { ...medical, mbrUid: 'c1002' });
  expect(await screen.findByRole('radio', { checked: true, name: 'Daniel Alvarez' })).toBeVisible();

  await userEvent.press(screen.getByRole('radio', { name: 'Family' }));
  expect(await screen.findByRole('button', { name: 'Family Coinsurance' })).toBeVisible();
  expect(screen.getByRole('radio', { name: 'Family' })).toBeChecked();
  // The deductible is a tracker, so it is not listed again.
  expect(screen.queryByRole('button', { name: 'Family Deductible' })).toBeNull();
});

test('a coverage without figures for the family leaves the choice for the others as it was', async () => {
  // The undefined memberUnit overrides the one spread from senior, and Ida makes this a family of
  // two.
  const holder: PlanHolder = {
    ...senior,
    dependents: [{ dateOfBirth: '1952-01-01', firstName: 'Ida', lastName: 'Brandt', mbrUid: 'c1002' }],
    memberUnit: undefined,
  };
  const types = [coverageType(MEDICAL), coverageType(VISION, { isEmbeddedVision: true })];
  const contracts = [contract(holder, 'Riverbend', [coverage(holder, 'MED', 'PPO', types)])];
  await open(Screen.BENEFIT_SUMMARY, medical, {
    answers: { GET_BENEFITS_ELIGIBILITY: eligibilityOf(contracts), GET_COVERAGE_PERIOD: { eligibility: contracts } },
  });
  const pressTab = async (name: string) => userEvent.press(await screen.findByRole('tab', { name }));
  const isChosen = (name: string) => screen.findByRole('radio', { checked: true, name });
  // Vision falls back to Walter because it has no family choice. Family is chosen again on return
  // to Medical, which shows that the fallback did not overwrite the choice.
  await isChosen('Family');
  await pressTab('Vision');
  await isChosen('Walter Brandt');
  await pressTab('Medical');
  await isChosen('Family');

  // A deliberate choice, unlike the fallback, has to survive the trip to Vision and back.
  await userEvent.press(screen.getByRole('radio', { name: 'Walter Brandt' }));
  await pressTab('Vision');
  await pressTab('Medical');
  await isChosen('Walter Brandt');
});

// The two statuses need different words: 404 means that there is nothing to track, 500 that the
// progress could not be loaded.
test.each([
  [404, /no deductible or out-of-pocket/],
  [500, /can’t show your plan progress/],
])('Medicare plan progress that answers %s says so', async (status, text) => {
  await open(Screen.BENEFIT_SUMMARY, medical, {
    answers: { ...medicare, GET_BENEFIT_PLAN_PROGRESS: httpError(status) },
  });
  expect(await screen.findByTestId('benefits.planProgress.errorMessage')).toHaveTextContent(text);
});

// The remaining amount is "0" in all three rows, so it can't decide the text alone. A limit of 0
// is nothing to meet, 500 of 500 is a limit met, and 1500 of 1500 on an annual maximum means that
// the benefit is used up.
test.each([
  ['OutOfPocketMax', '0', '0', 'You have no out-of-pocket maximum to meet.'],
  ['Deductible', '500', '500', 'Limit met'],
  ['Annual Maximum', '1500', '1500', 'Used up. From here you pay the full cost of care that counts toward it.'],
])('progress of %s with %s of %s says what is so', async (cd, limit, accumulated, text) => {
  const share = {
    accums: [{ accumulated, limit, remaining: '0' }],
    benefitOptionDesc: 'In Network',
    benefitOptionNm: 'INN',
    coverageCd: 'FAMILY',
    coverageLevel: '',
    value: limit,
  };
  const progress = { planProgressReply: { benefit: [{ cd, network: [{ costShare: [share] }] }] } };
  await open(Screen.BENEFIT_SUMMARY, medical, { answers: { GET_BENEFIT_PLAN_PROGRESS: progress } });
  expect(await screen.findByText(text)).toBeVisible();
});

test('a carryover is an amount, whatever the words for its period', async () => {
  // The value mixes the amount with words for the period. The string matcher below compares the
  // whole text, so "$1,250.50" is found only if those words have been removed.
  const costShare = [{ name: 'Individual', value: '$1,250.50 per benefit year.' }];
  const network = [{ benefitOptionDesc: 'In Network', benefitOptionNm: 'CarryoverAmount', costShare }];
  await open(Screen.BENEFIT_SUMMARY, medical, {
    answers: { GET_BENEFIT_SUMMARY: { benefit: [{ cd: 'Carry Over Maximum', network }] } },
  });
  // The pattern is tied to the end alone, which leaves room for words before the name, such as
  // whose amount it is.
  await userEvent.press(await screen.findByRole('button', { name: /Carryover Maximum$/ }));
  expect(await screen.findByText('$1,250.50')).toBeVisible();
});

test('a tier that can’t be had by mail offers no home delivery', async () => {
  // RETAIL is the only channel in the tier, so exactly one block of copay information may appear.
  const copay = { amount: '$10', channel: 'RETAIL', drugType: 'Generic', supply: '30 days' };
  const answers = { GET_PHARMACY_BENEFIT_SUMMARY: { tiers: [{ copays: [copay], tierDesc: 'Tier 1' }] } };
  await open(Screen.BENEFIT_SUMMARY, { ...medical, coverageCode: PHARMACY }, { answers });
  await userEvent.press(await screen.findByText('Tier 1'));
  expect(await screen.findAllByTestId('benefits.pharmacy.copayInformation')).toHaveLength(1);
});

test('failed pharmacy tiers are shown as a failure and load again', async () => {
  const answers: CannedAnswers = { GET_PHARMACY_BENEFIT_SUMMARY: httpError(500) };
  await open(Screen.BENEFIT_SUMMARY, { ...medical, coverageCode: PHARMACY }, { answers });
  const retry = await screen.findByTestId('benefits.pharmacy.retry');

  // The retry depends on the answers being looked up in this same object at each request. Once the
  // entry is gone, the default answer with "Tier 1" applies.
  delete answers.GET_PHARMACY_BENEFIT_SUMMARY;
  await userEvent.press(retry);
  expect(await screen.findByText('Tier 1')).toBeVisible();
});

test('a member who has met every limit is where the plan pays', async () => {
  // The only level is used up, 500 of 500 with 0 remaining, so no limit is left to meet.
  const level = {
    accumulator: { accumulatedAmount: 500, limit: 500, remainingAmount: 0 },
    benefitCode: Benefits.BenefitCode.OUT_OF_POCKET_MAXIMUM,
    description: '',
    familyLimitReached: false,
    name: 'Out-of-Pocket Maximum',
  };
  const planLevels = { members: [], planInfo: { 99: { levels: [level] } } };
  await open(Screen.BENEFIT_SUMMARY, medical, {
    answers: { GET_PLAN_LEVEL_INFORMATION: { planLevels } },
    features: [BenefitsFeatures.SHOW_PLAN_LEVEL_INFO],
  });
  // The caret requires the current phase to begin with these words, not merely to mention them.
  expect(await screen.findByTestId('benefits.progressIndicator.current')).toHaveTextContent(/^Your Plan Pays/);
});

test('a link to a coverage that the member does not have leads to the plans', async () => {
  // The key "ended" belongs to none of the member's coverages, so the summary has nothing to show.
  await open(Screen.BENEFIT_SUMMARY, { ...medical, coverageKey: 'ended' });
  expect(await screen.findByTestId('benefits.landing')).toBeVisible();
});

// The dates sit on both sides of the limit: on 2026-12-07 the documents for 2027 are offered, on
// 2026-12-08 no longer.
describe('next year’s documents', () => {
  test('are offered through the last day of enrollment, with the sign-up for e-mail delivery', async () => {
    setToday('2026-12-07');
    const { navigationHandler } = await open(Screen.BENEFIT_SUMMARY, medical, {
      answers: { ...medicare, GET_COMMUNICATION_PREFERENCES: { memberPreference: [noticeByMail] } },
    });
    await userEvent.press(await screen.findByText('View Documents'));
    expect(await screen.findByText('2027 Plan Information')).toBeOnTheScreen();

    await userEvent.press(await screen.findByText(/^Sign up for electronic delivery/));
    expect(navigationHandler.linkTo).toHaveBeenCalledWith(
      expect.objectContaining({ action: AppUrl.PLAN_NOTIFICATIONS }),
    );
  });

  test('open in the browser if they are web pages', async () => {
    setToday('2026-12-07');
    // The stub resolves at once, so no browser is opened and the address can be checked.
    const openLink = jest.spyOn(links, 'open').mockResolvedValue();
    const document = {
      docDesc: 'Drug List',
      documentTypeCd: 'FORMULARY',
      planType: 'MEDICAL',
      URI: 'https://a.test/1',
    };
    await open(Screen.BENEFIT_SUMMARY, medical, {
      answers: { ...medicare, GET_ANNUAL_NOTICE_OF_CHANGE_DOCUMENTS: { document: [document] } },
    });
    await userEvent.press(await screen.findByText('View Documents'));
    await userEvent.press(await screen.findByText('Drug List'));
    expect(openLink).toHaveBeenCalledWith('https://a.test/1');
  });

  test('are not offered after it', async () => {
    setToday('2026-12-08');
    await open(Screen.BENEFIT_SUMMARY, medical, { answers: medicare });
    // Waiting for the deductible first makes the next check meaningful. On a screen that is still
    // loading, the documents would be absent in any case.
    await screen.findByTestId('benefits.planProgress.deductible');
    expect(screen.queryByText('View Documents')).toBeNull();
  });
});

// The year changes between January and February: 31 January still names 2026, and 1 February
// already names 2027.
test.each([
  ['2026-01-31', /same card in 2026/],
  ['2026-02-01', /same card in 2027/],
])('on %s the flex card alert names the right year', async (today, text) => {
  setToday(today);
  await open(Screen.SUPPLEMENTAL_BENEFITS, medical, { features: [BenefitsFeatures.FLEX_CARD_REUSE_MESSAGE] });
  expect(await screen.findByText(text)).toBeVisible();
});

test('the flex card alert waits until it is known not to have been dismissed', async () => {
  // This promise never settles, which holds the screen in the state where the stored answer is
  // unknown.
  jest.spyOn(storage(StorageNamespace.Benefits), 'getBool').mockReturnValue(new Promise(() => {}));
  await open(Screen.SUPPLEMENTAL_BENEFITS, medical, { features: [BenefitsFeatures.FLEX_CARD_REUSE_MESSAGE] });
  // Proves that the page has been drawn, so the missing alert is not just a matter of timing.
  await screen.findByTestId('benefits.benefitsAndProgramsCard');
  expect(screen.queryByText('Keep your flex card')).toBeNull();
});
