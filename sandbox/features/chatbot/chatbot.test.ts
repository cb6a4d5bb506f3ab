import { Business } from '@core/models';
import * as chat from '@sdks/chatbot/services/endpoints';
import { GET_MESSAGE_DETAILS, GET_MESSAGE_SUMMARY } from '@sdks/messagecenter/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { confirmCall, offerCalls } from './callBack';

const sandbox = sandboxForTests();
const mbrUid = 'c1001';

test.each([
  ['15:00', ['Today 4:30 PM']],
  ['16:30', []],
])('calls are offered at %s for times to come, and confirmed with their day', (now, today) => {
  jest.useFakeTimers({ now: new Date(`2026-05-04T${now}:00`) });
  const call = { say: (english: string) => english };
  const sections = offerCalls(call).uiBlocks?.flatMap((block) => ('sections' in block ? (block.sections ?? []) : []));
  const offered = sections?.flatMap(({ options = [], title }) => options.map((option) => ({ ...option, title })));
  jest.useRealTimers();
  expect(offered?.map(({ text, title }) => `${title} ${text}`)).toEqual([
    ...today,
    'Tomorrow 9:00 AM',
    'Tomorrow 11:30 AM',
  ]);
  expect(confirmCall(call, String(offered?.at(-1)?.value))).toBe('We’ll call you tomorrow at 11:30 AM.');
});

test('an agent whom the member asks for leaves a transcript, and the survey takes its answers as such', async () => {
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  const { conversationMetadata } = await provider.callService(chat.CREATE_CONVERSATION_ID.setParams({ mbrUid }), {});
  const bot = { conversationId: conversationMetadata?.conversationId ?? '', mbrUid };
  const read = async (ids = bot) =>
    JSON.stringify(await provider.callService(chat.REFRESH_CONVERSATION.setParams(ids), {}));
  const say = async (text: string, ids = bot) => {
    const body = { isLiveChatConversation: ids !== bot, messages: [{ text, value: text }] };
    await provider.callService(chat.SEND_MESSAGE.setParams(ids), body);
  };
  async function talkToAgent() {
    await say('I want to talk to a person');
    const agent = { conversationId: /"conversationId":"(live-[^"]+)/.exec(await read())?.[1] ?? '', mbrUid };
    for (let poll = 0; poll < 5; poll++) await read(agent);
    await say('Was I billed twice?', agent);
    const ending = { closureOrigin: 'USER', isLiveChatConversation: true };
    await provider.callService(chat.CLOSE_CHAT.setParams(agent), ending);
  }

  await talkToAgent();
  const { messages = [] } = await provider.callService(GET_MESSAGE_SUMMARY.setParams({ folder: 'inbox', mbrUid }));
  const transcript = messages.find(({ chatTranscript, read: isRead }) => chatTranscript && !isRead);
  const { thread } = await provider.callService(
    GET_MESSAGE_DETAILS.setParams({ msgUid: transcript?.uid ?? '', mbrUid }),
  );
  expect(thread?.[0]?.body).toMatch(/^Riley Chen: Hi Maria[^]*\nMaria: Was I billed twice\?$/);

  expect(await read()).toContain('How was Riley Chen’s help?');
  await say('Happy');
  expect(await read()).toContain('Is your question answered?');
  await say('Yes');
  expect(await read()).toContain('Thank you for your answers.');

  await talkToAgent();
  await say('Unhappy');
  await say('No');
  expect(await read()).toMatch(/still open.*Talk to a representative/);

  await talkToAgent();
  await say('Check my deductible');
  expect(await read()).toContain('This is where you stand this year.');
});
