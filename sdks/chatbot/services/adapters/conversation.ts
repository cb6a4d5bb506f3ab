/*
 * Reshapes the answers about conversations, suggestions and sent messages for the client. Opening
 * a conversation and fetching the digest both turn wire skills into `Skill` records through
 * `extractSkills` and then drop the excluded bubbles, so the two lists follow the same rules.
 */
import { AbstractAdapter } from '@core/service';
import { asEnumOrUndefined } from '@core/utils';

import type { CreatedConversation } from '../ChatbotService';
import { type AdvocateDetails, GetDigestBubbleClientSkill, type Skill } from '../types';
import type { CreateConversationResponse, SendMessageResponse, SkillDTO } from '../wire';

const excludedSkills = new Set(['', 'auntbertha', 'corona']);

const dontExcludeSkill = ({ bubbleId }: Skill) => !excludedSkills.has(bubbleId);

const toClientSkill = asEnumOrUndefined(GetDigestBubbleClientSkill);

/**
 * The default of `value` reads `text`, so `text` must be destructured before it: a skill with just
 * the text "Claims" also gets the value "Claims". An unrecognised client skill falls back to
 * `NONE`.
 */
const extractSkills = (skills: SkillDTO[] = []): Skill[] =>
  skills.map(({ bubbleId = '', clientSkill, text = '', value = text }) => ({
    bubbleId,
    clientSkill: toClientSkill(clientSkill) ?? GetDigestBubbleClientSkill.NONE,
    text,
    value,
  }));

export class AdvocateDetailsAdapter extends AbstractAdapter {
  transformResponse(details: AdvocateDetails): AdvocateDetails {
    return { ...details };
  }
}

export class CreateConversationIDAdapter extends AbstractAdapter {
  transformResponse({ conversationMetadata }: CreateConversationResponse): CreatedConversation {
    // With a count of 0 or none, the spread below adds nothing and the `unreadMessageCount` key is
    // absent; a count of 2 adds the topic and the 2.
    const { chatbotNextBestActions, conversationId, unreadMessageCount: unread } = conversationMetadata;
    return {
      conversationId,
      seedBasedSkills: extractSkills(chatbotNextBestActions).filter(dontExcludeSkill),
      ...(unread?.unreadMessageCount && {
        unreadMessageCount: { topic: unread.topic, unreadMessageCount: unread.unreadMessageCount },
      }),
    };
  }
}

export class GetDigestAdapter extends AbstractAdapter {
  transformResponse({ bubbles }: { bubbles?: SkillDTO[] }): Skill[] {
    return extractSkills(bubbles).filter(dontExcludeSkill);
  }
}

export class SendMessageAdapter extends AbstractAdapter {
  /** The message has gone through, also where the answer says nothing of the conversation. */
  transformResponse({ conversationMetadata, targetedSrc }: SendMessageResponse = {}) {
    const { conversationId, conversationState } = conversationMetadata ?? {};
    return { conversationMetadata: { conversationId, conversationState, targetedSource: targetedSrc } };
  }
}
