/*
 * Tests the care-gap screens through the app's own wrapper, with service answers replaced per
 * test. The first tests press buttons on a card and check what is sent, read again and opened. The
 * later ones cover a message without a link, a refused update, missing lists and the row texts in
 * the tabs.
 */
import { screen, userEvent, within } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { CareGapWrapper } from '@app/features/caregaps/CareGapWrapper';
import { AppUrl } from '@core/models';
import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import { Screen } from './contract';

/**
 * A button's accessible name is its label, a colon and the message title, so the pattern is
 * anchored at the start and ends with the colon. The search stays within the flu-shot card.
 */
const pressOnCard = async (name: string) =>
  userEvent.press(
    within(await screen.findByTestId('careGap.card.flu-shot')).getByRole('button', { name: new RegExp(`^${name}: `) }),
  );

// The columns are the button, the action word sent, the response id sent and the links opened
// afterwards. Only the first answer leads anywhere.
test.each([
  ['See my checklist', 'Acknowledged', '131', [AppUrl.PREVENTIVE_CARE_GUIDE]],
  ['Save for later', 'Bookmarked', '1', []],
  ['Archive', 'Archived', '3', []],
])('"%s" reports %s and reads the list again', async (button, actionTaken, fdbkResponseId, links) => {
  const { calls, navigationHandler } = await renderScreen(<CareGapWrapper />, {
    answers: { GET_PERSONALIZATION_SESSION_ID: { personalizedSessionId: 'session-7' } },
  });
  await pressOnCard(button);
  // Matching against an array of one also checks that exactly one update was sent.
  expect(calls('CARE_GAP_UPDATE_MESSAGE')).toMatchObject([
    { body: { actionTaken, fdbkResponseId, personalizedSessionId: 'session-7', ruleID: 'R4101' } },
  ]);
  // One read when the screen opens and one after the answer.
  expect(calls('CARE_GAP_PENDING_MESSAGES')).toHaveLength(2);
  expect(navigationHandler.linkTo.mock.calls.map(([{ action }]) => action)).toEqual(links);
});

test('a message that leads nowhere can only be kept or archived', async () => {
  // The address is a single space rather than missing, so this also covers blank text counting as
  // no link.
  const flu = {
    messageId: 'flu-shot',
    status: 'Open',
    title: 'Time for your flu shot',
    webUrl: ' ',
  };
  await renderScreen(<CareGapWrapper />, {
    answers: { CARE_GAP_PENDING_MESSAGES: { messageInfo: { availableMessages: [flu] } } },
  });
  const buttons = within(await screen.findByTestId('careGap.card.flu-shot')).getAllByRole('button');
  // The order matters too: saving comes before archiving, and no acknowledging button precedes
  // them.
  expect(buttons.map((button) => button.props.accessibilityLabel)).toEqual([
    'Save for later: Time for your flu shot',
    'Archive: Time for your flu shot',
  ]);
});

test('a refusal is shown as a failure', async () => {
  await renderScreen(<CareGapWrapper />, { answers: { CARE_GAP_UPDATE_MESSAGE: httpError(400) } });
  await pressOnCard('Archive');
  // The Okay button stands for the error message here.
  expect(await screen.findByRole('button', { name: 'Okay' })).toBeOnTheScreen();
});

test('lists that the answer leaves out are empty', async () => {
  // The messageInfo object is present but has no lists in it, and the tabs must still appear.
  await renderScreen(<CareGapWrapper />, {
    answers: { CARE_GAP_MESSAGES: { messageInfo: {} } },
    params: { screen: Screen.TABPAGE },
  });
  expect(await screen.findByRole('tab', { name: 'Completed' })).toBeOnTheScreen();
});

test('a row says when it was answered, or that it no longer applies', async () => {
  await renderScreen(
    <GestureHandlerRootView>
      <CareGapWrapper />
    </GestureHandlerRootView>,
    { params: { screen: Screen.TABPAGE } },
  );
  expect(await screen.findByTestId('careGap.tabs.row.flu-shot')).toHaveTextContent('Time for your flu shot');
  // Anchored at the end, so the date must be the last text in the row.
  expect(screen.getByTestId('careGap.tabs.row.hearing-test')).toHaveTextContent(/Saved: 01\/05\/2026$/);
  // The cholesterol row is looked up only after switching to the Completed tab.
  await userEvent.press(screen.getByRole('tab', { name: 'Completed' }));
  expect(screen.getByTestId('careGap.tabs.row.cholesterol-test')).toHaveTextContent(/no longer applies/);
});
