import type { ReactNode } from 'react';

import type { ColorName } from '../../theme';

export interface Step {
  /** Shown with the step, under its title. */
  children?: ReactNode;
  current?: boolean;
  /** Takes the place of the icon that its state has, where an end is no success. */
  icon?: { color: ColorName; name: string };
  position?: 'initial' | 'last' | 'middle';
  status?: 'completed' | 'current' | 'unattended';
  subtitle?: string;
  /** Names the step among the others. */
  title: string;
}

function positionOf(index: number, count: number): NonNullable<Step['position']> {
  if (index === 0) return 'initial';
  return index === count - 1 ? 'last' : 'middle';
}

function statusOf(steps: readonly Step[], index: number): NonNullable<Step['status']> {
  const step = steps[index];
  if (step?.current) return 'current';
  if (step?.status) return step.status;
  const precedes = steps.findIndex(({ current }) => current) > index;
  return precedes && steps.slice(0, index).every(({ status = 'completed' }) => status === 'completed')
    ? 'completed'
    : 'unattended';
}

/** What the steps leave open follows from the current one. */
export const resolveSteps = (steps: readonly Step[]) =>
  steps.map((step, index) => ({
    ...step,
    current: step.current ?? false,
    position: step.position ?? positionOf(index, steps.length),
    status: statusOf(steps, index),
  }));

export type ResolvedStep = ReturnType<typeof resolveSteps>[number];
