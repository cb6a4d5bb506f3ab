/*
 * Drives the benefits screens through the rendered app, with canned answers in place of the back
 * end. Each test opens one screen through a shared helper, acts as a member would, and checks what
 * is visible, where the focus goes or which calls went out. The cases centre on awkward moments:
 * failed requests, a save that never ends, a double press and plans held by a vendor.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { BenefitsWrapper } from '@app/features/benefits/BenefitsWrapper';
import { AppUrl, Benefits, Brand, SourceSystem } from '@core/models';
import { delay } from '@core/utils';
import { accessibility } from '@platform/accessibility';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { BenefitsFeatures, Screen } from './contract';
import { contract, coverage, coverageType, eligibilityOf, type PlanHolder } from './mocks/plan';

const { DENTAL, MEDICAL, SUPPLEMENTAL } = Benefits.CoverageTypeCode;
const { SURNEL, WDS } = Benefits.VendorName;
const medical = { coverageCode: MEDICAL, coverageKey: 'c1001-MED' };

/**
 * Options are spread last, so a test can replace even the defaults set here.
 */
const open = (name: Screen, params: object, options?: Parameters<typeof renderScreen>[1]) =>
  renderScreen(<BenefitsWrapper />, { hosted: true, params: { params, screen: name }, ...options });

/**
 * Waits for the text to appear, so a chain of presses needs no waiting of its own between screens.
 */
const press = async (name: string | RegExp) => userEvent.press(await screen.findByText(name));

test('a confirmation that cannot be sent stays in its drawer, still ticked', async () => {
  const answers = {
    GET_BENEFIT_ENABLE_STATUS: { selfConfirmationStatus: 'UNHEARD_OF' },
    SUBMIT_SELF_CONFIRMATION: httpError(500),
  };
  await open(Screen.NSS_BENEFIT_DETAILS, { ...medical, planType: SUPPLEMENTAL, title: 'Healthy Meals' }, { answers });
  await press('Check Benefit Status');
  await userEvent.press(await screen.findByRole('checkbox'));
  await press('Submit');
  expect(await screen.findByText(/couldn’t send your confirmation/)).toBeVisible();
  // The tick must outlive the failure, so that the member can submit again without starting over.
  expect(screen.getByRole('checkbox')).toBeChecked();
  expect(screen.queryByText('Submitted')).toBeNull();
});

describe('search', () => {
  test('a failed search loads again, and says in Spanish what is not covered', async () => {
    // Kept in a variable because the test changes it later: it relies on the answers being looked
    // up at the time of each call.
    const answers: CannedAnswers = { GET_NLP_BENEFIT_SUMMARY: httpError(500) };
    await open(Screen.BENEFIT_SUMMARY, medical, { answers, language: 'ES' });
    await userEvent.type(await screen.findByTestId('benefits.search.input'), 'massage', { submitEditing: true });
    // Accepts several wordings, such as 'Volver a intentar' or 'Intenta de nuevo', as long as the
    // text ends there.
    const retry = await screen.findByText(/intent(ar|a)( de nuevo)?$/i);
    // From here on the search no longer gets the 500, so the retry can succeed.
    delete answers.GET_NLP_BENEFIT_SUMMARY;
    await userEvent.press(retry);
    expect(await screen.findByText('Sin cobertura')).toBeVisible();
  });

  test('whoever unticks a filter stays at its box, and only a removed chip hands on the focus', async () => {
    await open(Screen.BENEFIT_SUMMARY, medical);
    await userEvent.type(await screen.findByTestId('benefits.search.input'), 'massage', { submitEditing: true });
    await press(/^Filter \(/);
    // Fetched while still ticked, since the query asks for a checked box and would not find it
    // afterwards.
    const untick = await screen.findByRole('checkbox', { checked: true, name: 'In Network' });
    await userEvent.press(await screen.findByRole('checkbox', { name: 'Home' }));
    // The spy is set only now, so focus moves caused by opening the drawer or ticking Home are not
    // counted.
    const focus = jest.spyOn(accessibility, 'focus');
    await userEvent.press(untick);
    // waitFor would pass at once on a count of 0, so a fixed half second gives a late focus move
    // the time to show itself.
    await act(() => delay(500));
    expect(focus.mock.calls.length).toBe(0);
    // getByRole throws on more than one match, so this also shows that a single delete button is
    // left.
    await userEvent.press(screen.getByRole('button', { name: /delete/i }));
    await waitFor(() => expect(focus.mock.calls.length).toBe(1));
  });

  test('a procedure leads to Find Care once the member confirms', async () => {
    const features = [BenefitsFeatures.BENEFIT_NATURAL_SEARCH_FIND_CARE_LINK];
    const { navigationHandler } = await open(Screen.BENEFIT_SUMMARY, medical, { features });
    await press('Browse by Category');
    // `\s` also matches a line break or a non-breaking space between the two words.
    await press(/^Therapy\sServices$/);
    await press('View Procedures');
    await press('Physical Therapy, first appointment');
    // Checked before Continue, to show that choosing the procedure does not leave the app's screen
    // by itself.
    expect(navigationHandler.linkTo).not.toHaveBeenCalled();
    await press('Continue');
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({
      action: AppUrl.FIND_CARE_SEARCH,
      params: { procedureCode: 'physical-therapy' },
    });
  });
});

describe('dental benefits that a vendor holds', () => {
  const holder: PlanHolder = {
    brand: Brand.XEV,
    dateOfBirth: '1980-01-01',
    dependents: [],
    firstName: 'Ana',
    groupId: 'G1',
    hcid: 'XEV1',
    lastName: 'Ruiz',
    mbrUid: 'c1001',
    planName: 'Dental',
  };
  const link = 'View dental benefit information.';

  // Each row gives the title, changes to the holder, vendors, plan indicators and the text to
  // expect.
  test.each([
    ['the subscriber gets the link', {}, [SURNEL], [], link],
    ['a dependant is sent to Member Services', { mbrUid: 'c9' }, [SURNEL], [], /aren’t available online/],
    [
      'a suppressed contract says so',
      {},
      [SURNEL],
      [Benefits.PlanIndicator.SUPPRESS_DDS_ELIGIBILITY],
      /unavailable for display online/,
    ],
    ['a second vendor brings the benefits back', {}, [SURNEL, WDS], [], 'Covered Services'],
  ])('%s', async (_case, fields, vendors, planIndicators, expected) => {
    // The row's fields win over the holder's. With mbrUid 'c9' the subscriber is no longer the
    // signed-in member, whose primaryId stays 'c1001', and that makes the member a dependant.
    const subscriber = { ...holder, ...fields };
    const dental = coverage(subscriber, 'DEN', 'Dental', [
      coverageType(DENTAL, { vendor: vendors.map((vendorNm) => ({ vendorNm })) }),
    ]);
    const contracts = [contract(subscriber, 'Guild', [dental], { planIndicators, sourceSystemId: SourceSystem.CS90 })];
    // Both answers use the same contracts, so eligibility and coverage period cannot disagree.
    const answers = {
      GET_BENEFITS_ELIGIBILITY: eligibilityOf(contracts),
      GET_COVERAGE_PERIOD: { eligibility: contracts },
    };
    await open(
      Screen.BENEFIT_SUMMARY,
      { coverageCode: DENTAL },
      { answers, member: { profile: { primaryId: 'c1001' } } },
    );
    expect(await screen.findByText(expected)).toBeVisible();
    // Covers the rows without a link as well: for 'Covered Services' both sides are false, so a
    // link that showed up next to the benefits would fail the test.
    expect(screen.queryByText(link) !== null).toBe(expected === link);
  });
});

test('an essential extra is chosen once, and its drawer stays open while the choice is being saved', async () => {
  // The promise never settles, which holds the save in progress until the test ends.
  const answers = { INSERT_ESSENTIAL_EXTRAS: () => new Promise(() => {}) };
  const { calls } = await open(Screen.ESSENTIAL_EXTRA_BENEFITS, medical, { answers });
  await userEvent.press(await screen.findByTestId('benefits.extras.TRANSPORTATION'));
  await press('Choose This Benefit');
  // The element is looked up once and kept, so that both presses hit the same button.
  const confirm = await screen.findByText('Confirm');
  // The second press comes before the popup has gone.
  await act(() => void Promise.all([fireEvent.press(confirm), fireEvent.press(confirm)]));
  // Two presses, one call: the choice must not be sent twice.
  expect(calls('INSERT_ESSENTIAL_EXTRAS')).toHaveLength(1);
  // Pressing close while the save is pending must change nothing, which the next line shows by
  // finding the button again.
  await userEvent.press(screen.getByTestId('drawerClosebutton'));
  expect(screen.getByTestId('drawerClosebutton')).toBeVisible();
});
