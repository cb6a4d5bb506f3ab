/*
 * Drives the rendered chat with canned service answers, and checks what the member sees and what
 * SEND_MESSAGE carried. Most tests go through `open`, which puts the given blocks into the answer
 * to REFRESH_CONVERSATION; two render by themselves because they also need an answer to
 * CREATE_CONVERSATION_ID. Several tests write new answers into the object they passed in, and rely
 * on later requests picking them up.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { AppEvent, eventBus } from '@core/events';
import { Chat } from '@core/models';
import { files } from '@platform/files';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { ChatbotNavigator } from './ChatbotNavigator';
import { ChatbotFeatures } from './contract';
import { ChatbotBackground } from './hooks/background/ChatbotBackground';
import { type BlockDTO, BlockKitTypeDTO as Type } from './services/wire';
import { ChatbotNavigationTag as Tag } from './utils/navigationTags';

/**
 * Blocks do not appear at once, so a lookup may take up to four seconds before it fails.
 */
const WAIT = { timeout: 4_000 };
const button = (name: string | RegExp) => screen.findByRole('button', { name }, WAIT);
const press = async (name: string | RegExp) => userEvent.press(await button(name));

/** Opens the chat with one answer of the bot, after which it is silent. */
async function open(...uiBlocks: BlockDTO[]) {
  const answers: CannedAnswers = { REFRESH_CONVERSATION: { uiBlocks } };
  const view = await renderScreen(
    <>
      <ChatbotBackground />
      <ChatbotNavigator />
    </>,
    { answers, features: [ChatbotFeatures.CHATBOT], hosted: true },
  );
  // `sent` looks at the calls when it is called, not when the chat opens, so it gives the newest
  // message so far, or undefined if none went.
  return { ...view, answers, sent: () => view.calls('SEND_MESSAGE').at(-1)?.body };
}

test('choices come a page at a time, and one without a destination is left out', async () => {
  const elements = ['One', 'Two', 'Three'].map((text) => ({ text: { text }, value: text.toLowerCase() }));
  const nowhere = { appurl: 'GO_TO_NOWHERE', text: { text: 'Nowhere' } };
  // The dead choice stands first on purpose: if it took one of the two places on the page, Two
  // would not show yet.
  const { sent } = await open({ type: Type.ACTIONS, elements: [nowhere, ...elements], pageSize: 2 });
  await button('Two');
  expect(screen.queryByRole('button', { name: /Three|Nowhere/ })).toBeNull();
  await press('More options');
  await press('Three');
  // A choice that has been made is no longer offered.
  expect(screen.queryByRole('button', { name: 'Three' })).toBeNull();
  expect(sent()).toMatchObject({ messages: [{ text: 'Three', value: 'three' }] });
});

test('a choice that could not be sent means the same when it is sent from the input', async () => {
  const elements = ['4:30 PM', '5 PM'].map((text) => ({ text: { text }, value: `call today ${text}` }));
  const { answers, sent } = await open({ type: Type.ACTIONS, elements });
  // Set only after opening, so that the message of the choice is what fails.
  answers.SEND_MESSAGE = httpError(500);
  await press('4:30 PM');
  const field = screen.getByLabelText('Your message');
  // Only the label comes back to the field. The value behind it is not shown, yet must go along
  // when the label is sent unchanged.
  await waitFor(() => expect(field).toHaveDisplayValue('4:30 PM'));
  answers.SEND_MESSAGE = {};
  await press('Send');
  await waitFor(() => expect(sent()).toMatchObject({ messages: [{ text: '4:30 PM', value: 'call today 4:30 PM' }] }));
  expect(field).toHaveDisplayValue('');
});

test('a panel finds choices, takes several and sends them as one answer', async () => {
  const items = ['Atorvastatin', 'Lisinopril', 'Metformin'].map((text) => ({ text, value: text }));
  const { sent } = await open({
    type: Type.PANEL_LIST,
    filtering: 'alpha',
    items,
    multi: true,
    submitButtonText: 'Look up',
  });
  // Nothing is ticked yet, so there is nothing to send.
  expect(await button('Look up')).toBeDisabled();
  await userEvent.press(screen.getByRole('checkbox', { name: 'Metformin' }));
  await userEvent.type(screen.getByLabelText('Search the list'), 'lis');
  expect(screen.queryByRole('checkbox', { name: 'Atorvastatin' })).toBeNull();
  await userEvent.press(screen.getByRole('checkbox', { name: 'Lisinopril' }));
  await press('Look up');
  // Metformin comes first because it was ticked first, although it stands last in the items. Its
  // tick also outlives the search, as "lis" does not match it.
  expect(sent()).toMatchObject({ messages: [{ value: 'Metformin, Lisinopril' }] });
});

test('a mark on a scale of numbers is sent', async () => {
  // The marks are numbers here, but text and value must both go out as strings.
  const items = [1, 2, 3].map((mark) => ({ text: mark, value: mark }));
  const { sent } = await open({ type: Type.PANEL_SURVEY, items, title: 'How was it?' });
  await press('3');
  expect(sent()).toMatchObject({ messages: [{ text: '3', value: '3' }] });
});

test('an ID card turns, opens large and leads to where it can be sent from', async () => {
  // There is an address for email and none for fax, so only the email button may appear.
  const idcard = { backImgBase64String: 'b', emailUrl: Tag.GO_TO_IDCARD_EMAIL, frontImgBase64String: 'f' };
  const { navigationHandler } = await open({ type: Type.INLINE_ID_CARD, contentData: { idcard } });
  await press('Enlarge your ID card');
  expect(await button('Close your ID card')).toBeVisible();
  await press('Close your ID card');
  await press('Email your ID card');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith(expect.objectContaining({ backToPrevious: false }));
  expect(screen.queryByRole('button', { name: 'Fax your ID card' })).toBeNull();
});

test('a claim shows its day and its amount in whatever form they come', async () => {
  const claims = [
    { claimStartDt: '2024-07-03T00:00:00Z', memberResponsibilityAmt: 1234.5 },
    { claimStartDt: '07/04/2024', memberResponsibilityAmt: '$20.00' },
    { memberResponsibilityAmt: 0 },
    { memberResponsibilityAmt: '' },
  ];
  await open({ type: Type.INLINE_CLAIMS, contentData: { claims } });
  // The first date is midnight UTC and must stay July 3; read in a time zone behind UTC it would
  // turn into July 2.
  for (const text of ['07/03/2024', '$1,234.50', '07/04/2024', '$20.00', '$0.00']) {
    await screen.findByText(text, undefined, WAIT);
  }
  // Four claims give three labels: 1234.5, "$20.00" and 0 are amounts, the empty string is not. A
  // plain truthiness check would drop the zero as well and leave two.
  expect(screen.getAllByText('You may owe')).toHaveLength(3);
});

test('a statement that cannot be saved says so', async () => {
  // The file comes from the block itself, so a failing write is enough to make the download fail.
  jest.spyOn(files, 'write').mockRejectedValue(new Error('disk full'));
  await open({ type: Type.INLINE_EOB, contentData: { eob: { clmId: '12', eobBase64String: 'JVBERi0=' } } });
  expect(await screen.findByText('Claim EOB #12', undefined, WAIT)).toBeVisible();
  await press('Download');
  expect(fakeDevice.alerts).toMatchObject([{ title: 'We couldn’t save your document' }]);
});

test('the Send key sends what the keyboard makes of the last word, and leaves the field empty', async () => {
  const { sent } = await open({ type: Type.ACTIONS, elements: [{ text: { text: 'One' }, value: 'one' }] });
  await button('One');
  const field = screen.getByLabelText('Your message');
  await fireEvent.changeText(field, 'Show teh');
  // The key is reported before the corrected text arrives. The input waits 50 ms after it and
  // sends what the field holds by then, so "Show the" goes and "Show teh" does not.
  await fireEvent(field, 'submitEditing');
  await fireEvent.changeText(field, 'Show the');
  await waitFor(() => expect(sent()).toMatchObject({ messages: [{ text: 'Show the' }] }), WAIT);
  expect(field).toHaveDisplayValue('');
});

test('in a new language menu and suggestions come again, in place of the old ones or below what has been said', async () => {
  const offer = (text: string) => ({ uiBlocks: [{ type: Type.ACTIONS, elements: [{ text: { text }, value: 'x' }] }] });
  const start = (text: string) => ({
    conversationMetadata: { chatbotNextBestActions: [{ bubbleId: 'x', text, value: 'x' }], conversationId: 'one' },
  });
  // `start` supplies the suggestions and `offer` the menu, so the test can follow the two
  // separately through a change of language.
  const answers = { CREATE_CONVERSATION_ID: start('My claims'), REFRESH_CONVERSATION: offer('Menu') };
  await renderScreen(
    <>
      <ChatbotBackground />
      <ChatbotNavigator />
    </>,
    { answers, features: [ChatbotFeatures.CHATBOT], hosted: true },
  );
  await button('Menu');
  await button('My claims');
  Object.assign(answers, {
    CREATE_CONVERSATION_ID: start('Mis reclamaciones'),
    REFRESH_CONVERSATION: offer('Opciones'),
  });
  await act(() => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES'));
  await button('Opciones');
  await button('Mis reclamaciones');
  // The member has said nothing yet, so the new menu and suggestions replace the old ones.
  expect(screen.queryByText(/^(Menu|My claims)$/)).toBeNull();

  answers.REFRESH_CONVERSATION = offer('Más');
  // Pressing a choice is the first thing the member says. From here on a change of language must
  // keep what was said.
  await press('Opciones');
  await button('Más');
  answers.REFRESH_CONVERSATION = offer('Menu');
  await act(() => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'EN'));
  await button('Menu');
  // "Opciones" stays because the member said it, while "Más" was only an offer and gives way to
  // the new menu.
  expect(screen.getByText('Opciones')).toBeVisible();
  expect(screen.queryByText('Más')).toBeNull();
});

test('the coordinator’s unread messages are not counted on another agent', async () => {
  // The count belongs to this topic, while the agent who has joined below talks about Claims.
  const unreadMessageCount = { topic: 'Care Coordination', unreadMessageCount: 2 };
  const conversationState = Chat.ConversationState.AGENT_JOINED;
  const metadata = { agentName: 'Riley', conversationId: 'live', conversationState, conversationTopic: 'Claims' };
  const answers = {
    CREATE_CONVERSATION_ID: { conversationMetadata: { conversationId: 'one', unreadMessageCount } },
    REFRESH_CONVERSATION: { uiBlocks: [{ type: Type.PANEL_LIVE_AGENT, metadata }] },
  };
  // The coordinator's feature is on, so a missing count cannot be put down to the feature being
  // off.
  const features = [ChatbotFeatures.CHATBOT, ChatbotFeatures.CHAT_CARE_COORDINATOR];
  await renderScreen(
    <>
      <ChatbotBackground />
      <ChatbotNavigator />
    </>,
    { answers, features, hosted: true },
  );
  // The pattern lets other words, such as a count, stand before the label; the exact name then
  // shows that there are none.
  expect(await button(/Go to the newest message$/)).toHaveAccessibleName('Go to the newest message');
});
