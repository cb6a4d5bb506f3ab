/*
 * Drives the home screen through its rendered output, with feature flags, host services and canned
 * endpoint answers handed to openDashboard. The flags decide which layout comes up: without
 * WELCOME_DASHBOARD it is the legacy one. Checks look at visible text, at the links the host is
 * asked to follow and at the calls sent to endpoints, which are addressed by their names in the
 * endpoint table.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { AppUrl, Benefits, Business } from '@core/models';
import { contract, coverage, coverageType } from '@sdks/benefits/mocks/plan';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { openDashboard } from '@testing/dashboard';
import { httpError } from '@testing/service';

import { type ChatbotIntervention, DashboardFeatures as Flag, type Program } from '../../contract';
import type { DashboardSDKConfig } from '../../DashboardContext';

const ASSISTANT = [Flag.GENERATIVE_AI, Flag.GENERATIVE_AI_LANDING_PAGE_MOBILE];

/**
 * Waits for the element before pressing, so steps can be chained without waits of their own. It
 * rejects, and fails the test, when nothing matches in time.
 */
const press = async (role: 'button' | 'link', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

/**
 * Stands in for the host's engagement service. Called without titles it gives an empty list, which
 * is not the same as having no service: useHomeWidgets drops the programs widget when the service
 * is undefined.
 */
const programs = (...titles: string[]) => ({
  engagementService: {
    // The title doubles as the id, which lets a test check the link's programId by the name it
    // pressed.
    getPrograms: async (): Promise<Program[]> => titles.map((title) => ({ hasProgramDetail: true, id: title, title })),
  },
});

describe('the assistant', () => {
  test('lists the first three programs that the host gives', async () => {
    const features = [...ASSISTANT, Flag.DASHBOARD_PROGRAMS];
    // Four programs go in and three cards are expected, so 'Cook' is the one left out.
    const { navigationHandler } = await openDashboard({ features }, programs('Sleep', 'Walk', 'Quit', 'Cook'));
    await press('link', 'My programs');
    expect(await screen.findAllByTestId('dashboard.genAiBottomWidget.programCard')).toHaveLength(3);
    await userEvent.press(screen.getByText('Walk'));
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({
      action: AppUrl.PROGRAMS_DETAILS,
      params: { programId: 'Walk' },
    });
  });

  test('keeps working when its suggestions, history and progress fail, and without programs', async () => {
    // Three separate requests fail at once, and the suggested question and the progress heading
    // must still be there.
    const answers = {
      GET_GENAI_BENEFIT_DETAILS: httpError(500),
      GET_GENAI_PROMPT_HISTORY: httpError(500),
      GET_RECOMMENDED_ACTION_ITEMS: httpError(500),
    };
    await openDashboard({ answers, features: [...ASSISTANT, Flag.DASHBOARD_PROGRAMS] }, programs());
    expect(await screen.findByText('Who is on my care team?')).toBeVisible();
    expect(screen.getByText('Plan progress')).toBeVisible();
    await press('link', 'My programs');
    expect(await screen.findByText("We can't show your programs right now.")).toBeVisible();
  });

  test("the chatbot's offer opens the chat flow with its agent", async () => {
    // Does nothing until the dashboard subscribes and onIntervention puts the real listener in its
    // place.
    let offer = (_intervention: ChatbotIntervention) => {};
    // Draws nothing but records its props, from which the last check reads the parameters.
    const webview = jest.fn<null, [{ params?: object }]>(() => null);
    const assistantChatbot: DashboardSDKConfig['assistantChatbot'] = {
      onIntervention(listener) {
        offer = listener;
        return () => {};
      },
    };
    await openDashboard({ features: ASSISTANT }, { assistantChatbot, webview });
    // Waits for the page first, since an offer made before the subscription would reach the empty
    // function and be lost.
    await screen.findByText('Who is on my care team?');
    // The offer comes from outside React, so act is needed to have its state updates applied
    // before the next step.
    await act(() => offer({ agentID: 'a7', appUrl: AppUrl.DASHBOARD, message: 'Sam can help.' }));
    await press('button', /Sam can help/);

    // The drawer gets five seconds, as the default wait is one second.
    await screen.findByTestId('dashboard.genAiQueryResultDrawer', {}, { timeout: 5000 });
    // Compared as a string, so the order of the keys counts. The offer's message is not among
    // them.
    const liveAgent = JSON.stringify({ agentID: 'a7', appUrl: AppUrl.DASHBOARD, isChatFlow: true });
    expect(webview.mock.lastCall?.[0].params).toMatchObject({ liveAgent, query: '' });
  });
});

test('without a pharmacy benefit the care guide has four steps', async () => {
  const { calls } = await openDashboard({ features: [Flag.WELCOME_DASHBOARD, Flag.ONBOARDING_MEDICARE] });
  await userEvent.press(await screen.findByTestId('dashboard.onboardingGuideAlert.link'));
  // 'Get started' leads to the first step and each 'Next' one further, so three of them reach step
  // 4 of 4. Each press waits for its button and must run in sequence.
  for (const title of ['Get started', 'Next', 'Next', 'Next']) await press('button', title);
  expect(await screen.findByText('Step 4 of 4')).toBeVisible();
  await press('button', 'Finish');
  expect(calls('SUBMIT_CARE_GUIDE')).toHaveLength(1);
});

// The submit promise never settles, which keeps the finish under way when 'Close' is pressed. A
// second call would mean that closing had sent a report of its own.
test('closing the care guide while it is being finished does not take the finish back', async () => {
  const { calls } = await openDashboard({
    answers: { SUBMIT_CARE_GUIDE: () => new Promise(() => {}) },
    features: [Flag.WELCOME_DASHBOARD, Flag.ONBOARDING_MEDICARE],
  });
  await userEvent.press(await screen.findByTestId('dashboard.onboardingGuideAlert.link'));
  for (const title of ['Get started', 'Next', 'Next', 'Next', 'Finish', 'Close']) await press('button', title);
  expect(calls('SUBMIT_CARE_GUIDE')).toHaveLength(1);
});

describe('the legacy home', () => {
  test('shows two of the programs that the host gives', async () => {
    await openDashboard({ features: [Flag.DASHBOARD_PROGRAMS] }, programs('Sleep', 'Walk', 'Quit'));
    await screen.findByTestId('dashboard.actionItems');
    expect(await screen.findAllByTestId('dashboard.programs.card')).toHaveLength(2);
  });

  // The pattern fixes the order of the slides as well as the amounts: family, then Ben, then Ana,
  // although Ana comes first in the member list. Names arrive as 'ANA' and 'ben' and are shown in
  // title case.
  test("shows the family's usage first, only in network, and a maximum without a limit as unlimited", async () => {
    // Makes one cost share with an entry per member code. With a limit of 1500 and 120.5 used, no
    // remaining amount is sent, so the $1,379.50 on screen has to be worked out.
    const share = (benefitOptionNm: string, value: string, ...memberCodes: string[]) => ({
      accums: memberCodes.map((mbrCd) => ({
        accumulated: '120.5',
        limit: value,
        mbrCd,
        // Back ends leave out what can be worked out.
        remaining: value === 'Unlimited' ? value : undefined,
      })),
      benefitOptionDesc: benefitOptionNm,
      benefitOptionNm,
      coverageCd: 'any',
      coverageLevel: 'any',
      value,
    });
    const progress = {
      planProgressReply: {
        benefit: [
          {
            cd: 'OutOfPocketMax',
            network: [
              { costShare: [share('OON', '9000', ''), share('INN', '1500', '9', '10'), share('INN', 'Unlimited', '')] },
            ],
          },
        ],
        member: [
          { dob: '1980-01-01', firstNm: 'ANA', lastNm: 'Ruiz', mbrCd: '9' },
          { dob: '1980-01-01', firstNm: 'ben', lastNm: 'Ruiz', mbrCd: '10' },
        ],
      },
    };
    // Both progress endpoints give the same reply, so the test holds whichever of them is asked.
    const answers = { GET_BENEFIT_PLAN_PROGRESS: progress, GET_NSS_PLAN_PROGRESS: progress };
    await openDashboard({ answers, features: [ChatbotFeatures.BENEFITS] });

    const swiper = await screen.findByTestId('dashboard.planProgressSwiper');
    expect(swiper).toHaveTextContent(
      /^Family Medical.*Unlimited.*\$120\.50.*Ben's Medical.*\$1,500.*\$1,379\.50remaining.*Ana's/,
    );
    // NaN would show that 'Unlimited' had been used as a number, and 9,000 that the OON share had
    // got in.
    expect(swiper).not.toHaveTextContent(/NaN|9,000/);
  });

  test('counts a limit as met for everyone once the family has met it, and tells when the plan begins', async () => {
    const share = (coverageCd: string, accumulated: string, remaining: string, mbrCd = '') => ({
      accums: [{ accumulated, limit: '1000', mbrCd, remaining }],
      benefitOptionDesc: 'In Network',
      benefitOptionNm: 'INN',
      coverageCd,
      coverageLevel: '',
      value: '1000',
    });
    // The family has used 1000 of 1000, while Ana has used 400 and her own entry still says 600
    // remaining. The slide must show $400.00 spent and $0.00 remaining.
    const costShare = [share('FAMILY', '1000', '0'), share('INDIVIDUAL', '400', '600', '9')];
    const progress = {
      planProgressReply: {
        benefit: [{ cd: 'Deductible', network: [{ costShare }] }],
        member: [{ dob: '1980-01-01', firstNm: 'Ana', lastNm: 'Ruiz', mbrCd: '9' }],
      },
    };
    // Has the name and birth date of the member in the progress reply. Those are what the two
    // replies have in common, as their member codes differ.
    const holder = {
      dateOfBirth: '1980-01-01',
      dependents: [],
      firstName: 'Ana',
      groupId: 'G1',
      hcid: 'H1',
      lastName: 'Ruiz',
      mbrUid: 'c1001',
      planName: 'PPO',
    };
    const medical = coverage(holder, 'MED', 'PPO', [coverageType(Benefits.CoverageTypeCode.MEDICAL)]);
    const inactive = { code: Benefits.CoverageStatus.INACTIVE };
    // A start this far ahead stays in the future whenever the test runs. It is shown with a
    // two-digit year, hence 99.
    const future = { ...medical, effectiveDt: '2999-01-01', statusCd: inactive, terminationDt: '' };
    const answers = {
      GET_BENEFIT_PLAN_PROGRESS: progress,
      GET_COVERAGE_PERIOD: { eligibility: [contract(holder, 'Guild', [future])] },
      GET_NSS_PLAN_PROGRESS: progress,
    };
    await openDashboard({ answers, features: [ChatbotFeatures.BENEFITS] });
    const swiper = await screen.findByTestId('dashboard.planProgressSwiper');
    expect(swiper).toHaveTextContent(/Ana's Medical.*Begins 01\/01\/99.*\$400\.00spent\$0\.00remaining/);
  });

  test('promises no plan usage on the line that has none', async () => {
    await openDashboard({ business: Business.TOLVA, features: [ChatbotFeatures.BENEFITS, ChatbotFeatures.CLAIMS] });
    // Waits for the claims first, because the absence check below would also pass on a page that
    // has not loaded.
    expect(await screen.findByText('Recent claims')).toBeVisible();
    expect(screen.queryByText('Your plan usage')).toBeNull();
  });
});
