/*
 * Turns what a member writes into entries of the mailbox: a new conversation, a reply to one, or a
 * file that a later message can attach. The shape of a message depends on the line of business,
 * and both shapes end in entryOf, which builds the entry. An upload has to come before the message
 * that attaches it, because entryOf looks its number up among the person's uploads.
 */
import { z } from 'zod';

import { Business } from '@core/models';
import type { FileAttachmentDTO, UploadResponse } from '@sdks/messagecenter/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import { fullName } from '../../members';
import { rememberFor } from '../../state';
import type { Entry, Words } from './conversations';
import { addMessage, findConversation } from './mailbox';
import { isCategory, tolvaSubjects } from './subjects';

/** The content of each uploaded file in base64, by its document number. */
export const uploadsOf = rememberFor(() => new Map<string, string>());

const file = z.object({ fileIdentifier: z.string(), fileName: z.string(), fileSize: z.string(), fileType: z.string() });
const tolvaMessage = z.object({ body: z.string(), fileAttachments: z.array(file), from: z.string() });
const commercialMessage = z.object({
  categoryId: z.number(),
  subject: z.string(),
  text: z.string(),
  title: z.string().optional(),
});

/**
 * A member's own words have no translation, so the same body fills both places of the language
 * pair.
 */
function entryOf({ person }: Call, body: string, fileAttachments: FileAttachmentDTO[] = []): Entry {
  if (fileAttachments.some(({ fileIdentifier }) => !uploadsOf(person).has(fileIdentifier)))
    throw new HttpError(400, 'An attachment was never uploaded.');
  return { body: [body, body], date: timeFromNow(0), fileAttachments, from: fullName(person) };
}

function readNewMessage(call: Call): [subject: Words, entry: Entry] {
  if (call.business === Business.COMMERCIAL) {
    // Without a title the subject becomes the heading. A text such as "|Who: Ann |When: May" loses
    // its first bar and is split at the other, giving "Who: Ann" and "When: May" on two lines.
    const { categoryId, subject, text, title = subject } = call.parse(commercialMessage);
    if (!isCategory(categoryId)) throw new HttpError(400, 'No such category.');
    // A grievance arrives as pairs, and is shown with one on each line.
    return [[title, title], entryOf(call, text.startsWith('|') ? text.slice(1).replaceAll(' |', '\n') : text)];
  }
  const { body, fileAttachments, subjectId } = call.parse(tolvaMessage.extend({ subjectId: z.string() }));
  const subject = tolvaSubjects.get(subjectId);
  if (!subject) throw new HttpError(400, 'No such subject.');
  return [subject, entryOf(call, body, fileAttachments)];
}

export function compose(call: Call): void {
  const [subject, entry] = readNewMessage(call);
  addMessage(call, { allowReply: true, folder: 'sent', read: true, subject, thread: [entry] });
}

function readReply(call: Call): Entry {
  if (call.business === Business.COMMERCIAL)
    return entryOf(call, call.parse(z.object({ replyBody: z.string() })).replyBody);
  const { body, fileAttachments } = call.parse(tolvaMessage);
  return entryOf(call, body, fileAttachments);
}

export function reply(call: Call): void {
  const conversation = findConversation(call);
  if (!conversation.allowReply) throw new HttpError(409, 'This message takes no replies.');
  // The reply is read before the thread changes, so a body that does not parse, or that names an
  // unknown file, leaves both the thread and the replied mark as they were.
  conversation.thread.push(readReply(call));
  conversation.replied = true;
}

export function upload(call: Call): UploadResponse {
  const { fileData, fileName } = call.parse(z.object({ fileData: z.string(), fileName: z.string() }));
  const uploads = uploadsOf(call.person);
  // The size gives DOC-1 for the first file and DOC-2 for the next. This stays unique only while
  // no entry is removed from the map; a repeated number would overwrite an earlier file.
  const documentNumber = `DOC-${uploads.size + 1}`;
  uploads.set(documentNumber, fileData);
  return { documentNumber, fileName };
}
