/*
 * Times the first opening of each micro app from the press to its first paint with a member's
 * data. Every measurement gets a fresh phone, signs in at full speed and slows down only for the
 * presses. Each micro app is reduced to the median of its runs, and the slowest of these medians
 * is the figure.
 */
import { type Figure, median } from '../figures';
import { inTurn, type Lab, type Phone } from '../Lab';
import { rest } from '../paint';
import { type Press, timePress } from '../press';

const MORE = 'app.tab.MENU_TAB';

/** What leads to each, and what shows that it has drawn a member's data. */
const MICRO_APPS: Record<string, { before?: string; member: string; press: Press }> = {
  claims: { member: 'carla.reyes', press: ['app.tab.CLAIMS_TAB', '[data-testid^="claims-listItem-listItem-"]'] },
  'id-card': {
    before: MORE,
    member: 'carla.reyes',
    press: ['app.menuItem.idCardLanding', '[aria-label^="Front of the ID card"]'],
  },
  'spending-accounts': {
    before: MORE,
    member: 'maria.alvarez',
    press: ['app.menuItem.spending', '[data-testid^="spending-accounts-accountSelection-account-"]'],
  },
};

/** Each on a phone of its own, because they share the runtime that the first one loads. */
const openFirst =
  ({ before, member, press }: (typeof MICRO_APPS)[string]) =>
  async ({ app, slowDown }: Phone) => {
    await app.signIn(member);
    await app.byId('dashboard.homeScreen').waitFor();
    await rest(app.page);
    await slowDown();
    // Opens the menu that holds the entry. This press is not part of the time.
    if (before) await app.pressId(before);
    return timePress(app, press);
  };

export async function microApps(lab: Lab): Promise<Figure[]> {
  const times: [name: string, time: number][] = [];
  for (const [name, microApp] of Object.entries(MICRO_APPS)) {
    // Awaited one by one, so that no two micro apps are measured at the same moment.
    times.push([name, median(await inTurn(() => lab.withPhone(openFirst(microApp))))]);
  }
  // Medians of 900, 1,100 and 1,300 ms give 1,300 ms; the details name the time of each.
  return [
    {
      what: "Press to first paint of a micro app's first opening, all within",
      value: Math.max(...times.map(([, time]) => time)),
      unit: 'ms',
      limit: 1500,
      details: times.map(([name, time]) => `${Math.round(time)} ms: ${name}`),
    },
  ];
}
