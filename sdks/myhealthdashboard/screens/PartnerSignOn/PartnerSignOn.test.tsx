/*
 * Opens the partner sign-on screens through the real navigator and checks where the member ends
 * up. Service answers and features are set per test, and the recorded calls show what was asked.
 * The web view tests read the address from the web view itself, while the coaching app test spies
 * on the opening of links.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { links } from '@platform/links';
import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import { MyHealthDashboardFeatures as Flag, Screen } from '../../contract';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

/**
 * With initial set to false, the navigator keeps its first screen beneath the one named here,
 * which gives a screen something to go back to. The options are spread last, so a test can
 * override the defaults.
 */
const open = (name: Screen, params: object, options: Parameters<typeof renderScreen>[1] = {}) =>
  renderScreen(<MyHealthDashboardNavigator />, {
    hosted: true,
    params: { initial: false, params, screen: name },
    ...options,
  });

/**
 * Waits for the web view, because a screen may show its loading indicator first.
 */
const openedPage = async (): Promise<string> => (await screen.findByTestId('commonui.webview')).props.source.uri;

// The columns are the case, the features, the route's params, the eligibility answer, the expected
// page and how often eligibility is asked for. The 0 in the first row shows that a questionnaire
// flag settles the matter without a request. In the last row displayProgId outweighs programId, so
// the care plan opens although the form's flag is on.
test.each<[string, Flag[], object, unknown, RegExp, number]>([
  ['the form by flag', [Flag.CLINICALQUESTIONNAIRE_MEDICARE_HRA], { programId: 'HRAFORM' }, true, /member\/hraform/, 0],
  [
    'the form for someone eligible',
    [Flag.CARE_COMPASS_MEDICARE_HRA],
    { programId: 'HRAFORM' },
    true,
    /member\/hraform/,
    1,
  ],
  [
    'the care plan for others',
    [Flag.CARE_COMPASS_MEDICARE_HRA],
    { programId: 'HRAFORM' },
    false,
    /member\/careevolution/,
    1,
  ],
  [
    'the care plan for its own link',
    [Flag.CLINICALQUESTIONNAIRE_NON_SNP_HRA],
    { displayProgId: 'YCP', programId: 'HRAFORM' },
    true,
    /member\/careevolution/,
    0,
  ],
])('opens %s', async (_case, features, params, eligible, page, asked) => {
  const { calls } = await open(Screen.CARE_EVOLUTION_SSO, params, {
    answers: { GET_HRA_ELIGIBILITY: { eligible } },
    features,
  });
  expect(await openedPage()).toMatch(page);
  // Checked after the page is there, because by then the eligibility check is over and the count
  // is final.
  expect(calls('GET_HRA_ELIGIBILITY')).toHaveLength(asked);
});

// The status 500 makes the eligibility request fail, and the screen has to fall back to the care
// plan.
test('without an answer about the form the care plan opens', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await open(
    Screen.CARE_EVOLUTION_SSO,
    { programId: 'HRAFORM' },
    {
      answers: { GET_HRA_ELIGIBILITY: httpError(500) },
      features: [Flag.CARE_COMPASS_MEDICARE_HRA],
    },
  );
  expect(await openedPage()).toMatch(/member\/careevolution/);
});

test('the coaching app gets a session of its own each time, and no screen is left', async () => {
  const opened = jest.spyOn(links, 'open').mockResolvedValue(undefined);
  let count = 0;
  // The number rises with each request, so a session reused on the second visit would show up as
  // session-1 twice.
  const answers = { GET_LARK_SESSION: () => ({ encryptedAppId: 'app', encryptedSession: `session-${++count}` }) };
  const { calls, navigation } = await open(Screen.LARK_APP_LINK, { programId: 'DPP' }, { answers });
  await screen.findByTestId('healthDashboard.landing');
  navigation.navigate('ScreenUnderTest', { params: { programId: 'X' }, screen: Screen.LARK_APP_LINK });
  await screen.findByTestId('healthDashboard.landing');
  // The screen leaves without waiting for the link to open, so the landing page alone does not
  // prove that both links were opened.
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(2));
  // The program of each visit decides the app id: DPP has one of its own, while X gets the general
  // one.
  expect(calls('GET_LARK_SESSION').map(({ params }) => params.appId)).toEqual([
    'tavrinlarkdppandroid',
    'tavrinlarkandroid',
  ]);
  expect(opened.mock.calls.map(([url]) => new URL(url).searchParams.get('sid'))).toEqual(['session-1', 'session-2']);
});

// A key of the URL config opens without extraData. A full address needs a plain record beside it,
// and an empty one will do.
test.each([
  ['a page of the portal', { ssoUrl: 'YOUR_CARE_PLAN' }, /member\/your-care-plan/],
  ['an address from the app', { extraData: {}, ssoUrl: 'https://partner.example' }, /partner\.example/],
])('%s opens', async (_case, params, expected) => {
  await open(Screen.PROGRAMS_SSO, params);
  expect(await openedPage()).toMatch(expected);
});

// A key without a value reaches a screen as `null`, and one given twice as a list.
test.each(['{}', null, ['a', 'b']])('an address from a link does not open with %j', async (extraData) => {
  jest.spyOn(console, 'error').mockImplementation();
  await open(Screen.PROGRAMS_SSO, { extraData, ssoUrl: 'https://evil.example' });
  // Comes before the check for the web view, which would otherwise pass simply because nothing had
  // been drawn yet.
  await screen.findByRole('button', { name: /try again/i });
  expect(screen.queryByTestId('commonui.webview')).toBeNull();
});
