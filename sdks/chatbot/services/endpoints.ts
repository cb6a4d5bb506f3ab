/*
 * Declares the chat's HTTP endpoints with their verbs, paths and answer types, and exports them
 * one by one after `endpointsOf` has processed the table. Names in braces are placeholders for
 * values of the request. Closing, creating, refreshing, sending and the digest exist in two
 * variants that share an answer type, so one adapter can read either; a change to such a type
 * affects both.
 */
import { endpointsOf, http } from '@core/service';

import type { AdvocateDetails } from './types';
import type {
  CreateConversationResponse,
  RefreshResponse,
  SendMessageResponse,
  SkillDTO,
  UploadAttachmentResponse,
} from './wire';

/**
 * Templates join these roots as they stand, so `{mbrUid}` survives as a placeholder: the `$`-less
 * braces are plain text to JavaScript.
 */
const ROOT = '/members/{mbrUid}/chat';
const ROOT_V2 = '/chat/v2';

/** The member's own id is part of the older paths; the `_V2` ones know it from the session. */
export const chatbotEndpoints = {
  ADVOCATE_DETAILS: http.get<AdvocateDetails>('/members/{mbrUid}/chat/advocate'),
  CLOSE_CHAT: http.post<unknown>(`${ROOT}/conversations/{conversationId}/close`),
  CLOSE_CHAT_V2: http.post<unknown>(`${ROOT_V2}/conversations/{conversationId}/close`),
  CREATE_CONVERSATION_ID: http.post<CreateConversationResponse>(`${ROOT}/conversations`),
  CREATE_CONVERSATION_ID_V2: http.post<CreateConversationResponse>(`${ROOT_V2}/conversations`),
  DOWNLOAD_CHAT_ATTACHMENT: http.get<string>('/chat/attachments/{conversationId}/{attachmentId}'),
  GET_DIGEST: http.get<{ bubbles?: SkillDTO[] }>(`${ROOT}/digest`),
  GET_DIGEST_V2: http.get<{ bubbles?: SkillDTO[] }>(`${ROOT_V2}/digest`),
  REFRESH_CONVERSATION: http.post<RefreshResponse>(`${ROOT}/conversations/{conversationId}/refresh`),
  REFRESH_CONVERSATION_V2: http.post<RefreshResponse>(`${ROOT_V2}/conversations/{conversationId}/refresh`),
  SEND_MESSAGE: http.post<SendMessageResponse>(`${ROOT}/conversations/{conversationId}/messages`),
  SEND_MESSAGE_V2: http.post<SendMessageResponse>(`${ROOT_V2}/conversations/{conversationId}/messages`),
  UPLOAD_CHAT_ATTACHMENT: http.post<UploadAttachmentResponse | string>('/chat/attachments/{conversationId}'),
};

/**
 * The names here must match the keys of `chatbotEndpoints`. A new endpoint needs an entry in both
 * lists, or it can't be imported by its own name.
 */
export const {
  ADVOCATE_DETAILS,
  CLOSE_CHAT,
  CLOSE_CHAT_V2,
  CREATE_CONVERSATION_ID,
  CREATE_CONVERSATION_ID_V2,
  DOWNLOAD_CHAT_ATTACHMENT,
  GET_DIGEST,
  GET_DIGEST_V2,
  REFRESH_CONVERSATION,
  REFRESH_CONVERSATION_V2,
  SEND_MESSAGE,
  SEND_MESSAGE_V2,
  UPLOAD_CHAT_ATTACHMENT,
} = endpointsOf(chatbotEndpoints);
