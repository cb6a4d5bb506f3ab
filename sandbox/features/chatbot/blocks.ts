import {
  type ActionsDTO,
  type BlockDTO,
  BlockKitTypeDTO as Type,
  type DirectiveDTO,
  type PanelSurveyDTO,
  type SectionDTO,
} from '@sdks/chatbot/services/wire';

/** One answer of the bot. */
export interface Answer {
  directives?: DirectiveDTO[];
  uiBlocks?: BlockDTO[];
}

export const says = (text: string, more?: Partial<SectionDTO>): SectionDTO => ({
  type: Type.SECTION,
  messageType: 'BOT',
  text: { text },
  ...more,
});

type Element = NonNullable<ActionsDTO['elements']>[number];

export const choice = (text: string, value: string): Element => ({ text: { text }, value });

export const offers = (elements: Element[], pageSize = elements.length): ActionsDTO => ({
  type: Type.ACTIONS,
  elements,
  pageSize,
});

export const asks = (title: string, answers: string[], questionId: string): PanelSurveyDTO => ({
  type: Type.PANEL_SURVEY,
  items: answers.map((text) => ({ metadata: { questionId }, text, value: text })),
  title,
});
