/*
 * Turns the blocks of a bot answer into the records that the chat draws, opens or acts on. A
 * caller hands a block to `unknownBlockTransformer`, which picks a formatter by the block's type;
 * the formatter returns a finished record, or undefined after a warning. The path is recursive: a
 * button's follow-up blocks and the earlier messages of a live-agent hand-over go through the same
 * transformer again. That works although the formatters stand above it, because function
 * declarations are hoisted and are called when a block arrives, not while the module loads. No
 * state is kept between calls.
 */
import { Chat } from '@core/models';
import { asEnumOrUndefined, consoleLog, isDefined, isTrue } from '@core/utils';

import { generateNodeID } from '../../utils/nodes';
import type {
  BlockKitRecord,
  ButtonGroupBlock,
  ChatBubbleBlock,
  ChatButtonBlock,
  EmbeddedLink,
  GeneralInfoModal,
  InlineBenefitsBlock,
  InlineClaimsBlock,
  InlineIdCardBlock,
  LiveAgentInitiationDirective,
  MessageNode,
  MultipleInfoBlock,
  PanelSelectModal,
  PdfDisplayModal,
  SurveyQuestionBlock,
} from '../types';
import {
  type BlockDTO,
  BlockKitTypeDTO as Type,
  type FollowUpDataDTO,
  type PanelListDTO,
  type SectionDTO,
} from '../wire';
import { isNode } from './categories';

const { BlockKitChatButtonTypes, BlockKitDirective, BlockKitItemType, BlockKitModalType } = Chat;

/**
 * Narrows the union to the member with this `type`, so each `format` callback can destructure the
 * fields of its own block without a cast.
 */
type BlockOf<TType extends BlockDTO['type']> = Extract<BlockDTO, { type: TType }>;

/** Refuses a block that is missing, of another type or without what its record lives on. */
const formatter =
  <TType extends BlockDTO['type'], TRecord>(
    type: TType,
    name: string,
    format: (block: BlockOf<TType>) => TRecord | undefined,
    verb = 'format',
  ) =>
  (block?: BlockOf<TType>): TRecord | undefined => {
    // A missing block is an accepted input, since callers pass optional nested blocks such as a
    // claim's `deniedReasonCodes` straight in. It costs a warning and gives undefined, never an
    // exception.
    if (!block) {
      consoleLog.warn(`Unable to ${verb} an empty block!`);
      return undefined;
    }
    // The type is compared again at run time because the generic exists only for the compiler, and
    // the block comes from the wire. A wrong type and a `format` that gives up end in the same
    // undefined, so both are logged by the line below together with the block.
    const record = block.type === type ? format(block) : undefined;
    if (!record) consoleLog.warn(`Unable to ${verb} ${name} Block: `, block);
    return record;
  };

const toLinkType = asEnumOrUndefined(Chat.EmbeddedLinkType);

/**
 * Keeps an absent list absent and an empty one empty. Just these four fields are copied, so other
 * wire fields of a link don't reach the record.
 */
const toLinks = (links?: SectionDTO['links']): EmbeddedLink[] | undefined =>
  links?.map(({ link, text, title, type }) => ({
    link,
    text,
    title,
    type: toLinkType(type),
  }));

/**
 * A bubble lives on its text: without `text.text` there is no record, even if the section has
 * links or an attachment. `isUser` is derived from `messageType`, which is also passed on
 * unchanged.
 */
export const formatSectionBlock = formatter(
  Type.SECTION,
  'Section',
  ({ attachments, links, messageType, text, textLinks }): ChatBubbleBlock | undefined =>
    text?.text
      ? {
          isUser: messageType === Chat.ChatBubbleMessageType.USER,
          links: toLinks(links),
          attachment: attachments,
          messageType,
          text: text.text,
          type: BlockKitItemType.CHAT_BUBBLE,
          textLinks: toLinks(textLinks),
        }
      : undefined,
);

/**
 * The default of `pageSize` reads `elements`, so `elements` has to be destructured first. Three
 * elements without a page size give a page of 3; an explicit page size of 0 refuses the block, as
 * does an empty list. An element with an `appurl` becomes a navigation whose value is that url.
 * Otherwise the value is made a string, and thanks to `??` a numeric 0 is sent as "0" instead of
 * being lost.
 */
export const formatActionBlock = formatter(
  Type.ACTIONS,
  'Action',
  ({ elements = [], pageSize = elements.length }): ChatButtonBlock | undefined =>
    pageSize !== 0 && elements.length > 0
      ? {
          buttons: elements.map(({ adobetag, appurl, appUrlParams, followUpData, text, value }) => ({
            adobeTag: adobetag,
            text: text?.text ?? '',
            type: appurl ? BlockKitChatButtonTypes.Navigation : BlockKitChatButtonTypes.Button,
            value: appurl ?? String(value ?? ''),
            appUrlParams,
            hiddenElement: formatHiddenElement(followUpData),
          })),
          pageSize,
          type: BlockKitItemType.CHAT_BUTTON,
        }
      : undefined,
);

/**
 * Each section carries a complete button block of its own, so it has the same shape as what
 * `formatActionBlock` builds. The page size is the number of options, so a section with four
 * options shows them as one page of 4. Values become strings here too, because `ChatButtonRecord`
 * holds no numbers.
 */
export const formatButtonSectionGroupBlock = formatter(
  Type.BUTTON_SECTION_GROUP,
  'ButtonSectionGroup',
  ({ sections = [] }): ButtonGroupBlock | undefined =>
    sections.length > 0
      ? {
          sections: sections.map(({ options = [], title = '' }) => ({
            buttons: {
              buttons: options.map(({ adobetag, disabled, subtext, text = '', value = '' }) => ({
                adobeTag: adobetag,
                disabled: isTrue(disabled),
                subtext,
                text,
                type: BlockKitChatButtonTypes.Button,
                value: String(value),
              })),
              pageSize: options.length,
              type: BlockKitItemType.CHAT_BUTTON,
            },
            title,
          })),
          type: BlockKitItemType.BUTTON_GROUP,
        }
      : undefined,
);

/** What can be chosen, by its text or else by its value. Without either there is nothing to press. */
const toChoices = <TItem extends { text?: number | string; value?: number | string }>(items: TItem[]) =>
  items.flatMap((item) => {
    // A number counts as text, so the check below compares with undefined and the empty string
    // instead of testing for falsy: an item with text 0 stays and reads "0".
    const text = item.text ?? item.value;
    // The spread comes first so that the two strings replace the raw fields while the rest, such
    // as `metadata`, survives. An item with just the value 7 becomes text "7" and value "7"; one
    // with just the text "Yes" gets the value "Yes".
    return text === undefined || text === ''
      ? []
      : [{ ...item, text: String(text), value: String(item.value ?? text) }];
  });

export const formatPanelSurvey = formatter(
  Type.PANEL_SURVEY,
  'PanelSurvey',
  ({ items = [], title }): SurveyQuestionBlock | undefined => {
    // The emptiness check comes after the filtering, so a survey whose items have neither text nor
    // value is refused just like one without items.
    const choices = toChoices(items);
    if (!title || choices.length === 0) return undefined;
    return {
      question: title,
      responses: choices.map(({ metadata, text, value }) => ({ questionId: metadata?.questionId, text, value })),
      type: BlockKitItemType.SURVEY_QUESTION,
    };
  },
);

export const formatInlineBenefitBlock = formatter(
  Type.INLINE_BENEFIT,
  'InlineBenefit',
  ({ contentData }): InlineBenefitsBlock | undefined => {
    // The empty object stands in for missing content, so the destructuring can't throw and the
    // block is then refused for its empty `planProgress`. The card has one page per entry, so with
    // no entry there is nothing to page through.
    const { planProgress = [], planSummaryDesc, ...benefits } = contentData?.benefits ?? {};
    if (planProgress.length === 0) return undefined;
    return {
      type: BlockKitItemType.INLINE_BENEFITS,
      benefits: {
        benefitPlanName: benefits.benefitPlanName,
        benefitsSummaryUrl: benefits.benefitsSummaryUrl,
        benefitsSummaryUrlParams: benefits.benefitsSummaryUrlParams,
        coverageType: benefits.coverageType,
        coveredMember: benefits.coveredMember,
        planProgress,
        planSummaryDescription: planSummaryDesc,
        planSummaryTag: benefits.planSummaryTag,
      },
    };
  },
);

/**
 * The names shift here: `drawerName` becomes the title and the block's own `title` the subtitle.
 * Claims and multiple-info items also call this for their nested drawers, so a change shows up in
 * those cards as well.
 */
export const formatGeneralInfoBlock = formatter(
  Type.DRAWER,
  'GeneralInfo',
  ({ drawerName, items = [], title }): GeneralInfoModal | undefined =>
    items.length > 0 ? { items, subTitle: title, title: drawerName, type: BlockKitModalType.GENERAL_INFO } : undefined,
);

export const formatInlineClaimBlock = formatter(
  Type.INLINE_CLAIMS,
  'InlineClaim',
  ({ adobeTag, contentData }): InlineClaimsBlock | undefined => {
    // Missing content, missing claims and an empty list are treated alike: no card.
    const claims = contentData?.claims ?? [];
    if (claims.length === 0) return undefined;
    return {
      adobeTag,
      claims: claims.map((claim) => {
        // The parameters are rebuilt from four known fields. A claim without any still gets an
        // object, with four undefined values, because `ChatClaim` requires
        // `claimDetailsUrlParams`.
        const { adobetag, claimNumber, claimType, claimUid } = claim.claimDetailsUrlParams ?? {};
        return {
          claimDetailsUrl: claim.claimDetailsUrl,
          claimDetailsUrlParams: { adobetag, claimNumber, claimType, claimUid },
          claimNumber: claim.claimNumber,
          claimStartDate: claim.claimStartDt,
          claimStatus: claim.claimStatus,
          claimUid: claim.claimUid,
          deniedReasonCodes: formatGeneralInfoBlock(claim.deniedReasonCodes),
          memberResponsibilityAmount: claim.memberResponsibilityAmt,
          providerName: claim.providerName,
          statusDescription: claim.statusDescription,
        };
      }),
      type: BlockKitItemType.INLINE_CLAIMS,
    };
  },
);

export const formatInlineIdCardBlock = formatter(
  Type.INLINE_ID_CARD,
  'InlineIdCard',
  ({ contentData }): InlineIdCardBlock | undefined => {
    const card = contentData?.idcard;
    // Both sides of the card are required; one picture alone gives no record. The links are
    // looser: download, email, fax and mail are present even when their url is undefined, whereas
    // `more` is left undefined without its url.
    if (!card?.backImgBase64String || !card.frontImgBase64String) return undefined;
    return {
      idCard: {
        backImage: card.backImgBase64String,
        download: { url: card.downloadUrl, params: card.downloadUrlParams },
        email: { url: card.emailUrl, params: card.emailUrlParams },
        fax: { url: card.faxUrl, params: card.faxUrlParams },
        mail: { url: card.mailUrl, params: card.mailUrlParams },
        more: card.moreIdCardUrl ? { url: card.moreIdCardUrl, params: card.moreIdCardUrlParams } : undefined,
        frontImage: card.frontImgBase64String,
      },
      type: BlockKitItemType.INLINE_ID_CARD,
    };
  },
);

/**
 * Two levels of the wire are called `items`; the inner one is renamed to `sections` to keep them
 * apart. A missing inner list becomes an empty one, so an item with no sections or a section with
 * no details is kept with its titles.
 */
export const formatMultipleInfoBlock = formatter(
  Type.MULTIPLE_INFO,
  'MultipleInfo',
  ({ items = [] }): MultipleInfoBlock | undefined =>
    items.length > 0
      ? {
          type: BlockKitItemType.MULTIPLE_INFO,
          items: items.map(({ help, items: sections = [], limitations, subtitle, title }) => ({
            help,
            limitation: formatGeneralInfoBlock(limitations),
            sections: sections.map((section) => ({
              details: (section.items ?? []).map(({ text, type, value }) => ({ text, type, value })),
              title: section.title,
              type: Chat.BlockKitMultipleInfoSectionType.InfoSubSection,
            })),
            subtitle,
            title,
            type: Chat.BlockKitMultipleInfoItemType.InfoSection,
          })),
        }
      : undefined,
);

export const formatPanelSelectBlock = formatter(
  Type.PANEL_LIST,
  'PanelSelect',
  (block): PanelSelectModal | undefined => {
    const { additionalInfo, items } = block;
    // Either part is enough for the panel. An empty `items` array passes too, as it is truthy, and
    // stays an empty list in the modal.
    if (!items && !additionalInfo) return undefined;
    // Wire values are normalised: a missing flag becomes false, an empty button text or subtitle
    // becomes undefined, and a `filtering` other than 'alpha' is dropped. In the info part,
    // `[rows]` takes the first group of each category, whose title and items become the content; a
    // category without groups keeps its heading and has undefined content fields.
    return {
      filtering: block.filtering === 'alpha' ? 'alpha' : undefined,
      infoSubsection: additionalInfo && {
        items: (additionalInfo.items ?? []).map(({ highlightTitle, highlightType, items: [rows] = [], title }) => ({
          highlightTitle,
          highlightType,
          title,
          content: { title: rows?.title, rows: rows?.items },
        })),
        title: additionalInfo.title,
      },
      items: items && toChoices(items),
      multi: block.multi || false,
      noResponse: block.noResponse,
      optional: block.optional || false,
      submitButtonText: block.submitButtonText || undefined,
      subtitle: block.subTitle || undefined,
      title: block.title,
      type: BlockKitModalType.PANEL_SELECT,
    };
  },
);

/**
 * Produces another wire block, not a record: the result is a panel list meant for
 * `formatPanelSelectBlock`, which then does the actual work. The member picks one item and can't
 * skip, as `multi` and `optional` are fixed to false. An empty list gives undefined, which the
 * next formatter logs as an empty block, so two warnings appear for one block.
 */
export const generalViewAllConverter = formatter(
  Type.GENERAL_VIEW_ALL,
  'GeneralViewAll',
  ({ items = [], noResponse, title }): PanelListDTO | undefined =>
    items.length > 0
      ? { items, multi: false, noResponse, optional: false, submitButtonText: undefined, title, type: Type.PANEL_LIST }
      : undefined,
  'convert',
);

export const formatPdfDisplayBlock = formatter(
  Type.INLINE_EOB,
  'PDFDisplay',
  ({ contentData }): PdfDisplayModal | undefined => {
    // The claim id is needed as much as the document, since the title and the file name are built
    // from it: id 123 gives "Claim EOB #123" and "EOB_123".
    const { clmId, eobBase64String } = contentData?.eob ?? {};
    if (!clmId || !eobBase64String) return undefined;
    return {
      base64PDF: eobBase64String,
      type: BlockKitModalType.PDF_DISPLAY,
      title: `Claim EOB #${clmId}`,
      saveName: `EOB_${clmId}`,
    };
  },
);

export const formatLiveAgentInitiationBlock = formatter(
  Type.PANEL_LIVE_AGENT,
  'LiveAgentInitiation',
  ({ adobeTag, closeResponse, metadata, previousMessages = [] }): LiveAgentInitiationDirective | undefined => {
    // These two are mandatory in `LiveAgentMetadata`; the check also narrows their types for the
    // object below. The other fields may be missing, and `nextPosition` then starts at 0.
    if (!metadata?.conversationId || !metadata.conversationTopic) return undefined;
    const { agentName, channelProvider, conversationId, conversationState, conversationTopic, nextPosition } = metadata;
    // Earlier messages take the same path as fresh blocks. Those that can't be formatted are
    // removed here, so the warning in the filter below concerns real records of the wrong
    // category.
    const records = previousMessages.map(unknownBlockTransformer).filter(isDefined);
    return {
      adobeTag,
      closeResponse,
      metadata: {
        agentName,
        channelProvider,
        conversationId,
        conversationState,
        conversationTopic,
        nextPosition: nextPosition ?? 0,
      },
      previousMessages: records.filter((record) => {
        // The history may hold just what can be drawn in the conversation. A modal or a directive
        // among the old messages is left out, so it isn't opened or carried out again.
        if (!isNode(record)) {
          consoleLog.warn('A non-BlockKitItem was detected in previousMessages and was dropped!');
        }
        return isNode(record);
      }),
      type: BlockKitDirective.LIVE_AGENT_INITIATION,
    };
  },
);

/** A block of an unknown type becomes nothing. */
export function unknownBlockTransformer(block?: BlockDTO): BlockKitRecord | undefined {
  // Each case narrows the block to the type that its formatter accepts. A new block type needs a
  // case here as well as a formatter; without one it falls to the default, which returns undefined
  // without logging.
  switch (block?.type) {
    case Type.ACTIONS:
      return formatActionBlock(block);
    case Type.BUTTON_SECTION_GROUP:
      return formatButtonSectionGroupBlock(block);
    case Type.DRAWER:
      return formatGeneralInfoBlock(block);
    // The one case with two steps: the block is first rewritten as a panel list and then formatted
    // as one.
    case Type.GENERAL_VIEW_ALL:
      return formatPanelSelectBlock(generalViewAllConverter(block));
    case Type.INLINE_BENEFIT:
      return formatInlineBenefitBlock(block);
    case Type.INLINE_CLAIMS:
      return formatInlineClaimBlock(block);
    case Type.INLINE_EOB:
      return formatPdfDisplayBlock(block);
    case Type.INLINE_ID_CARD:
      return formatInlineIdCardBlock(block);
    case Type.MULTIPLE_INFO:
      return formatMultipleInfoBlock(block);
    case Type.PANEL_LIST:
      return formatPanelSelectBlock(block);
    case Type.PANEL_LIVE_AGENT:
      return formatLiveAgentInitiationBlock(block);
    case Type.PANEL_SURVEY:
      return formatPanelSurvey(block);
    case Type.SECTION:
      return formatSectionBlock(block);
    default:
      return undefined;
  }
}

/** What the chat shows once the member is back from where a button or a directive led. */
export function formatHiddenElement(followUpData?: FollowUpDataDTO): MessageNode | undefined {
  // `isNode` removes failed blocks along with modals and directives, so a follow-up can add
  // messages but can't open a panel or navigate.
  const uiBlocks = (followUpData?.uiBlocks ?? []).map(unknownBlockTransformer).filter(isNode);
  // Without a drawable block there is no node at all, which spares callers an empty turn in the
  // chat.
  return uiBlocks.length > 0 ? { id: generateNodeID(), uiBlocks } : undefined;
}
