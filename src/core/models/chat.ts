export enum BlockKitCategories {
  DIRECTIVE = 'DIRECTIVE',
  MODAL = 'MODAL',
  NODE = 'NODE',
}

// A block's category follows from the enum that holds its type, so the next three share no value.
export enum BlockKitItemType {
  BUTTON_GROUP = 'buttonGroup',
  CHAT_BUBBLE = 'chatBubble',
  CHAT_BUTTON = 'chatButton',
  CHAT_MARKER = 'chatMarker',
  INLINE_AGENT_PROFILE = 'inlineAgentProfile',
  INLINE_BENEFITS = 'inlineBenefits',
  INLINE_CLAIMS = 'inlineClaims',
  INLINE_ID_CARD = 'inlineIdCard',
  INLINE_SURVEY_PROFILE = 'inlineSurveyProfile',
  MULTIPLE_INFO = 'multipleInfo',
  SURVEY_QUESTION = 'surveyQuestion',
}

export enum BlockKitModalType {
  AGENT_TRANSITION = 'agentTransition',
  CONFIRM_CLOSE = 'confirmClose',
  GENERAL_INFO = 'generalInfo',
  ID_CARD_DISPLAY = 'idCardDisplay',
  PANEL_SELECT = 'panelSelect',
  PDF_DISPLAY = 'pdfDisplay',
  WELCOME_MODAL = 'welcomeModal',
}

export enum BlockKitDirective {
  INTERVENTION = 'intervention',
  LIVE_AGENT_INITIATION = 'liveAgentInitiation',
  LIVE_AGENT_UPDATE = 'liveAgentUpdate',
  NAVIGATION = 'navigation',
}

export enum BlockKitChatButtonTypes {
  Button = 'Button',
  Navigation = 'Navigation',
}

export enum ChatBubbleMessageType {
  AGENT = 'AGENT',
  BOT = 'BOT',
  PRE_AGENT = 'PRE_AGENT',
  USER = 'USER',
}

export enum ChatMarkerContext {
  LiveAgent = 'LiveAgent',
  MainChat = 'MainChat',
}

export enum ChatAttachmentRequestTypeEnum {
  RequestAttachment = 'RequestAttachment',
  UploadAttachment = 'UploadAttachment',
}

export enum EmbeddedLinkType {
  PHONE = 'PHONE',
  URL = 'URL',
}

export enum BlockKitMultipleInfoItemType {
  InfoSection = 'infoSection',
}

export enum BlockKitMultipleInfoSectionType {
  InfoSubSection = 'infoSubSection',
}

export enum ConversationState {
  AGENT_JOINED = 'AGENT_JOINED',
  AGENT_LEFT = 'AGENT_LEFT',
}

export enum ChatTopicName {
  CLAIM_STATUS_AND_INQUIRY = 'Claim Status and Inquiry',
  DENTAL_SERVICES = 'Dental Services',
  SELECT_TOPIC = 'Select a topic',
}

export enum ChatTopicCode {
  CS = 'CS',
  SELECT_TOPIC = 'SELECT_TOPIC',
  WA = 'WA',
}
