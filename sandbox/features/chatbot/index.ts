/*
 * Switches the chatbot on for an account and maps each chat operation to the function that answers
 * it. The flags follow from the account's business and traits. Most of the conversation work is
 * done by the handlers imported from the conversation module, while the reply that opens a talk
 * and the digest are put together here from one list of skills. An operation and its V2 twin share
 * a handler, so a change to one reaches both.
 */
import { Business } from '@core/models';
import { ChatbotFeatures as Flag } from '@sdks/chatbot/contract';
import type { CreateConversationResponse, SkillDTO } from '@sdks/chatbot/services/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import type { Account, Trait } from '../../members';
import { ADVOCATE } from '../careTeam';
import { close, COORDINATOR_TOPIC, countMail, download, refresh, send, startTalk, upload } from './conversation';

const BY_TRAIT: Partial<Record<Trait, Flag[]>> = {
  assistant: [Flag.GENERATIVE_AI_LIVE_CHAT_MOBILE],
  firstVisit: [Flag.TEMP_CHAT_SPLASH_SCREEN],
  multiContract: [Flag.MEDBOT_FED_MIGRATION],
  notified: [Flag.ADVOCATE_DETAILS, Flag.CHAT_CARE_COORDINATOR],
};

function flags({ business, traits }: Account): Flag[] {
  if (business === Business.TOLVA || traits.includes('inactive')) return [];
  // A trait without an entry in BY_TRAIT adds nothing. An account whose one trait is notified gets
  // CHAT, CHATBOT, ADVOCATE_DETAILS and CHAT_CARE_COORDINATOR.
  return [Flag.CHAT, Flag.CHATBOT, ...traits.flatMap((trait) => BY_TRAIT[trait] ?? [])];
}

/**
 * The values claims and id-card are also topic values in topics.ts, so a rename has to be made in
 * both places.
 */
const skills = ({ say }: Call): SkillDTO[] => [
  { bubbleId: 'claims', text: say('Where is my claim?', '¿Cómo va mi reclamación?'), value: 'claims' },
  { bubbleId: 'card', text: say('Show my ID card', 'Ver mi tarjeta'), value: 'id-card' },
];

function create(call: Call): CreateConversationResponse {
  // Counted before startTalk runs, so that nothing it does to the conversation can change the
  // number sent.
  const count = countMail(call);
  return {
    conversationMetadata: {
      chatbotNextBestActions: skills(call).slice(0, 1),
      conversationId: startTalk(call),
      unreadMessageCount: { topic: call.say(...COORDINATOR_TOPIC), unreadMessageCount: count },
    },
  };
}

const getDigest = (call: Call) => ({ bubbles: skills(call) });

export const chatbot: SandboxFeature = {
  flags,
  operations: {
    ADVOCATE_DETAILS: () => ADVOCATE,
    CLOSE_CHAT: close,
    CLOSE_CHAT_V2: close,
    CREATE_CONVERSATION_ID: create,
    CREATE_CONVERSATION_ID_V2: create,
    DOWNLOAD_CHAT_ATTACHMENT: download,
    GET_DIGEST: getDigest,
    GET_DIGEST_V2: getDigest,
    REFRESH_CONVERSATION: refresh,
    REFRESH_CONVERSATION_V2: refresh,
    SEND_MESSAGE: send,
    SEND_MESSAGE_V2: send,
    UPLOAD_CHAT_ATTACHMENT: upload,
  },
};
