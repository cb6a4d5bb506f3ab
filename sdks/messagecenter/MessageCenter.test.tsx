/*
 * Drives the message center through its screens: most tests mount the navigator at one screen with
 * canned service answers, act on it as a member would, then check what is shown or what was sent.
 * One test mounts the feedback questions on their own instead. The tests keep hold of the answers
 * they pass in and change them halfway, so that the same request can succeed at first and fail
 * later, or the other way round. Where the order of replies matters, a promise is held open and
 * resolved by hand.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';

import { AppUrl, Business, type Language, MessageCenter, MimeType } from '@core/models';
import { files } from '@platform/files';
import { pickers } from '@platform/pickers';
import { drugs } from '@sdks/pharmacy/mocks/catalog';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';
import { Button } from '@ui';

import { MessageCenterFeatures, Screen } from './contract';
import { MessageCenterNavigator } from './MessageCenterNavigator';
import { mockDetails, mockSummary } from './mocks';
import { FeedbackQuestion } from './screens/MessageDetail/FeedbackQuestion';

/**
 * Mounts the navigator at one screen. Unless a test says otherwise, the business is commercial,
 * the language is English and all features are on, so a test about a missing feature has to pass
 * its own list.
 */
const open = (
  name: Screen,
  params: object,
  answers: CannedAnswers,
  {
    business = Business.COMMERCIAL,
    features = Object.values(MessageCenterFeatures),
    language = 'EN',
  }: { business?: Business; features?: MessageCenterFeatures[]; language?: Language } = {},
) =>
  renderScreen(<MessageCenterNavigator />, {
    answers,
    business,
    language,
    features,
    params: { screen: name, params },
    hosted: true,
  });

/**
 * `details` replaces fields of the whole conversation and `entry` fields of its first message.
 * `details` is spread last, so a `thread` in it wins over anything in `entry`. The answer is
 * written into the caller's own `answers`, which lets a test replace it after the message has
 * opened.
 */
function openMessage(details: object, entry: object = {}, answers: CannedAnswers = {}, language?: Language) {
  answers.GET_MESSAGE_DETAILS = { ...mockDetails, thread: [{ ...mockDetails.thread[0], ...entry }], ...details };
  const messageSummary = { flagged: false, isChatTranscript: false, uid: mockSummary.uid };
  return open(Screen.MESSAGE_DETAIL, { folderType: MessageCenter.FolderType.INBOX, messageSummary }, answers, {
    language,
  });
}

/**
 * Waits for the button, so it also works for one that appears only after a request or once a
 * drawer has opened.
 */
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

// Without this, the spies on the console, the files and the pickers would carry over into later
// tests, one of which writes a real entry through `files`.
afterEach(() => jest.restoreAllMocks());

test('a first failure offers a retry; a later one keeps the list', async () => {
  const answers: CannedAnswers = { GET_MESSAGE_SUMMARY: { unexpected: true } };
  await open(Screen.SUMMARY, {}, answers);
  await screen.findByText("We couldn't load your messages");
  // With the override gone, the retry gets messages, which the next step needs to find an actions
  // button.
  delete answers.GET_MESSAGE_SUMMARY;
  await press('Try again');

  await press(/^Actions for/);
  // Set only once the list is on screen, so what fails now is a later load and not the first one.
  answers.GET_MESSAGE_SUMMARY = httpError(503);
  await press('Flag');
  expect(await screen.findByRole('button', { name: 'Okay' })).toBeOnTheScreen();
  // An open dialog can hide what lies behind it from queries, so the list is looked for among
  // hidden elements too.
  expect(screen.getByTestId('messagecenter.messageSummary.message', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('without an inbox the first folder that there is opens', async () => {
  const { MESSAGE_CENTER, SENT } = MessageCenterFeatures;
  await open(Screen.SUMMARY, {}, {}, { features: [MESSAGE_CENTER, SENT] });
  expect(await screen.findByTestId('messagecenter.messageSummary.message')).toBeOnTheScreen();
});

describe('a message', () => {
  // The first body is plain text whose angle brackets only look like tags, so they have to
  // survive. The second is real markup: its tags go, and so does the content of the script. The
  // patterns are tied to the end only, so other text may come before the body.
  test.each([
    ['if a <b and c> d\nthen <no subject>', /if a <b and c> d\s+then <no subject>$/],
    ['<p>Hello <b>Dana</b><script>alert(1)</script></p>', /Hello Dana$/],
  ])('with the body %j shows no markup and loses no text', async (body, shown) => {
    // Without attachments no file name can follow the body, which the patterns expect to come
    // last.
    await openMessage({}, { body, fileAttachments: [] });
    expect(await screen.findByTestId('messageCenter.messageDetail.message')).toHaveTextContent(shown);
  });

  // The month comes first in both languages, and the clock time is kept as written: 15:04 on
  // 2026-05-06 becomes 05/06/2026 and 3:04. Only the marker for the afternoon differs.
  test.each([
    ['EN', '05/06/2026 · 3:04 PM'],
    ['ES', '05/06/2026 · 3:04 p.m.'],
  ] as const)('tells in %s when it was written', async (language, shown) => {
    await openMessage({}, { date: '2026-05-06T15:04:00' }, {}, language);
    expect(await screen.findByText(shown)).toBeVisible();
  });

  test('of hundreds in one conversation draws only those near the screen', async () => {
    const [entry] = mockDetails.thread;
    // The limit of 60 out of 300 leaves room for however many rows the list draws ahead, yet fails
    // if it draws them all.
    await openMessage({ thread: Array.from({ length: 300 }, () => entry) });
    expect((await screen.findAllByTestId('messageCenter.messageDetail.message')).length).toBeLessThan(60);
  });

  test('is read, flagged and unflagged; a delete that is called off sends nothing', async () => {
    const { calls } = await openMessage({});
    for (const name of ['Flag', 'Unflag', 'Delete', 'Cancel']) await press(name);
    // Opening the message accounts for `Read`, before any button is pressed. The comparison is
    // exact, so a status sent by the cancelled delete would make a fourth entry and fail.
    expect(calls('UPDATE_MESSAGE_STATUS').map(({ params }) => params.status)).toEqual(['Read', 'Starred', 'Unflag']);
  });

  test('confirms a reply even when the conversation cannot be loaded again', async () => {
    const answers: CannedAnswers = {};
    await openMessage({ allowReply: true, read: true }, {}, answers);
    await press('Reply');
    await userEvent.paste(screen.getByTestId('text input'), 'Thank you');
    // The conversation has loaded by now, so this failure can only meet the load that follows the
    // reply.
    answers.GET_MESSAGE_DETAILS = httpError(503);
    await press('Send');
    expect(await screen.findByText('Your reply was sent.')).toBeVisible();
    expect(screen.queryByText('Try again')).toBeNull();
  });

  test('saves an attachment of an unknown type under its own extension', async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    // The spy still calls through, so the file is written as usual and the call is recorded as
    // well.
    const write = jest.spyOn(files, 'write');
    await openMessage(
      {},
      { fileAttachments: [{ fileIdentifier: '1', fileName: 'scan.gif', fileSize: 9, fileType: 'GIF' }] },
    );
    await press(/scan\.gif/);
    expect(write).toHaveBeenCalledWith(expect.stringMatching(/\/scan\.gif$/), expect.anything(), 'base64');
  });

  test('about a care opportunity leads to an open chat', async () => {
    // `chatOpen: 'Y'` is what makes the button lead to the chat. The next test leaves this answer
    // out and gets the opening hours instead.
    const { navigationHandler } = await openMessage(
      { ruleId: 'R1' },
      {},
      { GET_CHAT_HOURS: { topicsInfo: [{ chatOpen: 'Y' }] } },
    );
    await press('Start a live chat');
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({
      action: AppUrl.CHATBOT,
      params: { livePerson: true, topic: 'COP' },
    });
  });

  test('about a care opportunity takes feedback, and gives the hours of a closed chat', async () => {
    // Not every back end has something to say to it.
    const { calls } = await openMessage({ ruleId: 'R1' }, {}, { GIVE_FEEDBACK: undefined });
    await press('I will do this');
    expect(await screen.findByText('Thank you for your feedback.')).toBeVisible();
    // The text that is sent is capitalised differently from the button's label, so the two can't
    // be taken from one string.
    const feedbackMessageRequest = { fdbkCustomMessage: 'I Will Do This', fdbkResponseId: '1', ruleID: 'R1' };
    expect(calls('GIVE_FEEDBACK')[0]?.body).toMatchObject([{ feedbackMessageRequest }]);
    await press('Start a live chat');
    expect(await screen.findByText('Saturday: 9 a.m. to 1 p.m.')).toBeOnTheScreen();
  });
});

test('a suggestion stays answered, also one whose answer took longer than the next one’s', async () => {
  // Only the first call gets the slow promise. The second returns at once, so the second question
  // is settled while the first still waits.
  const slow = Promise.withResolvers<void>();
  const GIVE_FEEDBACK = jest.fn().mockReturnValueOnce(slow.promise);
  // Each press of the button changes the key of the view, which mounts both questions anew.
  // Whatever they kept in their own state is lost, so an answer that still shows must come from
  // state outside them.
  function Questions() {
    const [opened, setOpened] = useState(0);
    return (
      <View key={opened}>
        {['first', 'second'].map((uid) => (
          <FeedbackQuestion key={uid} msgUid={uid} ruleId="R1" />
        ))}
        <Button onPress={() => setOpened(opened + 1)} title="Come back" />
      </View>
    );
  }
  await renderScreen(<Questions />, { answers: { GIVE_FEEDBACK }, hosted: true });
  for (const link of await screen.findAllByRole('button', { name: 'I will do this' })) await userEvent.press(link);
  // The first answer now lands after the second. If it were added to a list remembered from before
  // the wait, it would wipe out `second`, and only one thank-you would be left.
  await act(async () => slow.resolve());
  await press('Come back');
  expect(screen.getAllByText('Thank you for your feedback.')).toHaveLength(2);
});

test('a file that is removed while it uploads is not sent, and the list of files comes back after the upload', async () => {
  // The picked file has to exist, because adding it includes a check for a password before the
  // upload begins.
  await files.write('/cache/bill.pdf', 'QUJD', 'base64');
  jest
    .spyOn(pickers, 'pickDocuments')
    .mockResolvedValue([{ name: 'bill.pdf', size: 3, type: MimeType.PDF, uri: '/cache/bill.pdf' }]);
  // Keeps the upload open until the file has been removed and the drawer closed.
  const upload = Promise.withResolvers<object>();
  const answers = { MESSAGE_CENTER_UPLOAD_ATTACHMENT: () => upload.promise };
  const { calls } = await open(Screen.COMPOSE_MESSAGE, { categoryId: 'general' }, answers, {
    business: Business.TOLVA,
  });
  await fireEvent.changeText(await screen.findByTestId('text input'), 'Hello');
  for (const name of ['Attachments', 'Attach a file', 'Remove bill.pdf', 'Done']) await press(name);
  // The upload ends for a file that is no longer listed, so its update matches nothing. The drawer
  // then opens again by itself, which is why `Done` has to be pressed a second time before `Send`.
  await act(async () => upload.resolve({ documentNumber: 'D1', fileName: 'bill.pdf' }));

  await press('Done');
  await press('Send');
  expect(calls('COMPOSE_MESSAGE')[0]?.body).toMatchObject({ body: 'Hello', fileAttachments: [] });
});

test('a grievance begins with the phone number of the profile, without its country code', async () => {
  // The stored number has eleven digits after the plus sign. The leading 1 is dropped and the
  // other ten are shown in groups.
  const phones = [{ contactUid: '1', isPreferredNumber: true, number: '+19165550171' }];
  await open(Screen.GRIEVANCE_APPEAL_CONTACT_INFO, {}, { GET_PHONE_NUMBERS: { phones } });
  expect(await screen.findByDisplayValue('(916) 555-0171')).toBeOnTheScreen();
});

test('a drug search without an answer finds nothing, and the message stays', async () => {
  // The search succeeds but carries no body, which must count as an empty result and not break the
  // screen that holds the text.
  const answers = { SEARCH_DRUGS: undefined };
  await open(Screen.COMPOSE_MESSAGE, { categoryId: MessageCenter.MessageSubjectID.PHARMACY }, answers);
  await fireEvent.changeText(await screen.findByTestId('text input'), 'Hello');
  await fireEvent.changeText(screen.getByPlaceholderText('Type the name of the drug'), 'Lisinopril');
  expect(await screen.findByText("We couldn't find that drug")).toBeVisible();
  expect(screen.getByTestId('text input')).toHaveDisplayValue('Hello');
});

test('a member without a pharmacy plan sees prices too, but none for a drug without its code', async () => {
  const pharmacies = [{ drugStatus: 'COVERED', id: '1', memberCost: '$11.00', name: 'Corner', pharmacyType: 'Retail' }];
  const [known, unknown] = drugs;
  const answers: CannedAnswers = {
    DRUG_PRICE: { pharmacies },
    PHARMACY_ELIGIBILITY: {},
    SEARCH_DRUGS: [known, { ...unknown, ndcId: undefined }],
  };
  const { calls } = await open(
    Screen.COMPOSE_MESSAGE,
    { categoryId: MessageCenter.MessageSubjectID.PHARMACY },
    answers,
  );
  // Both searches get the same two drugs, so it is the name in the pattern that decides which one
  // is pressed.
  for (const drug of ['Amlodipine', 'Albuterol']) {
    await fireEvent.changeText(await screen.findByPlaceholderText('Type the name of the drug'), drug);
    await press(new RegExp(drug));
  }
  expect(await screen.findByText('$11.00')).toBeVisible();
  // Two drugs were picked but one request is expected, since the one without an `ndcId` can't be
  // priced.
  expect(calls('DRUG_PRICE')).toMatchObject([{ body: { planId: '' } }]);
});

test("a failed or overtaken price check never shows another drug's price", async () => {
  const priced = (memberCost: number) => ({
    pharmacies: [{ drugStatus: 'COVERED', id: '1', memberCost, name: 'Corner', pharmacyType: 'Retail' }],
  });
  // Holds back the price of the second drug until the third has been picked and its own request
  // has failed.
  const slow = Promise.withResolvers<object>();
  const answers: CannedAnswers = { DRUG_PRICE: priced(11), SEARCH_DRUGS: drugs };
  await open(Screen.COMPOSE_MESSAGE, { categoryId: MessageCenter.MessageSubjectID.PHARMACY }, answers);
  async function pick(name: string) {
    await fireEvent.changeText(await screen.findByPlaceholderText('Type the name of the drug'), name);
    await press(new RegExp(name));
  }

  await pick('Lisinopril');
  await screen.findByText('$11.00');
  answers.DRUG_PRICE = () => slow.promise;
  await pick('Metformin');
  answers.DRUG_PRICE = httpError(500);
  await pick('Sertraline');
  // The price of 22 belongs to Metformin, but Sertraline is the drug picked by now, so it has to
  // be dropped.
  await act(async () => slow.resolve(priced(22)));
  expect(await screen.findByTestId('messageCenter.compose.apiError')).toBeOnTheScreen();
  // Any dollar sign fails this, so it covers both the 11 of the first drug and the late 22.
  expect(screen.queryByText(/\$/)).toBeNull();

  answers.DRUG_PRICE = priced(33);
  await press('Try again');
  expect(await screen.findByText('$33.00')).toBeOnTheScreen();
});
