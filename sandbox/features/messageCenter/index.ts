import { DateTime } from 'luxon';

import { formatDate } from '@core/format';
import { Business } from '@core/models';
import { MessageCenterFeatures as Flag } from '@sdks/messagecenter/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { makePdf } from '../../files';
import { contactOf, fullName } from '../../members';
import { primaryDoctorOf } from '../providerFinder/primaryCare';
import { RIDE } from './conversations';
import { findConversation, getDetails, getFolder, mailboxOf, updateStatus } from './mailbox';
import { giveFeedback, requestPriorAuthorization } from './requests';
import { compose, reply, upload, uploadsOf } from './sending';
import { getSubjects } from './subjects';

async function letter({ account, person }: Call, title: string, ...lines: string[]): Promise<string> {
  return (await makePdf({ title, lines: [fullName(person), account.planName, ...lines] })).toString('base64');
}

/** To whom a driver takes the member, and from where. */
function rideDetails(call: Call): string[] {
  const doctor = primaryDoctorOf(call, call.person)?.provider;
  const day = formatDate(DateTime.now().plus({ weeks: 1 }).set({ weekday: 3 }).toISODate());
  const home = contactOf(call).address.street;
  return [
    ...(doctor
      ? [
          call.say(
            `Your visit: ${doctor.name}, ${doctor.offices[0].street}`,
            `Su cita: ${doctor.name}, ${doctor.offices[0].street}`,
          ),
        ]
      : []),
    call.say(`${day}, 9:30 a.m.`, `${day}, 9:30 a. m.`),
    call.say(`Your driver comes at 8:45 a.m. to ${home}.`, `Pasarán a recogerle a las 8:45 a. m. en ${home}.`),
    call.say('Has your visit moved? Reply to our message.', '¿Cambió su cita? Responda a nuestro mensaje.'),
  ];
}

function getAttachment(call: Call) {
  const { subject, thread } = findConversation(call);
  const files = thread.flatMap(({ fileAttachments = [] }) => fileAttachments);
  const file = files.find(({ fileIdentifier }) => fileIdentifier === call.params.attachmentId);
  if (!file) throw new HttpError(404, 'No such attachment.');
  return (
    uploadsOf(call.person).get(file.fileIdentifier) ??
    letter(call, file.fileIdentifier, call.say(...subject), ...(file.fileIdentifier === RIDE ? rideDetails(call) : []))
  );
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
