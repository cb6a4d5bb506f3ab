/*
 * Times every press of a fixed walk through the app, on a slowed phone with one member signed in.
 * The steps depend on their order, since each press starts from the screen that the one before it
 * left. Each step is reduced to its median over the runs, then the steps are split into first
 * visits and returns, which have limits of their own.
 */
import { type Figure, median, percentile } from '../figures';
import { inTurn, type Lab, type Phone } from '../Lab';
import { testId } from '../paint';
import { type Press, timePress } from '../press';

/**
 * The tabs are shared constants because returns are recognised by identity: an equal array written
 * out again in the walk would pass for a first visit.
 */
const HOME: Press = ['app.tab.DASHBOARD_TAB', testId('dashboard.homeScreen')];
const CLAIMS: Press = ['app.tab.CLAIMS_TAB'];
const MORE: Press = ['app.tab.MENU_TAB', testId('app.moreMenu')];

/** One member's way through the app. A tab that comes again is one already visited. */
const WALK: Press[] = [
  ['dashboard.homeScreen.idCardButton'],
  HOME,
  ['dashboard.header.messageCenterButton'],
  ['messagecenter.messageSummary.message'],
  CLAIMS,
  HOME,
  CLAIMS,
  ['claims.landing.medical'],
  // The list goes on adding month headings of its own.
  ['claims.summary.claim', testId('app.screen.back')],
  MORE,
  ['app.menuItem.benefitsHub'],
  MORE,
  ['app.menuItem.documents'],
  MORE,
  ['app.menuItem.profile'],
  CLAIMS,
];

async function walk({ app, slowDown }: Phone): Promise<number[]> {
  await app.signIn('maria.alvarez');
  await app.byId('dashboard.actionItems').waitFor();
  await slowDown();
  const times: number[] = [];
  for (const press of WALK) times.push(await timePress(app, press));
  return times;
}

export async function presses(lab: Lab): Promise<Figure[]> {
  const runs = await inTurn(() => lab.withPhone(walk));
  // Home is a return even the first time, because signing in already showed it. The claims tab
  // stands at index 4, 6 and 15, so the last two are returns.
  const steps = WALK.map((press, index) => ({
    id: press[0],
    isReturn: press === HOME || WALK.indexOf(press) < index,
    time: median(runs.map((times) => times[index] ?? NaN)),
  }));

  // A share of 0.9 leaves room for a few slow steps, a share of 1 for none.
  function within(share: number, ofReturns: boolean) {
    const chosen = steps.filter(({ isReturn }) => isReturn === ofReturns);
    return {
      value: percentile(
        chosen.map(({ time }) => time),
        share,
      ),
      unit: 'ms',
      details: chosen.map(({ id, time }) => `${Math.round(time)} ms: ${id}`),
    };
  }
  return [
    { what: 'Press to first paint of a screen, 90% within', ...within(0.9, false), limit: 1000 },
    { what: 'Press to first paint of a visited tab, all within', ...within(1, true), limit: 400 },
  ];
}
