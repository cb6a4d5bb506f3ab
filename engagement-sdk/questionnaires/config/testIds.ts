/*
 * Builds the test ids of the questionnaire screens by joining their parts with bars. The constants
 * are both the parts of an id and the component types that `generateTestId` chooses by, so
 * changing a value changes the ids as well.
 */
import type { QuestionRecord } from '../records';

export const DIGITAL_QUESTIONNAIRE_TESTID = {
  QUESTIONNAIRE: {
    ADA_GINA: 'AdaGina',
    ANSWER_ITEM: 'answerItem',
    QUESTION_ITEM: 'questionTextItem',
    QUESTIONNAIRE_CARD: 'QuestionnaireCard',
    QUESTIONNAIRE: 'Questionnaire',
    WELCOME: 'Welcome',
  },
  COMPONENT_TYPE: {
    BODY: 'Body',
    BULLET_ITEM: 'BulletItem',
    FOOTER: 'Footer',
    GREETING: 'Greeting',
    HEADER: 'Header',
    LAST_SAVE: 'LastSaveMessage',
    PROGRESSBAR_TEXT: 'ProgressBarText',
    PROGRESSBAR: 'ProgressBar',
  },
} as const;

export const QUESTIONNAIRE_SCREEN_COMPONENT = { TEACHING_TOPIC: 'teachingTopic' } as const;
export const RECOMMENDATIONS_SCREEN_COMPONENT = { LINKS: 'links', RECOMMENDATIONS: 'recommendations' } as const;

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

const join = (...parts: string[]) => parts.join('|');

/**
 * The component type decides which parts are used and in what order; a type that is not known
 * gives undefined. "Welcome", "Footer" and "q1" give "Welcome|Footer|q1".
 */
export function generateTestId(
  screen: string,
  componentType: string,
  questionnaireId: string,
  detail = '',
): string | undefined {
  switch (componentType) {
    // "Welcome" and "q1" give "Welcome|Body|q1|BulletItem|". This case has to come before the
    // default, which would take the type for an ordinary component.
    case COMPONENT_TYPE.BULLET_ITEM:
      // A bullet's id ends with a bar, behind which the caller puts the bullet's number.
      return join(screen, COMPONENT_TYPE.BODY, questionnaireId, componentType, '');
    // Neither the screen nor the questionnaire is part of this id.
    case QUESTIONNAIRE_SCREEN_COMPONENT.TEACHING_TOPIC:
      return join(componentType, detail);
    // Without a detail these ids end with a bar, as in "links|q1|".
    case RECOMMENDATIONS_SCREEN_COMPONENT.LINKS:
    case RECOMMENDATIONS_SCREEN_COMPONENT.RECOMMENDATIONS:
      return join(componentType, questionnaireId, detail);
    default:
      return Object.values<string>(COMPONENT_TYPE).includes(componentType)
        ? join(screen, componentType, questionnaireId)
        : undefined;
  }
}

export const generateTestIdForInput = ({ linkId }: QuestionRecord, suffix: string): string =>
  join(QUESTIONNAIRE.ANSWER_ITEM, linkId, suffix);

/**
 * A question without a text gets an id that ends with a bar.
 */
export const generateTestIdForQuestionTitle = ({ linkId, text = '' }: QuestionRecord): string =>
  join(QUESTIONNAIRE.QUESTION_ITEM, linkId, text);
