import { readMoment } from '@core/format';
import { MessageCenter } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';
import { asEnumOrUndefined } from '@core/utils';

import type { Folder, FolderStatus, MessageSummary, Summaries } from '../types';
import { type FolderResponse, type FolderStatusResponse, type MessageSummaryDTO, TolvaFolderType } from '../wire';

const { FolderType } = MessageCenter;

/** The back end has no such folders; their messages are picked from the others. */
const DERIVED_FOLDERS = [FolderType.CHAT_TRANSCRIPTS, FolderType.DELETED, FolderType.IMPORTANT];

interface FolderAnswers {
  /** One answer for each of `validFolders`, in the same order. */
  serverModel: FolderResponse[];
  validFolders: MessageCenter.FolderType[];
}

export const messagesOf = (folder: FolderResponse | undefined) => findList(folder, 'messages', 'name', 'totalCount');

function toSummary(message: MessageSummaryDTO): MessageSummary {
  return {
    flagged: Boolean(message.starred),
    from: message.from,
    hasAttachments: Boolean(message.hasAttachments),
    isChatTranscript: Boolean(message.chatTranscript),
    origin: message.origin,
    read: message.read,
    received: readMoment(message.received),
    subject: message.subject,
    uid: message.uid,
  };
}

function addToFolder(folder: Folder, message: MessageSummary): void {
  folder.count += 1;
  if (message.read !== true) folder.unread += 1;
  folder.messages.push(message);
}

export class MessageSummaryAdapter extends AbstractAdapter {
  /** `offered` are the folders that the member has: without one for transcripts, these stay in the inbox. */
  transformResponse({ serverModel, validFolders }: FolderAnswers, offered: MessageCenter.FolderType[]): Summaries {
    const summaries: Summaries = {};
    const folderOf = (type: MessageCenter.FolderType) => (summaries[type] ??= { count: 0, messages: [], unread: 0 });
    [...validFolders, ...DERIVED_FOLDERS].forEach(folderOf);

    // A conversation with a reply is in two answers, but belongs in a derived folder once.
    const placed = new Set<string>();
    validFolders.forEach((source, index) => {
      for (const message of messagesOf(serverModel[index])) {
        const summary = toSummary(message);
        for (const type of this.foldersOf(message, source, offered)) {
          const key = `${type} ${message.uid}`;
          if (!placed.has(key)) addToFolder(folderOf(type), summary);
          placed.add(key);
        }
      }
    });
    return summaries;
  }

  private foldersOf(message: MessageSummaryDTO, source: MessageCenter.FolderType, offered: MessageCenter.FolderType[]) {
    if (message.deleted) return [FolderType.DELETED];
    const home =
      message.chatTranscript && offered.includes(FolderType.CHAT_TRANSCRIPTS) ? FolderType.CHAT_TRANSCRIPTS : source;
    return message.starred ? [home, FolderType.IMPORTANT] : [home];
  }
}

export class TolvaMessageStatusAdapter extends AbstractAdapter {
  transformResponse({ name, totalCount, unreadCount }: FolderStatusResponse): FolderStatus {
    const folder = asEnumOrUndefined(TolvaFolderType)(name);
    return { count: totalCount, folder: folder && FolderType[folder], unread: unreadCount };
  }
}
