import { poll } from '@core/device';
import { hasStatus } from '@core/errors';
import { ChatbotEvent, eventBus } from '@core/events';
import { Chat } from '@core/models';
import { consoleLog, delay } from '@core/utils';

import type { ChatbotContent } from '../content';
import type { StateUpdate } from '../contract';
import type { ChatbotService, RefreshResult } from '../services/ChatbotService';
import { DEFAULT_LIVE_AGENT_STATE } from '../state';
import { ErrorTypes, generateNodeID, nodeFactory } from './nodes';

const { LIVE_AGENT_INITIATION, LIVE_AGENT_UPDATE } = Chat.BlockKitDirective;

const INTERVAL = 2000;
/** A queue moves slowly. */
const EXTRA_DELAY_IN_QUEUE = 1000;

const FIRST_POSITION = DEFAULT_LIVE_AGENT_STATE.nextPosition;

/** What the back end says of an agent's chat that it still knows. */
const AGENT_LEFT: RefreshResult = {
  newDirectives: { metadata: { conversationState: Chat.ConversationState.AGENT_LEFT }, type: LIVE_AGENT_UPDATE },
};

const toStateUpdate = ({ newDirectives, newModal, newNodes }: RefreshResult): StateUpdate => ({
  newDirective: newDirectives,
  newMessages: newNodes && [{ id: generateNodeID(), uiBlocks: newNodes }],
  newModal: newModal && { id: generateNodeID(), uiBlock: newModal },
});

/** Asks for the bot's answer until it is there, and for an agent's messages until the chat ends. */
export class PollingManager {
  private enableRefreshTimeoutMessage = false;
  private isNewlyForgotten = true;
  private loop?: AbortController;
  private maxAttemptsEnabled = true;
  private nextPosition = FIRST_POSITION;
  private queueEnabled = false;
  private unanswered = 0;

  constructor(
    private service: ChatbotService,
    private content: ChatbotContent,
    private readonly maxUnansweredPolls: number,
  ) {}

  /** Goes on with a loop that runs already. */
  startPolling({ maxAttemptsEnabled }: { maxAttemptsEnabled: boolean }): void {
    this.maxAttemptsEnabled = maxAttemptsEnabled;
    if (this.loop) return;
    const loop = new AbortController();
    this.loop = loop;
    this.unanswered = 0;
    void poll(() => this.ask(loop.signal), { interval: INTERVAL, signal: loop.signal }).finally(() => {
      if (this.loop === loop) this.loop = undefined;
    });
  }

  stopPolling(): void {
    this.loop?.abort();
    this.loop = undefined;
  }

  resetNextPosition(): void {
    this.nextPosition = FIRST_POSITION;
  }

  updateService({ chatbotService }: { chatbotService: ChatbotService }): void {
    this.service = chatbotService;
  }

  updateContent({ content }: { content: ChatbotContent }): void {
    this.content = content;
  }

  updateEnableRefreshTimeoutMessage(isEnabled: boolean): void {
    this.enableRefreshTimeoutMessage = isEnabled;
  }

  setQueueUsage(queueEnabled: boolean): void {
    this.queueEnabled = queueEnabled;
  }

  /** Gives something once the loop has done its work. */
  private async ask(signal: AbortSignal): Promise<true | undefined> {
    if (this.queueEnabled) await delay(EXTRA_DELAY_IN_QUEUE, signal);
    const isWithAgent = !this.maxAttemptsEnabled;
    const result = await this.refresh(isWithAgent);
    if (signal.aborted) return undefined;
    // Once for each answer: a back end that forgets every conversation is just silent.
    if (result.isForgotten && this.isNewlyForgotten) {
      this.isNewlyForgotten = false;
      this.loop = undefined;
      eventBus.emit(ChatbotEvent.STATE_UPDATE, { isForgotten: true });
      return true;
    }

    const { newDirectives: directive, newModal, newNodes, nextPosition } = result;
    if (nextPosition) this.nextPosition = nextPosition;
    if (directive?.type === LIVE_AGENT_INITIATION)
      this.nextPosition = directive.metadata.nextPosition || FIRST_POSITION;

    const isAnswer = Boolean(newModal ?? newNodes ?? (directive?.type !== LIVE_AGENT_UPDATE && directive));
    if (isAnswer) this.isNewlyForgotten = true;
    const isOver = this.maxAttemptsEnabled && (isAnswer || ++this.unanswered >= this.maxUnansweredPolls);
    // What listens may ask for the next answer at once.
    if (isOver) this.loop = undefined;

    if (isAnswer || directive) eventBus.emit(ChatbotEvent.STATE_UPDATE, toStateUpdate(result));
    else if (isOver) this.endWait();
    return isOver || undefined;
  }

  /** A failure has nothing new to tell, unless it says that there is no such conversation. */
  private async refresh(isWithAgent: boolean): Promise<RefreshResult & { isForgotten?: boolean }> {
    try {
      return await this.service.refreshConversation({
        isLiveChatConversation: isWithAgent,
        ...(isWithAgent && { nextPosition: this.nextPosition }),
      });
    } catch (error) {
      consoleLog.warn('Failed to refresh the conversation', error);
      if (!hasStatus(error, 404)) return {};
      return isWithAgent ? AGENT_LEFT : { isForgotten: true };
    }
  }

  /** Even a silent end is announced, or the next input would not start the polling again. */
  private endWait(): void {
    if (!this.enableRefreshTimeoutMessage) {
      eventBus.emit(ChatbotEvent.STATE_UPDATE, {});
      return;
    }
    const errorNode = nodeFactory.buildErrorNode(this.content, generateNodeID(), ErrorTypes.MAX_UNANSWERED_POLLS);
    eventBus.emit(ChatbotEvent.STATE_UPDATE, { newMessages: [errorNode] });
  }
}
