/*
 * Produces the mocked answers for two kinds of rewards: incentives paid in amounts, and milestones
 * reached with points. On the incentive side, `incentives` lists what is on offer and gets its
 * earned total by summing `incentiveActivities` for the same story. On the points side,
 * `milestones`, `milestoneActivities` and `rewardPrograms` all read the `EARNED` table, so their
 * points agree. The tables store ages in days, and dates are computed on each call, so the answers
 * don't grow old.
 */
import { DateTime } from 'luxon';

import type { Translate } from '@core/content';
import type {
  IncentiveActivitiesAnswer,
  IncentivesAnswer,
  MilestoneActivitiesAnswer,
  MilestonesAnswer,
  RewardProgramsAnswer,
} from '@sdks/engagement/clients/RewardsApi';

/**
 * Gives a plain calendar date without a time, and today for 0. Call it while an answer is being
 * built: a result kept in a module constant would stay at the day the module was loaded.
 */
const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();
/** The yearly visit to the doctor. */
export const EXAM_DAYS_AGO = 40;
/**
 * The year is added before going back to its start, so any day of this year gives January 1 of the
 * next.
 */
const startOfNextYear = () => DateTime.now().plus({ years: 1 }).startOf('year').toISODate();

/** How many days ago the steps of an action plan were done. The first two are rewarded. */
export const PLAN_STEPS = [20, 12];
/**
 * Used both for the payment in `paidForSteps` and for the plan's tasks in `incentives`, which
 * keeps the two equal. The surrounding `habits` program states its 30 by hand, as 2 × 5 for the
 * plan plus 20 for the coach, so it must be adjusted when this changes.
 */
const STEP_AMOUNT = 5;

/** No child is paid for not smoking. */
const TOBACCO = 'tobacco';

/**
 * Each row has a completed counterpart in `incentives`, where amounts and most ages are written
 * out again, so change both or the earned total drifts from the programs shown. The `numbers` row
 * pays only the blood pressure task, 5 of that program's 15. Titles are typed as pairs so that
 * they can be spread into `t`.
 */
const PAID: { dollarAmount: number; days: number; id: string; title: [english: string, spanish: string] }[] = [
  { days: 25, dollarAmount: 5, id: 'numbers', title: ['Blood pressure', 'Presión arterial'] },
  {
    days: EXAM_DAYS_AGO,
    dollarAmount: 50,
    id: 'exam',
    title: ['Have your wellness exam', 'Hágase su examen de bienestar'],
  },
  { days: 90, dollarAmount: 20, id: TOBACCO, title: ['Stay tobacco-free', 'No consuma tabaco'] },
];

/** What a member can finish in the app, by its activity code. */
const STILL_OPEN = {
  HEALTH_CHECK_IN: {
    dollarAmount: 25,
    id: 'health-check-in',
    title: ['Complete your health check-in', 'Complete su registro de salud'],
  },
  MNTLY_ACT: { dollarAmount: 5, id: 'steps', title: ['Stay active', 'Muévase cada día'] },
  SLEEP: { dollarAmount: 5, id: 'sleep', title: ['Sleep well', 'Duerma bien'] },
} satisfies Record<string, { dollarAmount: number; id: string; title: [english: string, spanish: string] }>;

/**
 * Comes down to the three keys of `STILL_OPEN`. The `satisfies` check keeps those keys exact,
 * where a `Record<string, …>` annotation would widen this type to any string.
 */
export type FinishedCode = keyof typeof STILL_OPEN;

interface IncentivesStory {
  /**
   * List a code once at most: a repeated one would be paid twice in the activities while its
   * program still shows a single completion.
   */
  finished?: readonly FinishedCode[];
  isAdult?: boolean;
  /**
   * Ages in days with the oldest step first, since the second entry dates the completion of the
   * plan. An empty list means no step has been done.
   */
  planSteps?: readonly number[];
  rewardType?: 'DOLLARS' | 'POINTS';
}

/**
 * Pays for at most two steps and dates the payment by the later one listed. `[20, 12]` gives 10,
 * completed 12 days ago; `[20]` gives 5, completed 20 days ago; a third entry changes nothing; an
 * empty list gives no activity at all.
 */
function paidForSteps(t: Translate, planSteps: readonly number[]) {
  const days = planSteps.slice(0, 2);
  const last = days.at(-1);
  if (last === undefined) return [];
  const title = t('Follow an action plan', 'Siga un plan de acción');
  return [{ completionDate: daysAgo(last), dollarAmount: STEP_AMOUNT * days.length, id: 'habits-plan', title }];
}

/**
 * The defaults are repeated in `incentives`, which passes its story on unfilled, so both sets must
 * stay equal for the total to match the programs. `Required` lets that caller sum `activities`
 * without checking for undefined.
 */
export const incentiveActivities = (
  t: Translate,
  { finished = [], isAdult = true, planSteps = PLAN_STEPS }: IncentivesStory = {},
): Required<IncentiveActivitiesAnswer> => ({
  activities: [
    ...finished.map((code) => {
      const [english, spanish] = STILL_OPEN[code].title;
      // The title comes after the spread on purpose, as it replaces the language pair with a
      // single translated text.
      return { ...STILL_OPEN[code], completionDate: daysAgo(0), title: t(english, spanish) };
    }),
    ...paidForSteps(t, planSteps),
    ...PAID.filter(({ id }) => isAdult || id !== TOBACCO).map(({ days, title, ...activity }) => ({
      ...activity,
      completionDate: daysAgo(days),
      title: t(...title),
    })),
  ],
});

const done = (days: number) => ({ completionDate: daysAgo(days), status: 'COMPLETED' });
const open = { status: 'INPROGRESS' };
/**
 * Compares with undefined and not for truthiness, so a step done 0 days ago, today, still counts
 * as completed.
 */
const doneOrOpen = (days?: number) => (days === undefined ? open : done(days));

/** What a member can earn. What is completed adds up to what has been earned. */
export function incentives(t: Translate, story: IncentivesStory = {}): IncentivesAnswer {
  const { finished = [], isAdult = true, planSteps = PLAN_STEPS, rewardType = 'DOLLARS' } = story;
  const monthly = t('Every month', 'Cada mes');
  const yearly = t('once a year', 'una vez al año');
  // Gives a program from `STILL_OPEN` its status: completed today if the story lists the code,
  // otherwise in progress. `incentiveActivities` pays the same amount for the same codes, also
  // dated today.
  const task = (code: FinishedCode) => {
    const [english, spanish] = STILL_OPEN[code].title;
    return { ...STILL_OPEN[code], ...(finished.includes(code) ? done(0) : open), title: t(english, spanish) };
  };
  // Adds to `task` what the self-reported programs share. The code is passed on as `activityCode`,
  // in the same spelling as the ids of the self-reporting document.
  const report = (activityCode: FinishedCode, description: string) => ({
    ...task(activityCode),
    actionType: 'DEVICE',
    activityCode,
    description,
    frequency: monthly,
    isSelfReported: true,
  });

  // Amounts of nested programs are sums of their parts: `habits` is 10 + 20 and `numbers` is 5 +
  // 10. With one plan step done, the first task is completed while the plan itself stays open,
  // because the plan looks at the second step.
  const programs: IncentivesAnswer['programs'] = [
    {
      ...task('HEALTH_CHECK_IN'),
      actionText: t('Start Now', 'Empezar ahora'),
      actionType: 'HEALTH_CHECK_IN',
      description: t('A few minutes about your health and your habits.', 'Unos minutos sobre su salud y sus hábitos.'),
      frequency: yearly,
      isGatekeeper: true,
    },
    {
      ...done(EXAM_DAYS_AGO),
      actionType: 'EXAM',
      description: t('A yearly visit to your doctor.', 'Una visita anual a su médico.'),
      dollarAmount: 50,
      frequency: yearly,
      id: 'exam',
      title: t('Have your wellness exam', 'Hágase su examen de bienestar'),
    },
    {
      ...open,
      actionType: 'ACTION_PLAN',
      cardType: 'or',
      description: t('Choose one of these, or do both.', 'Elija uno de estos, o haga ambos.'),
      dollarAmount: 30,
      id: 'habits',
      subPrograms: [
        {
          ...doneOrOpen(planSteps[1]),
          description: t('Finish two steps of any plan.', 'Termine dos pasos de cualquier plan.'),
          dollarAmount: STEP_AMOUNT * 2,
          id: 'habits-plan',
          tasks: [
            t('First step of a plan', 'Primer paso de un plan'),
            t('Second step of a plan', 'Segundo paso de un plan'),
          ].map((title, index) => ({
            ...doneOrOpen(planSteps[index]),
            dollarAmount: STEP_AMOUNT,
            id: `habits-plan-${index + 1}`,
            subTasks: [],
            title,
          })),
          title: t('Follow an action plan', 'Siga un plan de acción'),
        },
        {
          ...open,
          description: t('Talk with a coach three times.', 'Tenga tres sesiones de orientación personal.'),
          dollarAmount: 20,
          id: 'habits-coach',
          tasks: [
            { ...open, dollarAmount: 20, id: 'habits-coach-1', subTasks: [], title: t('Three calls', 'Tres llamadas') },
          ],
          title: t('Work with a coach', 'Reciba orientación personal'),
        },
      ],
      title: t('Build a healthy habit', 'Cree un hábito saludable'),
    },
    {
      ...open,
      cardType: 'single',
      description: t('Have both measured this year.', 'Hágase medir ambos este año.'),
      dollarAmount: 15,
      id: 'numbers',
      subPrograms: [
        {
          ...open,
          id: 'numbers-both',
          tasks: [
            {
              ...done(25),
              dollarAmount: 5,
              id: 'numbers-pressure',
              subTasks: [],
              title: t('Blood pressure', 'Presión arterial'),
            },
            {
              ...open,
              dollarAmount: 10,
              id: 'numbers-cholesterol',
              subTasks: [
                {
                  id: 'fasting',
                  title: t('Do not eat for ten hours before', 'No coma durante las diez horas previas'),
                },
              ],
              title: t('Cholesterol', 'Colesterol'),
            },
          ],
        },
      ],
      title: t('Know your numbers', 'Conozca sus valores'),
    },
    report(
      'MNTLY_ACT',
      t(
        'Report an activity this month, or let a device do it.',
        'Registre una actividad este mes, o deje que lo haga un dispositivo.',
      ),
    ),
    report(
      'SLEEP',
      t(
        'Tell us how you slept this month, or let a device do it.',
        'Díganos cómo durmió este mes, o deje que lo haga un dispositivo.',
      ),
    ),
    {
      ...done(90),
      actionType: 'TOBACCO_FREE',
      actionUrl: '/tobacco-free',
      description: t('Tell us that you do not use tobacco.', 'Díganos que no consume tabaco.'),
      dollarAmount: 20,
      frequency: yearly,
      id: TOBACCO,
      title: t('Stay tobacco-free', 'No consuma tabaco'),
    },
  ];
  // For the default story the sum is 10 for the plan steps plus 5 + 50 + 20 from `PAID`, so 85.
  // Finishing the health check-in makes it 110. For a child, the tobacco program and its 20 both
  // disappear, leaving 65. The sum is not cut off at the cap of 200, which the 150 on offer can't
  // reach.
  return {
    dollarAmountCap: 200,
    earnedDollarAmount: incentiveActivities(t, story).activities.reduce(
      (sum, { dollarAmount }) => sum + dollarAmount,
      0,
    ),
    healthyRewardsEnrolled: true,
    manageMyRewards: true,
    programs: programs.filter(({ id }) => isAdult || id !== TOBACCO),
    renewalDate: startOfNextYear(),
    rewardType,
    valueAddedBenefits: [],
  };
}

/**
 * Keyed by milestone code. The points have to fit the statuses set by hand in `MILESTONES`: M1 has
 * 75 + 25, its full 100, M2 has 40 of 150, and the locked M3 has none.
 */
const EARNED: Record<string, { activityCd: string; daysAgo: number; pointsEarned: number }[]> = {
  M1: [
    { activityCd: 'EXAM', daysAgo: EXAM_DAYS_AGO, pointsEarned: 75 },
    { activityCd: 'ARTICLES', daysAgo: 33, pointsEarned: 25 },
  ],
  M2: [{ activityCd: 'STEPS', daysAgo: 15, pointsEarned: 40 }],
  M3: [],
};

/**
 * A code without an entry counts as 0 points.
 */
const pointsOf = (milestoneCd: string) =>
  (EARNED[milestoneCd] ?? []).reduce((sum, { pointsEarned }) => sum + pointsEarned, 0);

/**
 * The completed milestone has to stay first, because `milestones(true)` keeps just the first row.
 */
const MILESTONES = [
  { milestoneCd: 'M1', rewardAmount: 10, status: 'COMPLETED', totalPoints: 100 },
  { milestoneCd: 'M2', rewardAmount: 15, status: 'INPROGRESS', totalPoints: 150 },
  { milestoneCd: 'M3', rewardAmount: 25, status: 'LOCKED', totalPoints: 200 },
];

/** For most members one is completed, one open and one locked; a few have done all that they have. */
export const milestones = (isAllDone = false): MilestonesAnswer => ({
  creditType: 'GIFT_CARD',
  milestones: MILESTONES.slice(0, isAllDone ? 1 : undefined).map((milestone) => ({
    ...milestone,
    isKeyActivitycompleted: false,
    pointsEarned: pointsOf(milestone.milestoneCd),
  })),
  renewalDate: startOfNextYear(),
});

/**
 * An unknown code gives an empty list. The field is renamed to `days` while unpacking, since under
 * its own name it would hide the `daysAgo` function called in the body.
 */
export const milestoneActivities = (milestoneCd: string): MilestoneActivitiesAnswer => ({
  activities: (EARNED[milestoneCd] ?? []).map(({ daysAgo: days, ...activity }) => ({
    ...activity,
    achievedDate: daysAgo(days),
  })),
});

/** Ways to earn points, with what each has brought so far. */
export function rewardPrograms(t: Translate, programCd?: string): RewardProgramsAnswer {
  // Drops the grouping by milestone, so a program's points count whichever milestone they went to.
  const activities = Object.values(EARNED).flat();
  const yearly = t('once a year', 'una vez al año');
  const coaching = { frequency: t('every week', 'cada semana'), groupCode: 'LARK' };
  const programs = [
    { frequency: yearly, programCd: 'HEALTH_CHECK_IN', programPoints: 100, totalPoints: 100 },
    { frequency: yearly, programCd: 'EXAM', programPoints: 75, totalPoints: 75 },
    { frequency: t('every month', 'cada mes'), programCd: 'STEPS', programPoints: 40, totalPoints: 480 },
    { frequency: t('every week', 'cada semana'), programCd: 'ARTICLES', programPoints: 25, totalPoints: 200 },
    { ...coaching, counter: 2, maxCounter: 4, programCd: 'LARK_EAT', programPoints: 10, totalPoints: 40 },
    { ...coaching, counter: 0, maxCounter: 4, programCd: 'LARK_MOVE', programPoints: 15, totalPoints: 60 },
  ];
  // Without a code, or with an empty one, all six programs are returned; a code that matches none
  // gives an empty list.
  return {
    programs: programs
      .filter((program) => !programCd || program.programCd === programCd)
      .map((program) => {
        const earned = activities.filter(({ activityCd }) => activityCd === program.programCd);
        const pointsEarned = earned.reduce((sum, activity) => sum + activity.pointsEarned, 0);
        // Asks for exact equality, so recorded points must not exceed a program's total. EXAM has
        // 75 of 75 and is done, while ARTICLES has 25 of 200 and STEPS 40 of 480.
        const isDone = pointsEarned === program.totalPoints;
        // The date comes from the first matching entry, so a program completed in several parts
        // would need its latest part listed first in `EARNED`.
        return { ...program, achievedDate: isDone ? daysAgo(earned[0]?.daysAgo ?? 0) : undefined, pointsEarned };
      }),
  };
}
