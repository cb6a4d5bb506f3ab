import { z } from 'zod';

import { Business, MessageCenter } from '@core/models';
import type { FolderResponse, MessageDetailsResponse } from '@sdks/messagecenter/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { type Account, fullName, type Person } from '../../members';
import { rememberFor } from '../../state';
import { type Conversation, demoConversations } from './conversations';

const { MessageStatus } = MessageCenter;

const mailboxes = rememberFor((owner: Person & { account: Account }) => demoConversations(owner.account, owner));

export const mailboxOf = ({ account, person }: Call) => mailboxes({ ...person, account });

export function findConversation(call: Call, uid = call.params.msgUid): Conversation {
  const conversation = mailboxOf(call).find((each) => each.uid === uid);
  if (!conversation) throw new HttpError(404, 'No such message.');
  return conversation;
}

export function addMessage(call: Call, message: Omit<Conversation, 'uid'>): void {
  const mailbox = mailboxOf(call);
  mailbox.push({ ...message, uid: `message-${mailbox.length + 1}` });
}

const hasAttachments = ({ thread }: Conversation) => thread.some(({ fileAttachments }) => fileAttachments?.length);

export function getFolder(call: Call): FolderResponse {
  if (call.business === Business.TOLVA && !call.account.email)
    throw new HttpError(422, { code: 'mcnoemail.422.01', message: 'No e-mail address on file.' });
  const name = call.params.folder === 'saved' ? 'archived' : call.params.folder;
  const own = fullName(call.person);
  const listed = mailboxOf(call).filter(({ folder, replied }) => folder === name || (replied && name === 'sent'));
  return {
    messages: listed.flatMap((conversation) => {
      const { chatTranscript, deleted, read, starred, subject, thread, uid } = conversation;
      return thread.slice(-1).map(({ date, from }) => ({
        chatTranscript,
        deleted,
        // What a member has answered stays a message from whoever wrote to them.
        from: name === 'sent' ? from : (thread.findLast((entry) => entry.from !== own)?.from ?? from),
        hasAttachments: hasAttachments(conversation),
        origin: call.business === Business.COMMERCIAL ? 'SECURE' : undefined,
        read,
        received: date,
        starred,
        subject: call.say(...subject),
        uid,
      }));
    }),
  };
}

export function getDetails(call: Call): MessageDetailsResponse {
  const conversation = findConversation(call);
  const { allowReply = false, claimNumber, expired, read, ruleId, subject, thread, uid, umgaNotice } = conversation;
  return {
    allowReply,
    claimNumber,
    expired,
    hasAttachments: hasAttachments(conversation),
    read,
    ruleId,
    subject: call.say(...subject),
    thread: thread.map((entry) => ({ ...entry, body: call.say(...entry.body) })),
    uid,
    umgaNotice,
  };
}

const changes: Record<MessageCenter.MessageStatus, (conversation: Conversation) => Partial<Conversation>> = {
  [MessageStatus.ARCHIVED]: () => ({ deleted: false, folder: 'archived' }),
  [MessageStatus.DELETED]: () => ({ deleted: true }),
  [MessageStatus.FLAG]: () => ({ starred: true }),
  [MessageStatus.INBOX]: ({ folder }) => ({ deleted: false, folder: folder === 'sent' ? 'sent' : 'inbox' }),
  [MessageStatus.READ]: () => ({ read: true }),
  [MessageStatus.UNFLAG]: () => ({ starred: false }),
  [MessageStatus.UNREAD]: () => ({ read: false }),
};

const statusOfFolder = { deleted: MessageStatus.DELETED, inbox: MessageStatus.INBOX, saved: MessageStatus.ARCHIVED };

const tolvaUpdate = z.object({
  folder: z.enum(['deleted', 'inbox', 'saved']).optional(),
  read: z.boolean().optional(),
  uids: z.array(z.string()),
});

export function updateStatus(call: Call): void {
  function apply(uid: string | undefined, status: MessageCenter.MessageStatus) {
    const conversation = findConversation(call, uid);
    Object.assign(conversation, changes[status](conversation));
  }

  if (call.business === Business.COMMERCIAL) {
    const status = z.enum(MessageStatus).safeParse(call.params.status).data;
    if (!status) throw new HttpError(400, 'No such status.');
    apply(call.params.msgUid, status);
    return;
  }
  const { folder, read, uids } = call.parse(tolvaUpdate);
  for (const uid of uids) {
    if (read) apply(uid, MessageStatus.READ);
    if (folder) apply(uid, statusOfFolder[folder]);
  }
}
