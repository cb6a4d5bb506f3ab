import type { Task } from './ActionPlan';

export enum StepStatus {
  Completed = 'Completed',
  InProgress = 'InProgress',
  /** Locked, until the step before it is done. */
  NotPerformed = 'NotPerformed',
}

export function stepStatusOf(task: Task, nextTask: Task | undefined): StepStatus {
  if (task.isCompleted) return StepStatus.Completed;
  return task.inProgress || task.id === nextTask?.id ? StepStatus.InProgress : StepStatus.NotPerformed;
}
