/*
 * Drives the dashboard home through openDashboard with canned back-end answers, and checks what is
 * shown, where presses lead and what is sent. Feature flags choose the widgets of each test.
 * Several tests change their answers object after the screen is up, so that the next request gets
 * a different reply. Navigation, link opening and screen reader focus are observed through mocks
 * and spies.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

import { eventBus, MessageCenterEvent } from '@core/events';
import { AppUrl, Business, Dashboard, Engagement, TolvaStateCode } from '@core/models';
import { delay } from '@core/utils';
import { accessibility } from '@platform/accessibility';
import { links } from '@platform/links';
import { CareFeatures } from '@sdks/care/contract';
import { openDashboard } from '@testing/dashboard';
import { type CannedAnswers, httpError } from '@testing/service';

import { DashboardFeatures as Flag, type Program, Screen } from '../../contract';
import { actionItemsResponse, mockActionItems } from '../../mocks/actionItems';

const { LinkType } = Dashboard.ActionItem;

/**
 * The welcome flag is added for every test. Options are spread last, so a features list in them
 * would replace the whole list, welcome flag included.
 */
const openHome = (
  features: string[],
  options?: Parameters<typeof openDashboard>[0],
  settings?: Parameters<typeof openDashboard>[1],
) => openDashboard({ features: [Flag.WELCOME_DASHBOARD, ...features], ...options }, settings);

/**
 * Waits for the control to appear, and fails if more than one matches the role and name.
 */
const press = async (role: 'button' | 'link' | 'tab', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

/**
 * Wait for this before a getBy query or a check that something is absent, since either could
 * otherwise run before the home is drawn.
 */
const loaded = () => screen.findByTestId('dashboard.actionItems');

// Undoes the spies on links and accessibility, so a stubbed opener does not carry over into the
// next test.
afterEach(() => jest.restoreAllMocks());

test('the header follows the unread count, and opens the ID card and the messages', async () => {
  const { navigationHandler } = await openHome([Flag.ID_CARD, Flag.MESSAGE_CENTER]);
  await loaded();
  // With no count received yet, there is no badge at all.
  expect(screen.queryByTestId('app.dashboard.notificationBadge')).toBeNull();

  await act(() => eventBus.emit(MessageCenterEvent.UNREAD_COUNT, { unreadCount: 150 }));
  expect(screen.getByTestId('app.dashboard.notificationBadge')).toHaveTextContent('150');
  await act(() => eventBus.emit(MessageCenterEvent.UNREAD_COUNT, { unreadCount: 1 }));
  // The exact name proves two things: the second event replaced 150, and a count of one takes the
  // singular.
  await press('button', 'Messages, 1 unread message');
  await press('button', 'ID Card');
  // Comparing the whole call list also fails on an extra navigation or a different order.
  expect(navigationHandler.linkTo.mock.calls).toEqual([
    [{ action: AppUrl.MESSAGE_CENTER_SUMMARY }],
    [{ action: AppUrl.IDCARD_LANDING }],
  ]);
});

describe('action items', () => {
  test('a failed load is not "all caught up", and a retry reaches the back end', async () => {
    const answers: CannedAnswers = { GET_RECOMMENDED_ACTION_ITEMS: httpError(500) };
    await openHome([CareFeatures.CARE_TEAM], { answers });
    const retry = await screen.findByRole('button', { name: /try again/i });
    expect(screen.queryByText("You're all caught up")).toBeNull();
    // Another widget's heading is still there, so the failure stays within the action items.
    expect(screen.getByText('Your health')).toBeVisible();

    // The screen holds this same object, so changing it in place decides what the retry receives.
    answers.GET_RECOMMENDED_ACTION_ITEMS = actionItemsResponse([]);
    await userEvent.press(retry);
    expect(await screen.findByText("You're all caught up")).toBeVisible();
  });

  test('a list that cannot be read again on the way back stays', async () => {
    const answers: CannedAnswers = {};
    // With no answer of its own, the list comes from the shared mocks, which contain 'Go
    // paperless'.
    const { calls, navigation } = await openHome([], { answers });
    expect(await screen.findByText('Go paperless')).toBeVisible();
    answers.GET_RECOMMENDED_ACTION_ITEMS = httpError(503);
    // Going to another screen and back is what triggers the second read.
    await act(async () => navigation.navigate('ScreenUnderTest', { screen: Screen.GENERATIVE_AI }));
    await act(async () => navigation.goBack());
    // Counts only requests made for the home page, so that a read for another destination does not
    // blur the total of two: the first load and the one on return.
    const asked = () =>
      calls('GET_RECOMMENDED_ACTION_ITEMS').filter(({ params }) => params.nbaDestination === 'homepage');
    await waitFor(() => expect(asked()).toHaveLength(2));
    // The request has been made by now, but its failure may not have been handled. This gives it a
    // turn, so the last check cannot pass too early.
    await act(() => delay(0));
    expect(screen.getByText('Go paperless')).toBeVisible();
  });

  test('the past list can be retried by itself', async () => {
    const answers: CannedAnswers = {};
    await openHome([Flag.MANAGE_ALL_ACTION_ITEMS], { answers });
    await press('link', /View all/);
    // Set after the drawer is open, so only the past list meets it. An answer of the wrong shape
    // has to count as a failure just as an HTTP error does.
    answers.GET_RECOMMENDED_ACTION_ITEMS = { wrong: 'shape' };
    await press('tab', 'Past');
    const retry = await screen.findByRole('button', { name: /try again/i });

    answers.GET_RECOMMENDED_ACTION_ITEMS = actionItemsResponse([]);
    await userEvent.press(retry);
    expect(await screen.findByText('No past items')).toBeVisible();
  });

  test('a removal that the back end refuses says so and keeps the item', async () => {
    await openHome([], { answers: { PUBLISH_ACTION_ITEM_EVENT: httpError(500) } });
    await press('button', 'Remove: Go paperless');
    // The first press only asks for confirmation, and this one sends the removal.
    await userEvent.press(await screen.findByTestId('dashboard.actionItem.remove'));
    expect(await screen.findByText("We couldn't remove this item")).toBeVisible();
    await press('button', 'OK');
    // Looked for again after the notice is closed, so the item has outlived the whole exchange.
    expect(await screen.findByText('Go paperless')).toBeVisible();
  });

  test("a screen reader's focus returns to the drawer when its last item is removed", async () => {
    // A single item, so that one removal empties the list.
    const answers: CannedAnswers = { GET_RECOMMENDED_ACTION_ITEMS: actionItemsResponse(mockActionItems().slice(0, 1)) };
    await openHome([Flag.MANAGE_ALL_ACTION_ITEMS], { answers });
    await press('link', /View all/);
    const drawer = within(await screen.findByTestId('dashboard.actionItemsDrawer'));
    await userEvent.press(drawer.getByRole('button', { name: /^Remove:/ }));
    // The spy has no stub, so the real focus call still runs. It is set up just before the removal
    // to leave out earlier moves.
    const focus = jest.spyOn(accessibility, 'focus');

    // Any read after the removal has to find the list empty, or the item would come back.
    answers.GET_RECOMMENDED_ACTION_ITEMS = actionItemsResponse([]);
    await userEvent.press(await screen.findByTestId('dashboard.actionItem.remove'));
    // Focus may move more than once while the dialog closes, so only the last target counts.
    await waitFor(() =>
      expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { children: "You're all caught up" } }),
    );
  });

  test("a screen reader's focus returns to the card when its last item is removed", async () => {
    const answers: CannedAnswers = { GET_RECOMMENDED_ACTION_ITEMS: actionItemsResponse(mockActionItems().slice(0, 1)) };
    // Without the flag for managing all items the removal starts on the card itself, so focus has
    // to land on the card's own message.
    await openHome([], { answers });
    await press('button', /^Remove:/);
    const focus = jest.spyOn(accessibility, 'focus');

    answers.GET_RECOMMENDED_ACTION_ITEMS = actionItemsResponse([]);
    await userEvent.press(await screen.findByTestId('dashboard.actionItem.remove'));
    await waitFor(() =>
      expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { children: "You're all caught up" } }),
    );
  });

  test('outside markup is never run, and an unsafe address is never offered', async () => {
    // Stubbed with a resolved promise so that nothing really opens and the caller can still chain
    // on the result.
    const open = jest.spyOn(links, 'open').mockResolvedValue();
    const item = (header: string, url: string) => ({
      actionId: header,
      body: '<script>steal()</script>Read on',
      header,
      link: { type: LinkType.EXTERNAL_LINK, url },
    });
    // Both items have the external link type and differ only in header and address, so the address
    // alone decides which one is offered.
    const list = [item('Unsafe', 'javascript:steal()'), item('Safe', 'https://a.example/')];
    await openHome([], { answers: { GET_RECOMMENDED_ACTION_ITEMS: actionItemsResponse(list) } });

    // The pattern is case-sensitive and so does not match 'Unsafe'.
    await press('link', /Safe/);
    expect(open.mock.calls).toEqual([['https://a.example/']]);
    // Covers the refused item's header and the text inside the script tag in one check.
    expect(screen.queryByText(/Unsafe|steal/)).toBeNull();
  });

  test('with seeds, a new page is reported as an impression of all that is shown', async () => {
    const { calls } = await openHome([Flag.MANAGE_ALL_ACTION_ITEMS, Flag.DYNAMIC_SEEDS]);
    await press('link', /View all/);
    await press('button', 'Load more');
    // All thirteen mock items are expected, numbered as strings from '1', not just those that the
    // new page added.
    const actionList = mockActionItems().map(({ actionId }, index) => ({
      id: actionId,
      uiDisplayOrder: String(index + 1),
    }));
    // One call exactly, since toMatchObject also compares the length of an array. The id sent is
    // the answer's root response id, not its plain 'response-1'.
    expect(calls('PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT')).toMatchObject([
      { body: { actions: [{ actionList, nbaSubDestination: 'load-more' }], nbaResponseId: 'root-response-1' } },
    ]);
    // The impression must not go out through the single-item event as well.
    expect(calls('PUBLISH_ACTION_ITEM_EVENT')).toEqual([]);
  });
});

test('programs are drawn when the host gives them, and each opens its own way', async () => {
  const ssoNavigationPayload = { ssoType: 'sso', url: 'https://coach.example' };
  const assessmentId = Engagement.ProgramID.BREVANT_HEALTH_RISK_ASSESSMENT_PROGRAM_ID;
  const partner: Program = { hasProgramDetail: true, id: 'Sleep', thirdPartyProgram: true, title: 'Sleep' };
  // Four programs are given and three are expected on screen, so the last one shows where the list
  // is cut.
  const getPrograms = jest.fn(async (): Promise<Program[]> => [
    partner,
    { hasProgramDetail: false, id: assessmentId, ssoNavigationPayload, title: 'Assessment' },
    { hasProgramDetail: false, id: 'coach', ssoNavigationPayload, title: 'Coach' },
    { hasProgramDetail: true, id: 'fourth', title: 'Fourth' },
  ]);
  const settings = { engagementService: { getPrograms }, ssoNavigationToEngagementProgram: jest.fn() };
  const { navigationHandler } = await openHome([Flag.DASHBOARD_PROGRAMS], {}, settings);

  // Pressed one after another, because the navigation calls below are compared in order.
  for (const title of ['Sleep', 'Assessment', 'Coach']) await press('link', title);
  expect(screen.queryByText('Fourth')).toBeNull();
  expect(getPrograms.mock.calls).toEqual([[{ prioritizeThirdyParty: true }]]);
  // Three presses give two navigations. The assessment also carries a sign-on payload, yet it goes
  // by its program id, so the id takes precedence. Only the coach uses the host's sign-on
  // function.
  expect(navigationHandler.linkTo.mock.calls.map(([{ params }]) => params)).toEqual([
    { programId: 'Sleep', programType: true, selectedVendorProgram: partner },
    { programId: assessmentId },
  ]);
  expect(settings.ssoNavigationToEngagementProgram).toHaveBeenCalledWith(navigationHandler, ssoNavigationPayload);
});

const VIRTUAL_ACCESS = Flag.BREVANT_HEALTH_PROGRAM_VIRTUAL_ACCESS_PLUS;

// The third row turns on both flags and expects the video card, so virtual access takes
// precedence. For the first row only the PCP filter is fixed, and other parameters may vary.
test.each([
  [
    [Flag.ADVANCE_ACCESS],
    /lower copays/,
    { action: AppUrl.FIND_CARE_SEARCH, params: expect.objectContaining({ deeplinkFilters: ['PCP'] }) },
  ],
  [[VIRTUAL_ACCESS], /by video/, { action: AppUrl.VIRTUAL_CARE_HUB }],
  [[Flag.ADVANCE_ACCESS, VIRTUAL_ACCESS], /by video/, { action: AppUrl.VIRTUAL_CARE_HUB }],
])('with %j the lower-cost card tells of %s and leads there', async (flags, description, link) => {
  const { navigationHandler } = await openHome(flags);
  await loaded();
  expect(screen.getByTestId('dashboard.advanceAccessWidget.description')).toHaveTextContent(description);
  await press('button', 'Find lower-cost care');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith(link);
});

// The heading names what is on offer: challenges with the storefront are headed together, and each
// kind alone has its own title.
test.each([
  [[Flag.CHALLENGES, Flag.STOREFRONT], 'Rewards and challenges'],
  [[Flag.CHALLENGES], 'Challenges'],
  [[Flag.SMART_REWARDS], 'Your rewards'],
])('the incentives of %j are headed "%s"', async (flags, header) => {
  await openHome(flags);
  await loaded();
  expect(screen.getByTestId('dashboard.incentivesWidget.title')).toHaveTextContent(header);
});

test("the District of Columbia's rewards card opens the District's own page", async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  // No extra flags are passed: the business and the member's state are enough to bring up this
  // card.
  await openHome([], { business: Business.TOLVA, member: { state: TolvaStateCode.DC } });
  await loaded();
  await press('button', /Healthy rewards/);
  // Only the page's path is compared, which leaves the rest of the address free to change.
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/healthy-rewards'));
});

test('a link in a notification and a dismissal are each reported, and a third message is not shown', async () => {
  jest.spyOn(links, 'open').mockResolvedValue();
  // The link is part of the message's own markup, so pressing the text follows the anchor.
  const message = (id: string) => ({
    desc: `<a href="https://a.example">Read ${id}</a>`,
    id,
    intent: 'employerMessage',
  });
  const { calls } = await openHome([], {
    answers: { GET_IN_APP_NOTIFICATIONS: { messages: ['a', 'b', 'c'].map(message) } },
  });

  await userEvent.press(await screen.findByText('Read a'));
  // Following the first message's link also retires it, and the next one takes its place.
  await screen.findByText('Read b');
  await press('button', /Close/);
  // Both reports go to the same endpoint, and isLinkClicked and triggerStatus tell a followed link
  // from a dismissal.
  expect(calls('POST_NOTIFICATIONS_FEEDBACK')).toMatchObject([
    { body: { isLinkClicked: true, msgId: 'a', triggerStatus: 'IAActUpn' } },
    { body: { isLinkClicked: false, msgId: 'b', triggerStatus: 'IADsmss' } },
  ]);
  // The answer held three messages, so 'c' is missing because of a limit of two, not for want of
  // data.
  expect(screen.queryByText('Read c')).toBeNull();
});
