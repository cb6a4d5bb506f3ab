import { DateTime } from 'luxon';

import type { Translate } from '@core/content';
import type {
  IncentiveActivitiesAnswer,
  IncentivesAnswer,
  MilestoneActivitiesAnswer,
  MilestonesAnswer,
  RewardProgramsAnswer,
} from '@sdks/engagement/clients/RewardsApi';

const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();
const endOfYear = () => DateTime.now().endOf('year').toISODate();

/** Dollars that a member can earn. What is completed adds up to what has been earned. */
export function incentives(t: Translate): IncentivesAnswer {
  const programs: IncentivesAnswer['programs'] = [
    {
      actionText: t('Start Now', 'Empezar ahora'),
      actionType: 'HEALTH_CHECK_IN',
      description: t('Ten minutes about your health and your habits.', 'Diez minutos sobre su salud y sus hábitos.'),
      dollarAmount: 25,
      frequency: t('Once a year', 'Una vez al año'),
      id: 'health-check-in',
      isGatekeeper: true,
      status: 'INPROGRESS',
      title: t('Complete your health check-in', 'Complete su registro de salud'),
    },
    {
      actionType: 'EXAM',
      completionDate: daysAgo(40),
      description: t('A yearly visit to your doctor.', 'Una visita anual a su médico.'),
      dollarAmount: 50,
      frequency: t('Once a year', 'Una vez al año'),
      id: 'exam',
      status: 'COMPLETED',
      title: t('Have your wellness exam', 'Hágase su examen de bienestar'),
    },
    {
      actionType: 'ACTION_PLAN',
      cardType: 'or',
      description: t('Choose one of these, or do both.', 'Elija uno de estos, o haga ambos.'),
      dollarAmount: 30,
      id: 'habits',
      status: 'INPROGRESS',
      subPrograms: [
        {
          completionDate: daysAgo(12),
          description: t('Finish two steps of any plan.', 'Termine dos pasos de cualquier plan.'),
          dollarAmount: 10,
          id: 'habits-plan',
          status: 'COMPLETED',
          tasks: [
            {
              completionDate: daysAgo(20),
              id: 'habits-plan-1',
              status: 'COMPLETED',
              subTasks: [],
              title: t('First step', 'Primer paso'),
            },
            {
              completionDate: daysAgo(12),
              id: 'habits-plan-2',
              status: 'COMPLETED',
              subTasks: [],
              title: t('Second step', 'Segundo paso'),
            },
          ],
          title: t('Follow an action plan', 'Siga un plan de acción'),
        },
        {
          description: t('Talk with a coach three times.', 'Hable tres veces con un entrenador.'),
          dollarAmount: 20,
          id: 'habits-coach',
          status: 'INPROGRESS',
          tasks: [
            {
              dollarAmount: 20,
              id: 'habits-coach-1',
              status: 'INPROGRESS',
              subTasks: [],
              title: t('Three calls', 'Tres llamadas'),
            },
          ],
          title: t('Work with a coach', 'Trabaje con un entrenador'),
        },
      ],
      title: t('Build a healthy habit', 'Cree un hábito saludable'),
    },
    {
      actionType: 'DEVICE',
      activityCode: 'MNTLY_ACT',
      description: t(
        'Walk 150,000 steps in a month, or report them.',
        'Camine 150,000 pasos en un mes, o regístrelos.',
      ),
      dollarAmount: 5,
      frequency: t('Every month', 'Cada mes'),
      id: 'steps',
      isSelfReported: true,
      status: 'INPROGRESS',
      title: t('Stay active', 'Manténgase activo'),
    },
    {
      actionType: 'DEVICE',
      activityCode: 'SLEEP',
      description: t('Sleep seven hours on twenty nights.', 'Duerma siete horas durante veinte noches.'),
      dollarAmount: 5,
      frequency: t('Every month', 'Cada mes'),
      id: 'sleep',
      isSelfReported: true,
      status: 'INPROGRESS',
      title: t('Sleep well', 'Duerma bien'),
    },
  ];
  return {
    dollarAmountCap: 200,
    earnedDollarAmount: 60,
    healthyRewardsEnrolled: true,
    manageMyRewards: true,
    programs,
    renewalDate: endOfYear(),
    rewardType: 'DOLLARS',
    valueAddedBenefits: [],
  };
}

export const incentiveActivities = (t: Translate): IncentiveActivitiesAnswer => ({
  activities: [
    {
      completionDate: daysAgo(12),
      dollarAmount: 10,
      id: 'habits-plan',
      title: t('Follow an action plan', 'Siga un plan de acción'),
    },
    {
      completionDate: daysAgo(40),
      dollarAmount: 50,
      id: 'exam',
      title: t('Have your wellness exam', 'Hágase su examen de bienestar'),
    },
  ],
});

const EARNED: Record<string, { activityCd: string; daysAgo: number; pointsEarned: number }[]> = {
  M1: [
    { activityCd: 'EXAM', daysAgo: 40, pointsEarned: 75 },
    { activityCd: 'ARTICLES', daysAgo: 33, pointsEarned: 25 },
  ],
  M2: [{ activityCd: 'STEPS', daysAgo: 15, pointsEarned: 40 }],
  M3: [],
};

const pointsOf = (milestoneCd: string) =>
  (EARNED[milestoneCd] ?? []).reduce((sum, { pointsEarned }) => sum + pointsEarned, 0);

export const milestones = (): MilestonesAnswer => ({
  creditType: 'GIFT_CARD',
  milestones: [
    { milestoneCd: 'M1', rewardAmount: 10, status: 'COMPLETED', totalPoints: 100 },
    { milestoneCd: 'M2', rewardAmount: 15, status: 'INPROGRESS', totalPoints: 150 },
    { milestoneCd: 'M3', rewardAmount: 25, status: 'LOCKED', totalPoints: 200 },
  ].map((milestone) => ({
    ...milestone,
    isKeyActivitycompleted: false,
    pointsEarned: pointsOf(milestone.milestoneCd),
  })),
  renewalDate: endOfYear(),
});

export const milestoneActivities = (milestoneCd: string): MilestoneActivitiesAnswer => ({
  activities: (EARNED[milestoneCd] ?? []).map(({ daysAgo: days, ...activity }) => ({
    ...activity,
    achievedDate: daysAgo(days),
  })),
});

/** Ways to earn points, with what each has brought so far. */
export function rewardPrograms(t: Translate, programCd?: string): RewardProgramsAnswer {
  const activities = Object.values(EARNED).flat();
  const yearly = t('once a year', 'una vez al año');
  const programs = [
    { frequency: yearly, programCd: 'HEALTH_CHECK_IN', programPoints: 100, totalPoints: 100 },
    { frequency: yearly, programCd: 'EXAM', programPoints: 75, totalPoints: 75 },
    { frequency: t('every month', 'cada mes'), programCd: 'STEPS', programPoints: 40, totalPoints: 480 },
    { frequency: t('every week', 'cada semana'), programCd: 'ARTICLES', programPoints: 25, totalPoints: 200 },
  ];
  return {
    programs: programs
      .filter((program) => !programCd || program.programCd === programCd)
      .map((program) => {
        const earned = activities.filter(({ activityCd }) => activityCd === program.programCd);
        const pointsEarned = earned.reduce((sum, activity) => sum + activity.pointsEarned, 0);
        const isDone = pointsEarned === program.totalPoints;
        return { ...program, achievedDate: isDone ? daysAgo(earned[0]?.daysAgo ?? 0) : undefined, pointsEarned };
      }),
  };
}
