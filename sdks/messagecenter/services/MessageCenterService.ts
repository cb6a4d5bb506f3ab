import { MappedCache, SimpleCache } from '@core/cache';
import { stripHTMLTags } from '@core/content';
import { eventBus, MessageCenterEvent } from '@core/events';
import type { PickedFile } from '@core/files';
import { watchMember } from '@core/lifecycle';
import { MessageCenter } from '@core/models';
import {
  AbstractService,
  type CallServiceOptions,
  refreshAfter,
  type ServiceContext,
  type ServiceEndpoint,
  settleAddition,
} from '@core/service';

import type { MessageCenterFeatures } from '../contract';
import { MessageDetailsAdapter } from './adapters/details';
import { MessageSummaryAdapter, messagesOf } from './adapters/summary';
import {
  COMPOSE_MESSAGE,
  GET_ATTACHMENT,
  GET_MESSAGE_CENTER_SUBJECTS,
  GET_MESSAGE_DETAILS,
  GET_MESSAGE_SUMMARY,
  MESSAGE_CENTER_REPLY,
} from './endpoints';
import { getEnabledFolders } from './folders';
import type {
  Attachment,
  Feedback,
  FeedbackResult,
  FolderStatus,
  MessageDetails,
  MessageKey,
  NewMessage,
  PriorAuthorizationRequest,
  PriorAuthorizationResult,
  Reply,
  StatusChange,
  Subject,
  Summaries,
  UploadResult,
} from './types';
import type { FolderResponse, MessageDetailsResponse, MessageSummaryDTO, SubjectsResponse } from './wire';

const { FolderType } = MessageCenter;

type ThreadEntryDTO = MessageDetailsResponse['thread'][number];

/** The text of a new message or reply, as each line names it. */
type SentText = Partial<Record<'body' | 'replyBody' | 'text', string>>;

/** The back end may give a text back with tags and entities, and an appeal without its bars. */
const plain = (text = '') => stripHTMLTags(text).replace(/[\s|]+/g, '');

/** Whether an entry says what was sent. Files alone don't tell. */
function holds({ body, replyBody, text }: SentText) {
  const sent = plain(text ?? replyBody ?? body);
  return (entry: ThreadEntryDTO) => sent !== '' && plain(entry.body) === sent;
}

export type MessageCenterServiceContext = Pick<
  ServiceContext<unknown, MessageCenterFeatures>,
  'features' | 'language' | 'serviceProvider' | 'state'
>;

interface LineAdapters {
  composeMessageAdapter: { transformRequest(message: NewMessage): SentText };
  messageCenterSubjectAdapter: { transformResponse(body: SubjectsResponse | undefined): { subjects: Subject[] } };
  messageReplyAdapter: { transformRequest(reply: Reply): SentText };
}

export abstract class MessageCenterService extends AbstractService<MessageCenterServiceContext> {
  static readonly VALID_REQUEST_FOLDERS = [FolderType.ARCHIVED, FolderType.INBOX, FolderType.SENT, FolderType.UNREAD];

  /** What this line's back end can do. The screens offer nothing else. */
  abstract readonly supports: Record<'attachments' | 'flags' | 'grievances' | 'pharmacy', boolean>;
  protected abstract readonly adapters: LineAdapters;

  private readonly messageDetailsAdapter = new MessageDetailsAdapter();
  private readonly messageSummaryAdapter = new MessageSummaryAdapter();
  private readonly detailsCache = new MappedCache<MessageDetailsResponse, string>();
  private readonly summaryCache = new SimpleCache<Summaries>();

  abstract getFolderStatus(folder: MessageCenter.FolderType): Promise<FolderStatus>;
  /** The letter, as a PDF in base64. */
  abstract getNotice(fileId: string): Promise<{ fileData: string }>;
  abstract giveFeedback(feedback: Feedback): Promise<FeedbackResult>;
  abstract submitPriorAuthorization(request: PriorAuthorizationRequest): Promise<PriorAuthorizationResult>;
  abstract uploadAttachment(
    file: PickedFile,
    onUploadProgress?: CallServiceOptions['onUploadProgress'],
  ): Promise<UploadResult>;
  protected abstract getFolderName(folder: MessageCenter.FolderType): string;
  protected abstract sendStatus(change: StatusChange): Promise<unknown>;

  getFolders(): MessageCenter.FolderType[] {
    return getEnabledFolders(this.context.features).filter(
      (folder) => folder !== FolderType.IMPORTANT || this.supports.flags,
    );
  }

  async getSummary(folders = this.getFolders(), { clearCache = false } = {}): Promise<Summaries> {
    const validFolders = this.getValidFolders(folders);
    if (clearCache) this.summaryCache.clearCache();
    const load = () =>
      this.summaryCache.getCachedOrExecute(async () => {
        const serverModel = await this.getSummaryFolders(validFolders);
        return this.messageSummaryAdapter.transformResponse({ serverModel, validFolders }, folders);
      });

    const hasMemberLeft = watchMember();
    // Asked twice, so that an answer that a change has overtaken gives way to a newer one.
    const summaries = await load().then((first) => (hasMemberLeft() ? first : load()));
    // After a logout or a family switch, whoever listens shows somebody else's messages.
    if (hasMemberLeft()) return summaries;

    this.invalidateChangedMessageDetailsCache(summaries);
    eventBus.emit(MessageCenterEvent.SUMMARY_UPDATED, { summaries });
    return summaries;
  }

  async getDetails(
    { msgOrigin, msgUid }: MessageKey,
    endpoint?: ServiceEndpoint<MessageDetailsResponse>,
  ): Promise<MessageDetails> {
    const body = await this.detailsCache.getCachedOrExecute(async () => {
      const answer = await this.serviceProvider.callService(endpoint ?? this.getDetailsEndpoint(msgUid, msgOrigin));
      // Refused before it is kept, or every retry would get the same answer.
      if (!Array.isArray(answer.thread)) throw new Error('The message has no thread');
      return answer;
    }, msgUid);
    const details = this.messageDetailsAdapter.transformResponse(body);
    if (details.read === false) this.summaryCache.clearCache();
    return details;
  }

  /** The file's content in base64. */
  getAttachment({ id }: Attachment, msgUid: string): Promise<string> {
    return this.serviceProvider.callService(
      GET_ATTACHMENT.setParams({ mbrUid: this.mbrUid, msgUid, attachmentId: id }),
    );
  }

  async getSubjects(): Promise<{ subjects: Subject[] }> {
    const body = await this.serviceProvider.callService(GET_MESSAGE_CENTER_SUBJECTS.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.messageCenterSubjectAdapter.transformResponse(body);
  }

  async composeMessage(message: NewMessage): Promise<void> {
    const body = this.adapters.composeMessageAdapter.transformRequest(message);
    const write = () => this.serviceProvider.callService(COMPOSE_MESSAGE.setParams({ mbrUid: this.mbrUid }), body);
    const look = {
      idOf: ({ uid }: MessageSummaryDTO) => uid,
      list: async () => messagesOf(await this.getFolder(FolderType.SENT)),
      sent: [COMPOSE_MESSAGE, body],
      toAnswer: async ({ origin, uid }: MessageSummaryDTO) => (await this.readThread(uid, origin)).some(holds(body)),
    };
    await refreshAfter(() => settleAddition<MessageSummaryDTO, unknown>(write, look), this.summaryCache);
  }

  async replyToMessage({ msgOrigin, msgUid }: MessageKey, reply: Reply): Promise<void> {
    const body = this.adapters.messageReplyAdapter.transformRequest(reply);
    const params = { mbrUid: this.mbrUid, msgUid, msgOrigin };
    const write = () => this.serviceProvider.callService(MESSAGE_CENTER_REPLY.setParams(params), body);
    const look = {
      idOf: ({ body: text, date }: ThreadEntryDTO) => `${date} ${text}`,
      list: () => this.readThread(msgUid, msgOrigin),
      sent: [MESSAGE_CENTER_REPLY, msgUid, body],
      toAnswer: holds(body),
    };
    await this.change(msgUid, () => settleAddition<ThreadEntryDTO, unknown>(write, look));
  }

  updateMessageStatus(change: StatusChange): Promise<void> {
    return this.change(change.msgUid, () => this.sendStatus(change));
  }

  protected getFolder(folder: MessageCenter.FolderType): Promise<FolderResponse> {
    return this.serviceProvider.callService(GET_MESSAGE_SUMMARY.setParams(this.getSummaryParams(folder)));
  }

  protected getSummaryParams(folder: MessageCenter.FolderType) {
    return { mbrUid: this.mbrUid, folder: this.getFolderName(folder) };
  }

  private getValidFolders(folders: MessageCenter.FolderType[]) {
    return folders.filter((folder) => MessageCenterService.VALID_REQUEST_FOLDERS.includes(folder));
  }

  private getSummaryFolders(validFolders: MessageCenter.FolderType[]) {
    return Promise.all(validFolders.map((folder) => this.getFolder(folder)));
  }

  private async readThread(msgUid: string, msgOrigin?: string) {
    return (await this.serviceProvider.callService(this.getDetailsEndpoint(msgUid, msgOrigin))).thread;
  }

  private getDetailsEndpoint(msgUid: string, msgOrigin?: string) {
    return GET_MESSAGE_DETAILS.setParams({ mbrUid: this.mbrUid, msgUid, msgOrigin });
  }

  private async change(msgUid: string, write: () => Promise<unknown>): Promise<void> {
    await refreshAfter(write, this.summaryCache, { clearCache: () => this.detailsCache.invalidateEntry(msgUid) });
  }

  /** A conversation has changed when it has a newer entry, or has turned read or unread. */
  private invalidateChangedMessageDetailsCache(summaries: Summaries): void {
    const held = this.detailsCache.getCache();
    for (const { read, received, uid } of Object.values(summaries).flatMap(({ messages }) => messages)) {
      const details = held.get(uid);
      if (!details) continue;
      const hasNewEntry = details.thread.every(({ date }) => Date.parse(date) < received.toMillis());
      if (hasNewEntry || details.read !== read) this.detailsCache.invalidateEntry(uid);
    }
  }
}
