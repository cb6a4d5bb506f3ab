import { Claims } from '@core/models';
import { asEnumOrUndefined } from '@core/utils';

import type { ChosenKind } from '../../navigation/routes';
import type { Question, QuestionOption } from '../../services/types';

const Type = Claims.SubmissionType;
const toType = asEnumOrUndefined(Type);

type NextStep = { ask: Question[] } | { answer?: QuestionOption; begin: Claims.SubmissionType };

const familyOf = (type: string) => type.split('_')[0];

/** What is left to ask about a kind of claim, or the answer that the member would have given here. */
export function findNextStep(questions: Question[], { isAnswered, submissionType }: ChosenKind): NextStep | undefined {
  const type = submissionType === 'RX' ? Type.KESTROVA_RX : toType(submissionType);
  if (!type) return undefined;
  const answers = questions.flatMap(({ options }) =>
    options.flatMap((option) => [option, ...(option.subOptions ?? []).map((below) => ({ ...option, ...below }))]),
  );
  const exact = answers.filter((answer) => answer.submissionType === type);
  const about = questions.filter((question) => question.submissionType === type);
  if (about.length > 0 && !(isAnswered && exact.length === 1)) return { ask: about };

  // A plan's own vendor may take its dental and vision claims.
  const answer =
    exact[0] ?? answers.find((each) => each.submissionType && familyOf(each.submissionType) === familyOf(type));
  return { answer, begin: answer?.submissionType ?? type };
}
