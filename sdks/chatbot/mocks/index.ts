/*
 * Canned answers for the chatbot endpoints, typed by the endpoint table. They fit together as one
 * short talk: a conversation is created, a message is sent in it, and a refresh brings the menu.
 * An endpoint and its V2 twin give the same answer.
 */
import { BLANK_PDF, mocksOf } from '@core/service';

import type { chatbotEndpoints } from '../services/endpoints';
import {
  type ActionsDTO,
  BlockKitTypeDTO as Type,
  type CreateConversationResponse,
  type RefreshResponse,
  type SectionDTO,
} from '../services/wire';

export const mockSection: SectionDTO = {
  type: Type.SECTION,
  messageType: 'BOT',
  text: { text: 'What can I do for you?' },
};

export const mockActions: ActionsDTO = {
  type: Type.ACTIONS,
  elements: [{ text: { text: 'Show my ID card' }, value: 'id-card' }],
  pageSize: 1,
};

/**
 * The same id stands in the answer to a sent message below, so both speak of one conversation.
 */
const created: CreateConversationResponse = { conversationMetadata: { conversationId: 'conversation-1' } };
const digest = { bubbles: [{ bubbleId: 'claims', text: 'Where is my claim?', value: 'claims' }] };
const sent = { conversationMetadata: { conversationId: 'conversation-1' }, targetedSrc: 'BOT' };
/**
 * A text followed by its choices, built from the two exported blocks, so a change to either also
 * changes what a refresh returns.
 */
const menu: RefreshResponse = { uiBlocks: [mockSection, mockActions] };

export const chatbotMocks = mocksOf<typeof chatbotEndpoints>({
  commercial: {
    ADVOCATE_DETAILS: { name: 'Joan Ferris', phoneNumber: '800-555-0133' },
    CLOSE_CHAT: {},
    CLOSE_CHAT_V2: {},
    CREATE_CONVERSATION_ID: created,
    CREATE_CONVERSATION_ID_V2: created,
    DOWNLOAD_CHAT_ATTACHMENT: btoa(BLANK_PDF),
    GET_DIGEST: digest,
    GET_DIGEST_V2: digest,
    REFRESH_CONVERSATION: menu,
    REFRESH_CONVERSATION_V2: menu,
    SEND_MESSAGE: sent,
    SEND_MESSAGE_V2: sent,
    UPLOAD_CHAT_ATTACHMENT: { dcn: 'file-1', fileName: 'bill.pdf' },
  },
});
