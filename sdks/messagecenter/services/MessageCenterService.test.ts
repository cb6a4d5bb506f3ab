import { eventBus, MessageCenterEvent } from '@core/events';
import { runCleanUp } from '@core/lifecycle';
import { MessageCenter } from '@core/models';
import { files } from '@platform/files';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { buildService, type CannedAnswers, fakeServiceContext, httpError, type RecordedCall } from '@testing/service';

import { MessageCenterFeatures } from '../contract';
import { mockDetails, mockSummary } from '../mocks';
import { CommercialChatHoursAdapter } from './adapters/chatHours';
import { ChatHoursService } from './ChatHoursService';
import { CommercialMessageCenterService } from './CommercialMessageCenterService';
import { TolvaMessageCenterService } from './TolvaMessageCenterService';

const { FolderType, GrievanceFor, GrievancesAppealsType, MessageStatus } = MessageCenter;

const features = Object.values(MessageCenterFeatures);
const commercial = (answers: CannedAnswers) => buildService(CommercialMessageCenterService, { answers, features });
const tolva = (answers: CannedAnswers) => buildService(TolvaMessageCenterService, { answers, features });
const key = { msgUid: mockSummary.uid };

describe('summaries', () => {
  test('deleted, important and transcript folders are derived, and hold a conversation once', async () => {
    const starred = { ...mockSummary, starred: true, uid: 'starred' };
    const inbox = [
      starred,
      { ...starred, deleted: true, uid: 'deleted' },
      { ...mockSummary, chatTranscript: true, uid: 'chat' },
    ];
    const byFolder: Record<string, object[]> = { archived: [], inbox, sent: [starred] };
    const { service } = commercial({
      GET_MESSAGE_SUMMARY: ({ params }: RecordedCall) => ({ messages: byFolder[String(params.folder)] }),
    });

    const summaries = Object.entries(await service.getSummary());
    expect(
      Object.fromEntries(summaries.map(([folder, { messages }]) => [folder, messages.map(({ uid }) => uid)])),
    ).toEqual({
      ARCHIVED: [],
      CHAT_TRANSCRIPTS: ['chat'],
      DELETED: ['deleted'],
      IMPORTANT: ['starred'],
      INBOX: ['starred'],
      SENT: ['starred'],
    });
  });

  test('a summary that arrives after a family switch is neither asked for again nor announced', async () => {
    const { calls, service } = commercial({ GET_MESSAGE_SUMMARY: { messages: [mockSummary] } });
    const listener = jest.fn();
    const subscription = eventBus.on(MessageCenterEvent.SUMMARY_UPDATED, listener);
    await Promise.all([service.getSummary([FolderType.INBOX]), runCleanUp('familySwitch')]);
    subscription.remove();
    expect([calls.length, listener.mock.calls.length]).toEqual([1, 0]);
  });

  test('a held summary is announced again, until an unread message is opened', async () => {
    const { calls, service } = commercial({ GET_MESSAGE_DETAILS: mockDetails, GET_MESSAGE_SUMMARY: { messages: [] } });
    const listener = jest.fn();
    const subscription = eventBus.on(MessageCenterEvent.SUMMARY_UPDATED, listener);
    await service.getSummary([FolderType.INBOX]);
    await service.getSummary([FolderType.SENT]);
    subscription.remove();
    expect([calls.length, listener.mock.calls.length]).toEqual([1, 2]);

    await service.getDetails(key);
    await service.getSummary([FolderType.INBOX]);
    expect(calls).toHaveLength(3);
  });

  test('an answer that a change has overtaken is not given out', async () => {
    const slow = Promise.withResolvers<object>();
    const answers: CannedAnswers = { GET_MESSAGE_SUMMARY: () => slow.promise, UPDATE_MESSAGE_STATUS: {} };
    const { service } = commercial(answers);
    const summaries = service.getSummary([FolderType.INBOX]);
    await service.updateMessageStatus({ ...key, isChatTranscriptMessage: false, status: MessageStatus.READ });
    answers.GET_MESSAGE_SUMMARY = { messages: [{ ...mockSummary, read: true }] };
    slow.resolve({ messages: [mockSummary] });
    expect((await summaries).INBOX?.unread).toBe(0);
  });

  test.each([
    [mockSummary.received, 1],
    ['2999-01-01T00:00:00Z', 2],
  ])('with its last entry dated %s, a conversation is fetched %i times', async (received, times) => {
    const { calls, service } = commercial({
      GET_MESSAGE_DETAILS: mockDetails,
      GET_MESSAGE_SUMMARY: { messages: [{ ...mockSummary, received }] },
    });
    await service.getDetails(key);
    await service.getSummary();
    await service.getDetails(key);
    expect(calls.filter((call) => call.key === 'GET_MESSAGE_DETAILS')).toHaveLength(times);
  });

  test.each([
    ['mcnoemail.422.01', 'NO_EMAIL_ON_FILE'],
    ['mcnoemailtext.422.02', 'NO_EMAIL_OR_TEXT'],
    ['other', 'unknown service error'],
  ])("Tolva's code %s fails as %s", async (code, message) => {
    const { calls, service } = tolva({ GET_MESSAGE_SUMMARY: httpError(422, { code }) });
    await expect(service.getSummary([FolderType.ARCHIVED, FolderType.UNREAD, FolderType.DELETED])).rejects.toThrow(
      message,
    );
    expect(calls.map(({ params }) => params.folder)).toEqual(['saved', 'inbox']);
  });
});

test('a grievance goes under its topic as pairs, without bars, and without a name when it is for oneself', async () => {
  const { calls, service } = commercial({ COMPOSE_MESSAGE: {} });
  const subject = { id: '007', name: 'Billing' };
  await service.composeMessage({ body: 'a|b', subject });
  await service.composeMessage({
    grievancesAppeals: {
      details: 'a|b',
      grievanceFor: GrievanceFor.MYSELF,
      name: 'Al Ray',
      requestType: GrievancesAppealsType.GRIEVANCE,
      title: 'Wait',
      topic: { id: '142', name: 'Dental' },
    },
    subject,
  });
  expect(calls.flatMap(({ body }) => body ?? [])).toEqual([
    { categoryId: 7, language: 'ENGLISH', subject: 'Billing', text: 'a|b' },
    {
      categoryId: 142,
      language: 'ENGLISH',
      subject: 'Dental',
      text: '|Additional details: ab |Filing for: Grievance',
      title: 'Wait',
    },
  ]);
});

test.each([
  ['Thank you.<br>Ann &amp; Al', true],
  ['We have sent you the statement.', false],
  // Of a letter without words.
  ['', false],
])('a reply whose answer was lost was sent if the thread has a new entry "%s": %s', async (body, expected) => {
  const entry = { ...mockDetails.thread[0], body, date: '2999-01-01T00:00:00Z' };
  const details = jest
    .fn()
    .mockReturnValueOnce(mockDetails)
    .mockReturnValue({ ...mockDetails, thread: [...mockDetails.thread, entry] });
  const { service } = commercial({ GET_MESSAGE_DETAILS: details, MESSAGE_CENTER_REPLY: httpError(504) });
  const wasSent = service.replyToMessage(key, { body: 'Thank you.\nAnn & Al', claimId: '' }).then(
    () => true,
    () => false,
  );
  expect(await wasSent).toBe(expected);
});

describe('Tolva', () => {
  test.each([
    [MessageStatus.FLAG, {}],
    [MessageStatus.READ, { read: true }],
    [MessageStatus.ARCHIVED, { folder: 'saved' }],
  ])('the status %s is sent as %j', async (status, expected) => {
    const { calls, service } = tolva({ UPDATE_MESSAGE_STATUS: {} });
    await service.updateMessageStatus({ ...key, isChatTranscriptMessage: false, status });
    expect(calls[0]?.body).toEqual({ ...expected, uids: [key.msgUid] });
  });

  test("an upload takes its type from the file's name, and reads an answer given as text", async () => {
    await files.write('/cache/bill', 'QUJD', 'base64');
    const { calls, service } = tolva({
      MESSAGE_CENTER_UPLOAD_ATTACHMENT: '{"documentNumber":"D1","fileName":"bill.PDF"}',
    });
    const result = await service.uploadAttachment({
      fileCopyUri: '/cache/bill',
      id: 1,
      name: 'bill.PDF',
      type: 'text/plain',
    });
    expect(result).toEqual({ documentNumber: 'D1', name: 'bill.PDF' });
    expect(calls[0]?.body).toMatchObject({ fileData: 'QUJD', fileMimeType: 'application/pdf', fileSize: '0' });
  });

  test.each([
    ['INBOX', 'INBOX'],
    ['UNREAD', undefined],
  ])('the status of %s names the folder %s', async (name, folder) => {
    const { service } = tolva({ MESSAGE_CENTER_STATUS: { name, totalCount: 4, unreadCount: 1 } });
    await expect(service.getFolderStatus(FolderType.INBOX)).resolves.toEqual({ count: 4, folder, unread: 1 });
  });
});

test.each([
  [[], { key: 'GET_CHAT_HOURS', params: { mbrUid: 'member-1', topic: 'COP' } }],
  [[ChatbotFeatures.MEDBOT_FED_MIGRATION], { key: 'GET_CHAT_HOURS_V2', params: { topic: 'COP' } }],
])('with the flags %j chat hours are asked for once', async (flags, call) => {
  const answers = { [call.key]: { topicsInfo: [{ chatOpen: 'y', scheduleDesc: ' Mon ; Tue;' }, { chatOpen: 'Y' }] } };
  const context = fakeServiceContext<undefined, string>({ answers, features: flags });
  const service = new ChatHoursService(context, new CommercialChatHoursAdapter());
  await service.getChatHours('COP');
  expect((await service.getChatHours('COP')).topics).toEqual([
    { chatOpen: false, scheduleDescription: ['Mon', 'Tue', ''] },
    { chatOpen: true, scheduleDescription: [] },
  ]);
  expect(context.serviceProvider.calls).toEqual([call]);
});

test('a garbled answer about the chat hours is not kept', async () => {
  const context = fakeServiceContext<undefined, string>({ answers: { GET_CHAT_HOURS: {} } });
  const service = new ChatHoursService(context, new CommercialChatHoursAdapter());
  await expect(service.getChatHours('COP')).rejects.toThrow('name no topics');
  await expect(service.getChatHours('COP')).rejects.toThrow('name no topics');
  expect(context.serviceProvider.calls).toHaveLength(2);
});
