/*
 * Describes the data that the chat exchanges with its back end: requests, answers and the blocks
 * to be shown. Only the two enums exist at run time; the interfaces check nothing, so whoever
 * reads an answer has to cope with absent fields. Blocks form one union told apart by `type`, and
 * they can nest, since follow-up data and the live agent panel carry blocks of their own. A
 * refresh answer brings blocks, directives and conversation metadata side by side, and any of the
 * three may be missing.
 */
import type { LiveAgentMetadata } from './types';

/** The back end compares and sends these exactly, case included. */
export enum BlockKitTypeDTO {
  /**
   * The spelling follows no single pattern: `actions` and `section` start in lower case, `Drawer`
   * in upper case, and `InlineIdcard` has a small c. Deriving a value from its key would therefore
   * break the match.
   */
  ACTIONS = 'actions',
  BUTTON_SECTION_GROUP = 'buttonSectionGroup',
  DRAWER = 'Drawer',
  GENERAL_VIEW_ALL = 'GeneralViewAll',
  INLINE_BENEFIT = 'InlineBenefit',
  INLINE_CLAIMS = 'InlineClaims',
  INLINE_EOB = 'InlineEob',
  INLINE_ID_CARD = 'InlineIdcard',
  MULTIPLE_INFO = 'MultipleInfo',
  PANEL_LIST = 'PanelList',
  PANEL_LIVE_AGENT = 'PanelLiveAgent',
  PANEL_SURVEY = 'PanelSurvey',
  SECTION = 'section',
}

export enum DirectiveType {
  Intervention = 'Intervention',
  Navigation = 'Navigation',
}

interface LinkDTO {
  link?: string;
  text?: string;
  title?: string;
  type?: string;
}

export interface SectionDTO {
  type: BlockKitTypeDTO.SECTION;
  /** One file, despite the name. */
  attachments?: {
    chatId?: string;
    requestType?: 'RequestAttachment' | 'UploadAttachment';
    file?: { fileId?: string; fileName?: string; fileSize?: number; fileType?: string };
  };
  links?: LinkDTO[];
  messageType?: 'AGENT' | 'BOT' | 'PRE_AGENT' | 'USER';
  text?: { text?: string };
  textLinks?: LinkDTO[];
}

/** What a choice stands for. On a scale it can be a number. */
type ValueDTO = number | string;

/** What the chat shows once the member is back from where a button or a directive led. */
export interface FollowUpDataDTO {
  /**
   * Recursive: these blocks may hold actions with follow-up data of their own, so code that walks
   * them must not assume a fixed depth.
   */
  uiBlocks?: BlockDTO[];
}

export interface ActionsDTO {
  type: BlockKitTypeDTO.ACTIONS;
  elements?: {
    adobetag?: string;
    appurl?: string;
    appUrlParams?: object;
    followUpData?: FollowUpDataDTO;
    text?: { text?: string };
    value?: ValueDTO;
  }[];
  pageSize?: number;
}

export interface ButtonSectionGroupDTO {
  type: BlockKitTypeDTO.BUTTON_SECTION_GROUP;
  sections?: {
    title?: string;
    /**
     * `disabled` is text, not a boolean, so a plain truth test would take the string 'false' for
     * true.
     */
    options?: { adobetag?: string; disabled?: string; subtext?: string; text?: string; value?: ValueDTO }[];
  }[];
}

export interface DrawerDTO {
  type: BlockKitTypeDTO.DRAWER;
  drawerName?: string;
  items?: { title: string; description?: string }[];
  title?: string;
}

interface SelectableDTO {
  checked?: boolean;
  subtext?: string;
  text?: ValueDTO;
  value?: ValueDTO;
}

export interface GeneralViewAllDTO {
  type: BlockKitTypeDTO.GENERAL_VIEW_ALL;
  items?: SelectableDTO[];
  noResponse?: string;
  title?: string;
}

export interface PanelListDTO {
  type: BlockKitTypeDTO.PANEL_LIST;
  additionalInfo?: {
    title?: string;
    items?: {
      highlightTitle?: string;
      highlightType?: string;
      items?: { title?: string; items?: { text?: string; value?: string }[] }[];
      title?: string;
    }[];
  };
  filtering?: string;
  items?: SelectableDTO[];
  multi?: boolean;
  noResponse?: string;
  optional?: boolean;
  submitButtonText?: string;
  subTitle?: string;
  title?: string;
}

export interface InlineBenefitDTO {
  type: BlockKitTypeDTO.INLINE_BENEFIT;
  contentData?: {
    benefits?: {
      benefitPlanName?: string;
      benefitsSummaryUrl?: string;
      benefitsSummaryUrlParams?: object;
      coverageType?: string;
      coveredMember?: string;
      planProgress?: {
        planNetwork: string;
        /**
         * The amounts come as text while `percent` is a number, so only the latter can be used in
         * arithmetic without parsing.
         */
        progress?: { title: string; spent: string; total: string; percent: number }[];
      }[];
      planSummaryDesc?: string;
      planSummaryTag?: string;
    };
  };
}

export interface InlineClaimsDTO {
  type: BlockKitTypeDTO.INLINE_CLAIMS;
  adobeTag?: string;
  contentData?: {
    claims?: {
      claimDetailsUrl?: string;
      claimDetailsUrlParams?: { adobetag?: string; claimNumber?: string; claimType?: string; claimUid?: string };
      claimNumber?: string;
      claimStartDt?: string;
      claimStatus?: string;
      claimUid?: string;
      /**
       * A whole drawer block, `type` included, so code that takes a `DrawerDTO` accepts it as it
       * is.
       */
      deniedReasonCodes?: DrawerDTO;
      /**
       * May arrive as 12.5 or as '12.5', so narrow the type before calculating or formatting.
       */
      memberResponsibilityAmt?: number | string;
      providerName?: string;
      statusDescription?: string;
    }[];
  };
}

export interface InlineEobDTO {
  type: BlockKitTypeDTO.INLINE_EOB;
  contentData?: { eob?: { clmId?: string; eobBase64String?: string } };
}

export interface InlineIdCardDTO {
  type: BlockKitTypeDTO.INLINE_ID_CARD;
  contentData?: {
    idcard?: {
      backImgBase64String?: string;
      frontImgBase64String?: string;
      downloadUrl?: string;
      downloadUrlParams?: object;
      emailUrl?: string;
      emailUrlParams?: object;
      faxUrl?: string;
      faxUrlParams?: object;
      mailUrl?: string;
      mailUrlParams?: object;
      moreIdCardUrl?: string;
      moreIdCardUrlParams?: object;
    };
  };
}

export interface MultipleInfoDTO {
  type: BlockKitTypeDTO.MULTIPLE_INFO;
  items?: {
    help?: string;
    items?: { title?: string; items?: { text?: string; type?: string; value?: string }[] }[];
    limitations?: DrawerDTO;
    subtitle?: string;
    title?: string;
  }[];
}

export interface PanelLiveAgentDTO {
  type: BlockKitTypeDTO.PANEL_LIVE_AGENT;
  adobeTag?: string;
  closeResponse?: string;
  /**
   * `Partial` lets every metadata field be missing, so defaults have to be filled in before this
   * can pass as a full `LiveAgentMetadata`.
   */
  metadata?: Partial<LiveAgentMetadata>;
  previousMessages?: BlockDTO[];
}

export interface PanelSurveyDTO {
  type: BlockKitTypeDTO.PANEL_SURVEY;
  items?: { metadata?: { questionId?: string }; text?: ValueDTO; value?: ValueDTO }[];
  title?: string;
}

/**
 * Checking `type` narrows a block to one member, after which that member's own fields can be read.
 * A new kind of block needs an enum value, an interface with that value as its `type`, and an
 * entry here; without the entry, `uiBlocks` would not accept it.
 */
export type BlockDTO =
  | ActionsDTO
  | ButtonSectionGroupDTO
  | DrawerDTO
  | GeneralViewAllDTO
  | InlineBenefitDTO
  | InlineClaimsDTO
  | InlineEobDTO
  | InlineIdCardDTO
  | MultipleInfoDTO
  | PanelListDTO
  | PanelLiveAgentDTO
  | PanelSurveyDTO
  | SectionDTO;

export interface DirectiveDTO {
  /**
   * The template literal turns the enum into the union 'Intervention' | 'Navigation', so plain
   * strings fit here, while a block's `type` demands the enum member itself.
   */
  type: `${DirectiveType}`;
  adobetag?: string;
  appUrlParams?: object;
  followUpData?: FollowUpDataDTO;
  value?: string;
}

export interface ConversationMetadataDTO {
  agentName?: string;
  conversationId?: string;
  conversationState?: string;
  isAgentTyping?: boolean;
  nextPosition?: number;
}

export interface RefreshResponse {
  conversationMetadata?: ConversationMetadataDTO;
  directives?: DirectiveDTO[];
  uiBlocks?: BlockDTO[];
}

export interface SkillDTO {
  bubbleId?: string;
  clientSkill?: string;
  text?: string;
  value?: string;
}

export interface CreateConversationResponse {
  conversationMetadata: {
    chatbotNextBestActions?: SkillDTO[];
    /**
     * Required here, whereas the answers to sending and refreshing may leave it out.
     */
    conversationId: string;
    /**
     * The number sits one level deeper under the same name, at
     * `unreadMessageCount.unreadMessageCount`.
     */
    unreadMessageCount?: { topic?: string; unreadMessageCount?: number };
  };
}

export interface SendMessageResponse {
  conversationMetadata?: { conversationId?: string; conversationState?: string };
  targetedSrc?: string;
}

export interface ChatMessageDTO {
  text: string;
  value: string;
  /**
   * Optional as a whole, but once given it needs both `type` and `data`.
   */
  metadata?: { type: string; data: object };
}

export interface SendMessageRequest {
  isLiveChatConversation: boolean;
  messages: ChatMessageDTO[];
}

export interface RefreshRequest {
  isLiveChatConversation: boolean;
  /** The place in a live agent's transcript from which to answer. */
  nextPosition?: number;
}

export interface UploadAttachmentResponse {
  dcn?: string;
  fileName?: string;
}
