import { EnableBehavior, EnableWhenOperator } from '@models/lib/common';
import { useMemo } from 'react';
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

/** Those of a list that the answers show, and the same list for as long as they stay the same. */
export function useVisible<T extends Conditional & { id: string }>(items: readonly T[]): T[] {
  const questions = [...new Set(items.flatMap(({ visibleWhen = [] }) => visibleWhen.map(({ question }) => question)))];
  const values = useWatch({ disabled: questions.length === 0, name: questions.map(getAnswerField) });
  const answers = Object.fromEntries(questions.map((question, index) => [question, values[index]]));
  const shown = items
    .filter(({ enableBehavior, visibleWhen }) => evaluateVisibility(visibleWhen, answers, enableBehavior))
    .map(({ id }) => id)
    .join('\n');
  return useMemo(() => {
    const ids = new Set(shown.split('\n'));
    return items.filter(({ id }) => ids.has(id));
  }, [items, shown]);
}
