import type { PickedDocument } from '@microapps/runtime';

import { readFiles } from '../../questionnaire/fields/readAnswer';
import type { QuestionnaireResult } from '../../questionnaire/useQuestionnaireForm';

/** What the member attached, whichever question asked for it. */
export const collectFiles = ({ normalizedQuestionnaire, values }: QuestionnaireResult): PickedDocument[] =>
  normalizedQuestionnaire.allFields
    .filter(({ type }) => type === 'attachment')
    .flatMap(({ id }) => readFiles(values[id]));
