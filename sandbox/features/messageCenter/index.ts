import { Business } from '@core/models';
import { MessageCenterFeatures as Flag } from '@sdks/messagecenter/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { makePdf } from '../../files';
import { fullName } from '../../members';
import { findConversation, getDetails, getFolder, mailboxOf, updateStatus } from './mailbox';
import { giveFeedback, requestPriorAuthorization } from './requests';
import { compose, reply, upload, uploadsOf } from './sending';
import { getSubjects } from './subjects';

async function letter({ account, person }: Call, title: string, text: string): Promise<string> {
  return (await makePdf({ title, lines: [fullName(person), account.planName, text] })).toString('base64');
}

function getAttachment(call: Call) {
  const { subject, thread } = findConversation(call);
  const files = thread.flatMap(({ fileAttachments = [] }) => fileAttachments);
  const file = files.find(({ fileIdentifier }) => fileIdentifier === call.params.attachmentId);
  if (!file) throw new HttpError(404, 'No such attachment.');
  return uploadsOf(call.person).get(file.fileIdentifier) ?? letter(call, file.fileIdentifier, call.say(...subject));
}

async function getNotice(call: Call) {
  const { fileId } = call.params;
  if (!mailboxOf(call).some(({ umgaNotice }) => umgaNotice?.fileId === fileId))
    throw new HttpError(404, 'No such notice.');
  const title = `${call.say('Authorization', 'Autorización')} ${fileId}`;
  return { contentData: await letter(call, title, call.say('Your MRI is approved.', 'Su resonancia está aprobada.')) };
}

export const messageCenter: SandboxFeature = {
  flags: ({ business }) => [
    Flag.MESSAGE_CENTER,
    Flag.INBOX,
    Flag.SENT,
    Flag.ARCHIVED,
    Flag.DELETED,
    ...(business === Business.COMMERCIAL ? [Flag.CHAT_TRANSCRIPT, Flag.MESSAGE_CENTER_IMPORTANT] : []),
  ],
  operations: {
    COMPOSE_MESSAGE: compose,
    GET_ATTACHMENT: getAttachment,
    GET_MESSAGE_CENTER_SUBJECTS: getSubjects,
    GET_MESSAGE_DETAILS: getDetails,
    GET_MESSAGE_NOTICE: getNotice,
    GET_MESSAGE_SUMMARY: getFolder,
    GIVE_FEEDBACK: giveFeedback,
    MESSAGE_CENTER_REPLY: reply,
    MESSAGE_CENTER_UPLOAD_ATTACHMENT: upload,
    SUBMIT_PRIOR_AUTHORIZATION: requestPriorAuthorization,
    UPDATE_MESSAGE_STATUS: updateStatus,
  },
};
