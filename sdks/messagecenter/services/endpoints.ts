import { endpointsOf, http } from '@core/service';

import type { PriorAuthorizationResult } from './types';
import type {
  ChatHoursResponse,
  FeedbackResponse,
  FolderResponse,
  FolderStatusResponse,
  MessageDetailsResponse,
  SubjectsResponse,
  UploadResponse,
} from './wire';

const ROOT = '/members/{mbrUid}/message-center';

export const messageCenterEndpoints = {
  COMPOSE_MESSAGE: http.post(`${ROOT}/messages`),
  GET_ATTACHMENT: http.get<string>(`${ROOT}/messages/{msgUid}/attachments/{attachmentId}`),
  GET_CHAT_HOURS: http.get<ChatHoursResponse>('/members/{mbrUid}/chat/hours'),
  GET_CHAT_HOURS_V2: http.get<ChatHoursResponse>('/chat/v2/hours'),
  GET_MESSAGE_CENTER_SUBJECTS: http.get<SubjectsResponse | undefined>(`${ROOT}/subjects`),
  GET_MESSAGE_DETAILS: http.get<MessageDetailsResponse>(`${ROOT}/messages/{msgUid}`),
  GET_MESSAGE_NOTICE: http.get<{ contentData: string }>(`${ROOT}/notices/{fileId}`),
  GET_MESSAGE_SUMMARY: http.get<FolderResponse>(`${ROOT}/folders/{folder}`),
  GIVE_FEEDBACK: http.post<FeedbackResponse>(`${ROOT}/feedback`, { isRepeatable: true }),
  MESSAGE_CENTER_REPLY: http.post(`${ROOT}/messages/{msgUid}/replies`),
  MESSAGE_CENTER_STATUS: http.get<FolderStatusResponse>(`${ROOT}/folders/{folder}/status`),
  MESSAGE_CENTER_UPLOAD_ATTACHMENT: http.post<UploadResponse | string>(`${ROOT}/attachments`),
  SUBMIT_PRIOR_AUTHORIZATION: http.post<PriorAuthorizationResult>(`${ROOT}/prior-authorizations`),
  UPDATE_MESSAGE_STATUS: http.put(`${ROOT}/status`, { isRepeatable: true }),
};

export const {
  COMPOSE_MESSAGE,
  GET_ATTACHMENT,
  GET_CHAT_HOURS,
  GET_CHAT_HOURS_V2,
  GET_MESSAGE_CENTER_SUBJECTS,
  GET_MESSAGE_DETAILS,
  GET_MESSAGE_NOTICE,
  GET_MESSAGE_SUMMARY,
  GIVE_FEEDBACK,
  MESSAGE_CENTER_REPLY,
  MESSAGE_CENTER_STATUS,
  MESSAGE_CENTER_UPLOAD_ATTACHMENT,
  SUBMIT_PRIOR_AUTHORIZATION,
  UPDATE_MESSAGE_STATUS,
} = endpointsOf(messageCenterEndpoints);
