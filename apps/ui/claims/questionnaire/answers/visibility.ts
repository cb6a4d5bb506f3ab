import { EnableBehavior, EnableWhenOperator } from '@models/lib/common';
import { createContext, use, useMemo } from 'react';
import { useWatch } from 'react-hook-form';

import { getAnswerField } from '@core/utils';

import type { Conditional, VisibilityCondition } from '../model/types';

/** By question. */
export type Answers = Record<string, unknown>;

function toNumber(value: unknown): number {
  return typeof value === 'string' || typeof value === 'boolean' || typeof value === 'number' ? Number(value) : NaN;
}

const OPERATORS: Record<EnableWhenOperator, (answer: unknown, expected: unknown) => boolean> = {
  [EnableWhenOperator.Equals]: (answer, expected) => answer === expected,
  [EnableWhenOperator.NotEquals]: (answer, expected) => answer !== expected,
  [EnableWhenOperator.Exists]: (answer) => answer !== undefined && answer !== null && answer !== '',
  [EnableWhenOperator.GreaterThan]: (answer, expected) => toNumber(answer) > toNumber(expected),
  [EnableWhenOperator.GreaterThanOrEquals]: (answer, expected) => toNumber(answer) >= toNumber(expected),
  [EnableWhenOperator.LessThan]: (answer, expected) => toNumber(answer) < toNumber(expected),
  [EnableWhenOperator.LessThanOrEquals]: (answer, expected) => toNumber(answer) <= toNumber(expected),
};

export function evaluateVisibility(
  conditions: readonly VisibilityCondition[] = [],
  answers: Answers,
  behavior: EnableBehavior = EnableBehavior.Any,
): boolean {
  const holds = ({ answerCoding, operator, question }: VisibilityCondition) =>
    OPERATORS[operator](answers[question], answerCoding?.code);
  if (conditions.length === 0) return true;
  return behavior === EnableBehavior.All ? conditions.every(holds) : conditions.some(holds);
}

/** A place of a field, which is there while each of these holds: its own conditions, its group's and those above. */
export interface ConditionalField {
  fieldId: string;
  conditions: Conditional[];
}

const withoutHidden = (answers: Answers, hidden: ReadonlySet<string>): Answers =>
  Object.fromEntries(Object.entries(answers).filter(([id]) => !hidden.has(id)));

/** A question can stand in more than one place, such as below each of two answers. */
export function findHiddenFields(conditionalFields: readonly ConditionalField[], answers: Answers): Set<string> {
  const ids = [...new Set(conditionalFields.map(({ fieldId }) => fieldId))];
  let hidden: string[] = [];
  // A hidden question keeps its answer, which shows no other one meanwhile. No chain is longer than the form.
  for (const _link of ids) {
    const given = withoutHidden(answers, new Set(hidden));
    const holds = ({ enableBehavior, visibleWhen }: Conditional) =>
      evaluateVisibility(visibleWhen, given, enableBehavior);
    const shown = conditionalFields.filter(({ conditions }) => conditions.every(holds)).map(({ fieldId }) => fieldId);
    const next = ids.filter((id) => !shown.includes(id));
    if (next.join('\n') === hidden.join('\n')) break;
    hidden = next;
  }
  return new Set(hidden);
}

/** What the questions of the form around depend on. */
export const ConditionalFieldsContext = createContext<readonly ConditionalField[]>([]);

/** The questions on which some items depend, also by way of others. */
function findQuestionsBehind(items: readonly Conditional[], conditionalFields: readonly ConditionalField[]): string[] {
  const questions = new Set<string>();
  function add(conditionals: readonly Conditional[]): void {
    for (const { question } of conditionals.flatMap(({ visibleWhen = [] }) => visibleWhen)) {
      if (questions.has(question)) continue;
      questions.add(question);
      add(conditionalFields.filter(({ fieldId }) => fieldId === question).flatMap(({ conditions }) => conditions));
    }
  }
  add(items);
  return [...questions];
}

/** Those of a list that the answers show, and the same list for as long as they stay the same. */
export function useVisible<T extends Conditional & { id: string }>(items: readonly T[]): T[] {
  const conditionalFields = use(ConditionalFieldsContext);
  const questions = useMemo(() => findQuestionsBehind(items, conditionalFields), [conditionalFields, items]);
  const values = useWatch({ disabled: questions.length === 0, name: questions.map(getAnswerField) });
  const given = Object.fromEntries(questions.map((question, index) => [question, values[index]]));
  const answers = withoutHidden(given, findHiddenFields(conditionalFields, given));
  const shown = items
    .filter(({ enableBehavior, visibleWhen }) => evaluateVisibility(visibleWhen, answers, enableBehavior))
    .map(({ id }) => id)
    .join('\n');
  return useMemo(() => {
    const ids = new Set(shown.split('\n'));
    return items.filter(({ id }) => ids.has(id));
  }, [items, shown]);
}
