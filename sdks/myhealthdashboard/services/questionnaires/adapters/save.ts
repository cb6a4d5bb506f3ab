/*
 * Builds the body that saves a questionnaire from its items and the answers held by linkId. The
 * items are walked recursively, so the body nests as the form does, and each answer is written in
 * the field that suits its question's type. An answer that does not fit is logged and left out,
 * while an unknown choice control fails the save. Answers of hidden questions are not filtered
 * here.
 */
import { AbstractAdapter } from '@core/service';
import { asArray } from '@core/utils';

import { isAnswered } from '../../../utils/questionnaireAnswers';
import { getChoiceType, getValueCoding } from '../../../utils/questionnaireItems';
import type { DashboardServiceContext } from '../../serviceContext';
import type { AnswerFormValue, DashboardQuestionnaireItem, QuestionnaireAnswers, QuestionnaireDraft } from '../types';
import type { AnswerItemDTO, AnswerValue, SaveQuestionnaireRequest } from '../wire';

function getAnswer(
  { answerOption = [], linkId, type }: DashboardQuestionnaireItem,
  value: NonNullable<AnswerFormValue>,
): AnswerValue[] {
  if (type === 'choice') {
    return asArray<string | number>(value).map((code) => {
      // The comparison is strict, so the number 1 does not find an option with the code "1". An
      // option without a display text counts as not found.
      const display = answerOption.find((option) => getValueCoding(option) === code)?.valueCoding?.display;
      if (!display) throw new Error(`answerOption not found for value ${code} in item ${linkId}`);
      return { valueCoding: { code: String(code), display } };
    });
  }
  if (Array.isArray(value)) throw new Error(`Several values for item ${linkId}`);
  switch (type) {
    case 'date':
      return [{ valueDate: String(value) }];
    case 'decimal':
      return [{ valueDecimal: value }];
    case 'integer':
      return [{ valueInteger: value }];
    default:
      return [{ valueString: String(value) }];
  }
}

export class SaveQuestionnaireAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformRequest({ answers, questionnaire, status }: QuestionnaireDraft): SaveQuestionnaireRequest {
    return { item: this.getItems(questionnaire.item, answers), status };
  }

  private getItems(items: DashboardQuestionnaireItem[], answers: QuestionnaireAnswers): AnswerItemDTO[] {
    // An item that gives undefined becomes an empty list, which flatMap removes.
    return items.flatMap((item) => this.getQuestionnaireItemSubmitDTO(item, answers) ?? []);
  }

  private getQuestionnaireItemSubmitDTO(
    item: DashboardQuestionnaireItem,
    answers: QuestionnaireAnswers,
  ): AnswerItemDTO | undefined {
    const { code = [], item: children, linkId, text, type } = item;
    // Returning before the children are visited drops them too: a group without a title takes its
    // questions along, answered or not.
    if (!text) return undefined;
    const conceptCode = code.find((concept) => concept.code)?.code ?? '';
    const answer = this.getAnswerOrNothing(item, answers[linkId]);
    // An unanswered question is still sent, just without the answer key, and the item key is left
    // out when there are no children. The choice type is worked out here, outside the catch below,
    // so its error stops the save.
    return {
      extension: [{ url: 'conceptCode', valueString: conceptCode }],
      linkId,
      text,
      type: type === 'choice' ? getChoiceType(item) : type,
      ...(answer && { answer }),
      ...(children?.length && { item: this.getItems(children, answers) }),
    };
  }

  /** One answer that no longer fits its question must not keep the others from being saved. */
  private getAnswerOrNothing(item: DashboardQuestionnaireItem, value: AnswerFormValue): AnswerValue[] | undefined {
    // Checked by isAnswered and not by truthiness, as 0 is a valid answer.
    if (!isAnswered(value)) return undefined;
    try {
      return getAnswer(item, value);
    } catch (error) {
      this.context.logger.error(`Error processing item ${item.linkId}:`, { error });
      return undefined;
    }
  }
}
