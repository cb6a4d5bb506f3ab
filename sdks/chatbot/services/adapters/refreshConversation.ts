/*
 * Turns one refresh answer into at most one directive, at most one modal and the new messages.
 * Blocks are formatted and sorted first; the directive is then chosen from three sources. The
 * live-agent state is read from the service context to find out what is new, but is not changed
 * here.
 */
import { Chat } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { consoleLog, hasProp, isDefined } from '@core/utils';

import type { LiveAgentState } from '../../state';
import { isWithAgent } from '../../utils/liveAgent';
import type { RefreshResult } from '../ChatbotService';
import type { ChatbotServiceContext } from '../ChatbotServiceContext';
import type { BlockKitItem, BlockKitModal, ChatDirective, LiveAgentUpdateDirective } from '../types';
import {
  type BlockDTO,
  type ConversationMetadataDTO,
  type DirectiveDTO,
  DirectiveType,
  type RefreshResponse,
} from '../wire';
import { formatHiddenElement, unknownBlockTransformer } from './blocks';
import { isDirective, isModal, isNode } from './categories';

const { BlockKitDirective, ConversationState } = Chat;

function formatDirective(directive: DirectiveDTO): ChatDirective | undefined {
  // Checked before the destructuring and the switch, since a directive comes from the wire and may
  // lack its type.
  if (!hasProp(directive, 'type')) {
    consoleLog.warn('Unable to format directive: ', directive);
    return undefined;
  }
  const { adobetag, appUrlParams, followUpData, value } = directive;
  switch (directive.type) {
    case DirectiveType.Navigation: {
      // The follow-up is formatted now but travels with the directive, so it can join the chat
      // after the member returns.
      const hiddenElement = formatHiddenElement(followUpData);
      return { appUrlParams, hiddenElement, tag: value ?? '', type: BlockKitDirective.NAVIGATION };
    }
    case DirectiveType.Intervention:
      return { adobetag, type: BlockKitDirective.INTERVENTION, value };
    default:
      consoleLog.warn('Directive present, but of an unknown type!', directive);
      return undefined;
  }
}

/** Reports only what has changed. What is not taken over is reported again by the next answer. */
function liveAgentUpdateExtraction(
  { agentName, conversationState, isAgentTyping, nextPosition }: ConversationMetadataDTO,
  liveAgent: LiveAgentState,
): LiveAgentUpdateDirective | undefined {
  // Starts empty and gets a key per change, so the number of keys at the end tells whether there
  // is anything to report.
  const metadata: LiveAgentUpdateDirective['metadata'] = {};
  if (conversationState && conversationState !== liveAgent.conversationState) {
    metadata.conversationState = conversationState;
  }
  // A new name counts just in an answer that also says `AGENT_JOINED`. `firstAgent` is set when
  // the state has no name yet; a later change of agent brings the new name without it.
  if (agentName && agentName !== liveAgent.agentName && conversationState === ConversationState.AGENT_JOINED) {
    if (!liveAgent.agentName) metadata.firstAgent = true;
    metadata.agentName = agentName;
  }
  // With 4 in the state, an answer with 6 reports 6 and one with 4 reports nothing. A position of
  // 0 is falsy and is skipped as well.
  if (nextPosition && nextPosition !== liveAgent.nextPosition) metadata.nextPosition = nextPosition;
  if (isAgentTyping && !liveAgent.isAgentTyping) metadata.isAgentTyping = true;
  return Object.keys(metadata).length > 0 ? { metadata, type: BlockKitDirective.LIVE_AGENT_UPDATE } : undefined;
}

export class RefreshConversationAdapter extends AbstractAdapter<ChatbotServiceContext> {
  /**
   * The order of the `??` chain is the priority: an explicit directive beats a live-agent update,
   * which beats a directive found among the blocks. `nextPosition` is passed on separately while a
   * live agent is in the state, whichever directive wins.
   */
  transformResponse({ conversationMetadata, directives, uiBlocks }: RefreshResponse): RefreshResult {
    const { directive, modal, nodes } = this.transformBlocks(uiBlocks);
    return {
      newDirectives: this.transformDirectives(directives) ?? this.transformMetadata(conversationMetadata) ?? directive,
      newModal: modal,
      newNodes: nodes,
      ...(this.context.state.liveAgent && { nextPosition: conversationMetadata?.nextPosition }),
    };
  }

  /** The last directive and the last modal win. */
  transformBlocks(uiBlocks: BlockDTO[] = []) {
    const nodes: BlockKitItem[] = [];
    let directive: ChatDirective | undefined;
    let modal: BlockKitModal | undefined;
    // Order matters: nodes keep the order of the answer, while a later directive or modal replaces
    // the earlier one. A block that fails is logged and skipped, so the rest of the answer still
    // arrives.
    for (const block of uiBlocks) {
      const record = unknownBlockTransformer(block);
      if (!record) {
        consoleLog.warn('Empty Block seen after transformations!', block);
      } else if (isDirective(record)) {
        if (directive) consoleLog.warn('Second directive seen in single API response!');
        directive = record;
      } else if (isModal(record)) {
        if (modal) {
          consoleLog.warn('Second Modal seen in single API response! Overwritting modal to show latest!');
        }
        modal = record;
      } else if (isNode(record)) {
        nodes.push(record);
      } else {
        consoleLog.warn('Unknown BlockKit Category seen!');
      }
    }
    return { directive, modal, nodes: nodes.length > 0 ? nodes : undefined };
  }

  /** The survey after an agent's chat is the bot's, who may call the next agent in that very answer. */
  transformMetadata(metadata?: ConversationMetadataDTO) {
    // Undefined when no agent is in the chat, which lets the `??` chain go on to a directive from
    // the blocks, such as the initiation of a live agent.
    const { liveAgent } = this.context.state;
    return liveAgent && isWithAgent(liveAgent) && metadata ? liveAgentUpdateExtraction(metadata, liveAgent) : undefined;
  }

  transformDirectives(directives: DirectiveDTO[] = []) {
    // Unusable directives go first, so the last valid one wins even if a broken one follows it. An
    // empty list gives undefined from `at(-1)`, and the next source gets its turn.
    const formatted = directives.map(formatDirective).filter(isDefined);
    if (formatted.length > 1) {
      consoleLog.warn('Too many directives sent at once, dropping all but the last!', formatted);
    }
    return formatted.at(-1);
  }
}
