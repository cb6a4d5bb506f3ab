import { launchSandbox } from '@testing/sandbox';

import { launchBundle } from '../../e2e/phone/launch';
import { phoneBundle } from '../../scripts/build';
import { BLANK_PHONE_BUILD, PHONE_BUILD } from '../builds';
import { type Figure, median } from '../figures';
import { inTurn } from '../Lab';

const ROUNDS = 3;

/**
 * A phone has the scripts at hand, so what its engine has to do is the whole start. Node without its compiler only
 * interprets, as a phone's engine does.
 */
export async function phoneStart(): Promise<Figure[]> {
  const sandbox = await launchSandbox();
  async function workUntil(name: string, directory: string): Promise<number> {
    const bundle = phoneBundle('android', directory);
    const { phone, stop } = await launchBundle('android', sandbox.url, { bundle, nodeFlags: ['--jitless'] });
    await phone.answer('/remote-config', '{}');
    return phone.measureStart(name).finally(stop);
  }
  const runs = await inTurn(
    async () => ({
      blank: await workUntil('blank.screen', BLANK_PHONE_BUILD),
      app: await workUntil('auth.loginSelect.signIn', PHONE_BUILD),
    }),
    ROUNDS,
  ).finally(sandbox.stop);
  const [app, blank] = [median(runs.map((run) => run.app)), median(runs.map((run) => run.blank))];

  return [
    { what: "A phone's work until the login screen", value: app, unit: 'ms' },
    { what: "A phone's work until the blank app's screen", value: blank, unit: 'ms' },
    {
      what: "A phone's work, against the blank app",
      value: app / blank,
      unit: 'times',
      limit: 3.5,
      details: runs.map((run) => `${Math.round(run.app)} ms against ${Math.round(run.blank)} ms`),
    },
  ];
}
