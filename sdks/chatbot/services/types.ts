import type { PickedFile } from '@core/files';
import type { Chat } from '@core/models';

/** A place to go: an `AppUrl`, a navigation tag or a web address, with the parameters that it gets. */
export interface ChatDestination {
  url?: string;
  params?: object;
}

export interface EmbeddedLink {
  link?: string;
  text?: string;
  title?: string;
  type?: Chat.EmbeddedLinkType;
}

/** A file of a live-agent conversation, or the agent's request for one. */
export interface ChatAttachmentDescriptor {
  chatId?: string;
  requestType?: `${Chat.ChatAttachmentRequestTypeEnum}`;
  file?: { fileId?: string; fileName?: string; fileSize?: number; fileType?: string };
}

export interface ChatBubbleBlock {
  type: Chat.BlockKitItemType.CHAT_BUBBLE;
  text: string;
  isUser: boolean;
  /** Absent on what the member says and on errors. */
  messageType?: `${Chat.ChatBubbleMessageType}`;
  links?: EmbeddedLink[];
  textLinks?: EmbeddedLink[];
  attachment?: ChatAttachmentDescriptor;
}

export interface ChatButtonRecord {
  text: string;
  type: Chat.BlockKitChatButtonTypes;
  /** What is sent back to the bot, or where a navigation leads. */
  value: string;
  adobeTag?: string;
  appUrlParams?: object;
  disabled?: boolean;
  /** Joins the conversation once the member is back from where the button led. */
  hiddenElement?: MessageNode;
  subtext?: string;
}

export interface ChatButtonBlock {
  type: Chat.BlockKitItemType.CHAT_BUTTON;
  buttons: ChatButtonRecord[];
  pageSize: number;
}

export interface ButtonGroupBlock {
  type: Chat.BlockKitItemType.BUTTON_GROUP;
  sections: { title: string; buttons: ChatButtonBlock }[];
}

export interface SurveyQuestionBlock {
  type: Chat.BlockKitItemType.SURVEY_QUESTION;
  question: string;
  responses: { text: string; value: string; questionId?: string }[];
}

export interface ChatMarkerBlock {
  type: Chat.BlockKitItemType.CHAT_MARKER;
  context: Chat.ChatMarkerContext;
}

export interface InlineAgentProfileBlock {
  type: Chat.BlockKitItemType.INLINE_AGENT_PROFILE;
  name: string;
  topic: string;
}

export interface InlineSurveyProfileBlock {
  type: Chat.BlockKitItemType.INLINE_SURVEY_PROFILE;
}

/** One page of the benefits card. */
export interface PlanProgress {
  planNetwork: string;
  /** How much of each yearly amount is used up. */
  progress?: { title: string; spent: string; total: string; percent: number }[];
}

export interface InlineBenefitsBlock {
  type: Chat.BlockKitItemType.INLINE_BENEFITS;
  benefits: {
    benefitPlanName?: string;
    benefitsSummaryUrl?: string;
    benefitsSummaryUrlParams?: object;
    coverageType?: string;
    coveredMember?: string;
    planProgress: PlanProgress[];
    planSummaryDescription?: string;
    planSummaryTag?: string;
  };
}

export interface ChatIdCard {
  /** Base64 pictures. */
  frontImage: string;
  backImage: string;
  download: ChatDestination;
  email: ChatDestination;
  fax: ChatDestination;
  mail: ChatDestination;
  more?: ChatDestination;
}

export interface InlineIdCardBlock {
  type: Chat.BlockKitItemType.INLINE_ID_CARD;
  idCard: ChatIdCard;
}

export interface GeneralInfoItem {
  title: string;
  description?: string;
}

export interface GeneralInfoModal {
  type: Chat.BlockKitModalType.GENERAL_INFO;
  items: GeneralInfoItem[];
  subTitle?: string;
  title?: string;
}

export interface ChatClaim {
  claimDetailsUrl?: string;
  claimDetailsUrlParams: { adobetag?: string; claimNumber?: string; claimType?: string; claimUid?: string };
  claimNumber?: string;
  claimStartDate?: string;
  claimStatus?: string;
  claimUid?: string;
  deniedReasonCodes?: GeneralInfoModal;
  memberResponsibilityAmount?: number | string;
  providerName?: string;
  statusDescription?: string;
}

export interface InlineClaimsBlock {
  type: Chat.BlockKitItemType.INLINE_CLAIMS;
  adobeTag?: string;
  claims: ChatClaim[];
}

export interface MultipleInfoItem {
  type: Chat.BlockKitMultipleInfoItemType.InfoSection;
  help?: string;
  limitation?: GeneralInfoModal;
  sections: {
    type: Chat.BlockKitMultipleInfoSectionType.InfoSubSection;
    title?: string;
    details: { text?: string; type?: string; value?: string }[];
  }[];
  subtitle?: string;
  title?: string;
}

export interface MultipleInfoBlock {
  type: Chat.BlockKitItemType.MULTIPLE_INFO;
  items: MultipleInfoItem[];
}

export type BlockKitItem =
  | ButtonGroupBlock
  | ChatBubbleBlock
  | ChatButtonBlock
  | ChatMarkerBlock
  | InlineAgentProfileBlock
  | InlineBenefitsBlock
  | InlineClaimsBlock
  | InlineIdCardBlock
  | InlineSurveyProfileBlock
  | MultipleInfoBlock
  | SurveyQuestionBlock;

/** One turn of the chat, drawn together. */
export interface MessageNode {
  id: string;
  uiBlocks: BlockKitItem[];
}

export interface PanelSelectItem {
  text: string;
  checked?: boolean;
  subtext?: string;
  value?: string;
}

export interface PanelInfoCategory {
  title?: string;
  highlightTitle?: string;
  highlightType?: string;
  content: { title?: string; rows?: { text?: string; value?: string }[] };
}

export interface PanelSelectModal {
  type: Chat.BlockKitModalType.PANEL_SELECT;
  filtering?: 'alpha';
  infoSubsection?: { title?: string; items: PanelInfoCategory[] };
  items?: PanelSelectItem[];
  multi: boolean;
  /** What the bot takes as "none of these". */
  noResponse?: string;
  optional: boolean;
  submitButtonText?: string;
  subtitle?: string;
  title?: string;
}

export interface PdfDisplayModal {
  type: Chat.BlockKitModalType.PDF_DISPLAY;
  base64PDF?: string;
  saveName: string;
  title: string;
}

export interface IdCardDisplayModal {
  type: Chat.BlockKitModalType.ID_CARD_DISPLAY;
  idCard: ChatIdCard;
}

/** The modals that carry nothing but their type. */
export interface PlainModal {
  type:
    | Chat.BlockKitModalType.AGENT_TRANSITION
    | Chat.BlockKitModalType.CONFIRM_CLOSE
    | Chat.BlockKitModalType.WELCOME_MODAL;
}

export type BlockKitModal = GeneralInfoModal | IdCardDisplayModal | PanelSelectModal | PdfDisplayModal | PlainModal;

/** An opening of a modal. */
export interface ChatModal {
  id: string;
  uiBlock: BlockKitModal;
}

export interface NavigationDirective {
  type: Chat.BlockKitDirective.NAVIGATION;
  tag: string;
  appUrlParams?: object;
  hiddenElement?: MessageNode;
}

export interface InterventionDirective {
  type: Chat.BlockKitDirective.INTERVENTION;
  adobetag?: string;
  value?: string;
}

export interface LiveAgentMetadata {
  agentName?: string;
  channelProvider?: string;
  conversationId: string;
  conversationState?: string;
  conversationTopic: string;
  nextPosition: number;
}

export interface LiveAgentInitiationDirective {
  type: Chat.BlockKitDirective.LIVE_AGENT_INITIATION;
  adobeTag?: string;
  /** What the bot says when the hand-over is over. */
  closeResponse?: string;
  metadata: LiveAgentMetadata;
  previousMessages: BlockKitItem[];
}

/** Holds only what has changed. */
export interface LiveAgentUpdateDirective {
  type: Chat.BlockKitDirective.LIVE_AGENT_UPDATE;
  metadata: Partial<Pick<LiveAgentMetadata, 'agentName' | 'conversationState' | 'nextPosition'>> & {
    firstAgent?: true;
    isAgentTyping?: true;
  };
}

export type ChatDirective =
  | InterventionDirective
  | LiveAgentInitiationDirective
  | LiveAgentUpdateDirective
  | NavigationDirective;

/** What a wire block becomes. */
export type BlockKitRecord = BlockKitItem | BlockKitModal | ChatDirective;

/** What a suggestion does when it is pressed. */
export enum GetDigestBubbleClientSkill {
  /** It is said to the bot. */
  INLINE = 'INLINE',
  /** Its value is a place to go. */
  NAVIGATIONAL = 'NAVIGATIONAL',
  NONE = '',
}

/** A suggestion of the bot. */
export interface Skill {
  bubbleId: string;
  clientSkill: GetDigestBubbleClientSkill;
  text: string;
  value: string;
}

export interface UnreadMessages {
  topic?: string;
  unreadMessageCount: number;
}

/** Who looks after the member. */
export interface AdvocateDetails {
  name?: string;
  phoneNumber?: string;
}

/** The file that the member has picked for the agent. */
export interface PendingAttachment extends PickedFile {
  chatId?: string;
  /** 'unsettled': nobody knows whether it arrived. */
  upload?: 'failed' | 'running' | 'unsettled';
}
