/*
 * Runs the form behind a set of question groups and settles what counts as an answer. The groups
 * yield a schema and the conditions of their fields. The resolver and the returned reader take the
 * form's values through the same step, so validation judges exactly what a caller would read out.
 * The form keys its values by getAnswerField(id), while the schema and the answers read are keyed
 * by the plain id. A caller has to keep `groups` stable between renders, as the schema is rebuilt
 * for a new array.
 */
import { toNestErrors } from '@hookform/resolvers';
import { useCallback, useMemo } from 'react';
import { type FieldError, type Resolver, useForm } from 'react-hook-form';

import { getAnswerField } from '@core/utils';

import { collectFields } from '../model/normalizeQuestionnaire';
import type { NormalizedGroup } from '../model/types';
import { generateQuestionnaireSchema } from '../validation/generateQuestionnaireSchema';
import { useValidationMessages } from '../validation/messages';
import { buildDefaultValues } from './buildDefaultValues';
import { type Answers, findHiddenFields } from './visibility';

const trimText = (answer: unknown) => (typeof answer === 'string' ? answer.trim() : answer);

/**
 * The answers to some groups of questions, of which some may be `given` already. A hidden question keeps its answer, but
 * neither needs nor sends one.
 */
export function useAnswers(groups: readonly NormalizedGroup[], given?: Answers) {
  const messages = useValidationMessages();
  const { conditionalFields, schema } = useMemo(
    () => generateQuestionnaireSchema(groups, messages),
    [groups, messages],
  );

  /** Those of the questions that are shown, without the blank that a keyboard adds to a suggested word. */
  const readAnswers = useCallback(
    (values: Answers): Answers => {
      // An unanswered question still gets its key here, with undefined as its value. A missing key
      // therefore means hidden, which the resolver relies on.
      const answers: Answers = Object.fromEntries(
        Object.keys(schema.shape).map((id) => [id, trimText(values[getAnswerField(id)])]),
      );
      const hidden = findHiddenFields(conditionalFields, answers);
      return Object.fromEntries(Object.entries(answers).filter(([id]) => !hidden.has(id)));
    },
    [conditionalFields, schema],
  );

  const resolver: Resolver<Answers> = useCallback(
    (values, _context, options) => {
      const answers = readAnswers(values);
      const errors: Record<string, FieldError> = {};
      for (const { message, path } of schema.safeParse(answers, { error: () => messages.invalidValue }).error?.issues ??
        []) {
        const id = String(path[0]);
        // The schema knows nothing of visibility and may complain of a hidden question, whose id
        // is not in the answers. The first message for a question wins, and an issue deep in a
        // list counts for the question that holds the list.
        if (id in answers) errors[getAnswerField(id)] ??= { message, type: 'custom' };
      }
      return Object.keys(errors).length > 0
        ? { errors: toNestErrors(errors, options), values: {} }
        : { errors: {}, values };
    },
    [messages, readAnswers, schema],
  );

  const defaultValues = useMemo(() => {
    // Questions of a repeating group have no value of their own here, since they are asked once
    // for each entry.
    const initial = buildDefaultValues(groups.filter(({ isRepeating }) => !isRepeating).flatMap(collectFields));
    return {
      ...Object.fromEntries(Object.entries(initial).map(([id, value]) => [getAnswerField(id), value])),
      ...given,
    };
  }, [given, groups]);
  const form = useForm<Answers>({ defaultValues, resolver });
  return { conditionalFields, form, readAnswers: () => readAnswers(form.getValues()) };
}
