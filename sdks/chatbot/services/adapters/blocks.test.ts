/*
 * Checks how blocks from the wire become what the chat can draw. A block that lacks something
 * essential gives undefined and a warning, and unusable parts inside a good block are left out
 * while the rest stays. The arrays in toMatchObject must agree in length, so these tests also
 * prove that nothing extra was kept.
 */
import { Chat } from '@core/models';
import { consoleLog } from '@core/utils';

import { type BlockDTO, BlockKitTypeDTO as Type, type FollowUpDataDTO } from '../wire';
import { formatHiddenElement, unknownBlockTransformer } from './blocks';

/**
 * The extra fields are spread last, so they may also replace the type or the text.
 */
const section = (text: string, more?: object): BlockDTO => ({ type: Type.SECTION, text: { text }, ...more });

let warn: jest.SpyInstance;
beforeEach(() => {
  // The spy keeps the expected warnings out of the test output and lets the first test check for
  // them. It is set up anew for each test, so calls don't carry over.
  warn = jest.spyOn(consoleLog, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

// Each block has a known type but lacks one thing it can't be shown without, such as the back
// image of a card or a page size above 0.
test.each<[string, BlockDTO]>([
  ['a bubble without text', section('')],
  ['buttons on pages of none', { type: Type.ACTIONS, elements: [{ value: 'a' }], pageSize: 0 }],
  ['a card without its back', { type: Type.INLINE_ID_CARD, contentData: { idcard: { frontImgBase64String: 'a' } } }],
  ['claims without a claim', { type: Type.INLINE_CLAIMS, contentData: {} }],
  ['benefits without a page', { type: Type.INLINE_BENEFIT }],
  ['a statement without its document', { type: Type.INLINE_EOB, contentData: { eob: { clmId: '12' } } }],
  ['a hand-over without a topic', { type: Type.PANEL_LIVE_AGENT, metadata: { conversationId: '1' } }],
  ['a list of nothing', { type: Type.GENERAL_VIEW_ALL, items: [] }],
])('%s is nothing to show', (_case, block) => {
  expect(unknownBlockTransformer(block)).toBeUndefined();
  expect(warn).toHaveBeenCalled();
});

test('a button leads somewhere only with a destination, and brings what the chat shows on return', () => {
  // A drawer is no part of what is shown on return, so only the bubble of the two follow-up blocks
  // is expected below.
  const drawer: BlockDTO = { type: Type.DRAWER, items: [{ title: 'A' }] };
  const followUpData: FollowUpDataDTO = { uiBlocks: [section('Back again?'), drawer] };
  const elements = [
    { appurl: 'GO_TO_CLAIMS', followUpData, text: { text: 'Claims' } },
    { appurl: '', text: { text: 'Nowhere' }, value: 'ignored' },
    { text: { text: 'Yes' }, value: 'yes' },
  ];
  const { Button, Navigation } = Chat.BlockKitChatButtonTypes;
  // The filled appurl makes a Navigation button with that value. The empty one makes a plain
  // Button whose value is '', not 'ignored', and without any appurl the button's own value counts.
  expect(unknownBlockTransformer({ type: Type.ACTIONS, elements, pageSize: 2 })).toMatchObject({
    buttons: [
      { hiddenElement: { uiBlocks: [{ text: 'Back again?' }] }, type: Navigation, value: 'GO_TO_CLAIMS' },
      { type: Button, value: '' },
      { type: Button, value: 'yes' },
    ],
    pageSize: 2,
  });
  // The same data formatted twice must give two ids, so that a second return adds a message of its
  // own.
  expect(formatHiddenElement(followUpData)?.id).not.toBe(formatHiddenElement(followUpData)?.id);
});

test.each<[string, BlockDTO]>([
  ['survey', { items: [{ text: 'Good' }, { value: 3 }, {}], title: 'How was it?', type: Type.PANEL_SURVEY }],
  ['list', { filtering: 'alpha', items: [{ text: 'Good' }, { value: 3 }, {}], type: Type.PANEL_LIST }],
])('what a %s offers without a text goes by its value, or is left out', (_case, block) => {
  // The number 3 serves as both text and value, in the form of a string. The empty object has
  // neither, so two of three choices remain.
  const choices = [
    { text: 'Good', value: 'Good' },
    { text: '3', value: '3' },
  ];
  const record = unknownBlockTransformer(block);
  expect(record).toMatchObject(block.type === Type.PANEL_LIST ? { items: choices } : { responses: choices });
});

// Of the three earlier messages only the first stays: the second has no text and the third no
// items. A hand-over that names no position starts at 0.
test('a hand-over keeps what the chat can show of the earlier messages', () => {
  const block: BlockDTO = {
    type: Type.PANEL_LIVE_AGENT,
    metadata: { conversationId: '1', conversationTopic: 'Claims' },
    previousMessages: [
      section('Hello', { messageType: 'USER' }),
      section(''),
      { type: Type.PANEL_LIST, additionalInfo: {} },
    ],
  };
  expect(unknownBlockTransformer(block)).toMatchObject({
    metadata: { nextPosition: 0 },
    previousMessages: [{ isUser: true, text: 'Hello' }],
  });
});
