import type { EngagementContent } from '../../content';
import { type ActionPlan, Status } from '../data/ActionPlan';

type Counts = Pick<ActionPlan, 'status' | 'totalTasks'> & { tasksCompleted?: number };
type Texts = Pick<EngagementContent['actionPlans']['select'], 'completed' | 'step' | 'steps'>;

/** How long a plan is: "5 Steps". */
export const potentialDisplayHelper = ({ totalTasks }: Pick<Counts, 'totalTasks'>, texts: Texts) =>
  `${totalTasks} ${totalTasks > 1 ? texts.steps : texts.step}`;

/** How far the member is in a plan: "2/5 Steps". */
export function activeDisplayHelper({ status, tasksCompleted, totalTasks }: Counts, texts: Texts, totalOnly = false) {
  const completed = status.toUpperCase() === Status.COMPLETED;
  const count = totalOnly ? `${totalTasks}` : `${tasksCompleted || 0}/${totalTasks}`;
  return {
    completed,
    stepText: completed ? texts.completed : `${count} ${totalTasks > 1 ? texts.steps : texts.step}`,
  };
}
