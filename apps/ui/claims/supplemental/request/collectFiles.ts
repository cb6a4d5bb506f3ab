import type { PickedDocument } from '@microapps/runtime';

import type { Answers } from '../../questionnaire/answers/visibility';
import { readFiles } from '../../questionnaire/fields/readAnswer';
import type { QuestionnaireResult } from '../../questionnaire/useQuestionnaireForm';
import { entriesOf } from './answerReaders';

/** What the member attached, whichever question asked for it, also within the entries of a list. */
export function collectFiles({ normalizedQuestionnaire: { allFields }, values }: QuestionnaireResult) {
  const questions = allFields.filter(({ type }) => type === 'attachment').map(({ id }) => id);
  const collect = (answers: Answers): PickedDocument[] => [
    ...questions.flatMap((id) => readFiles(answers[id])),
    ...Object.keys(answers).flatMap((id) => entriesOf(id, answers).flatMap(collect)),
  ];
  return collect(values);
}
