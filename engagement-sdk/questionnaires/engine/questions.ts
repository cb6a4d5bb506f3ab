/*
 * Small pure lookups on question records that the rest of the engine builds on, from page building
 * and progress to the submit model and validation. They treat missing lists as empty, so callers
 * can pass records as they come. The option helpers feed the one real calculation here, which
 * finds the follow-up texts that the chosen options do not ask for.
 */
import { getConceptCode, getItemControl } from '@core/fhir';

import { type AnswerOptionRecord, type QuestionRecord, QuestionType } from '../records';

export const getAdditionalText = (option?: AnswerOptionRecord) => option?.additionalText;
export const getCodeForAnswerOption = getConceptCode;

export const hasItems = ({ item }: { item?: readonly unknown[] }): boolean => Boolean(item?.length);
/**
 * Needs only a `type`, so entries of the submit model can be tested as well as questions.
 */
export const isGroupQuestion = ({ type }: { type: string }): boolean => type === QuestionType.GROUP;
export const isRequired = ({ required }: QuestionRecord): boolean => required === true;

/** The control of a choice, a `QuestionTypeChoice`. */
export const getCodeForChoice = (question: QuestionRecord): string | undefined => getItemControl(question);

/**
 * Concepts without a code are passed over, and the result is an empty string when none has one.
 */
export const getValueStringForQuestion = ({ code = [] }: QuestionRecord): string =>
  code.find((concept) => concept.code)?.code ?? '';

/** The questions with those below them, parents first. */
export const flattenQuestions = (questions: QuestionRecord[]): QuestionRecord[] =>
  questions.flatMap((question) => [question, ...flattenQuestions(question.item ?? [])]);

export const isAnswerable = ({ type }: QuestionRecord): boolean =>
  type !== QuestionType.GROUP && type !== QuestionType.DISPLAY;

/** The texts that only options ask for that are not chosen. */
export function getHiddenTexts({ answerOption = [] }: QuestionRecord, chosenCodes: (string | undefined)[]): string[] {
  // Splits the options by whether their code is among the chosen ones and collects the `linkId` of
  // the text each asks for. Options without such a text add nothing.
  const textsOf = (isChosen: boolean) =>
    answerOption
      .filter((option) => chosenCodes.includes(getCodeForAnswerOption(option)) === isChosen)
      .flatMap((option) => getAdditionalText(option)?.linkId ?? []);
  const shown = textsOf(true);
  // A text shared by several options stays visible while one of them is chosen: if A and B both
  // ask for t and only A is chosen, t is in both lists and is not hidden.
  return textsOf(false).filter((linkId) => !shown.includes(linkId));
}
