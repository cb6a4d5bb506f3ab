import { launchBundle } from '../../e2e/phone/launch';
import { phoneBundle } from '../../scripts/build';
import { BLANK_PHONE_BUILD, PHONE_BUILD } from '../builds';
import { type Figure, median } from '../figures';
import { inTurn } from '../Lab';

const ROUNDS = 3;

// Answered at once: on a phone, the exchange with the back end is not the engine's work.
const ANSWERS = {
  '/api/commercial/public/content/one-tavrin-app-v1': '{}',
  '/api/commercial/public/features':
    '{"features":[{"name":"ABOUT_US","isEnabled":true},{"name":"HCID_FREE_REGISTRATION","isEnabled":true}]}',
  '/remote-config': '{}',
};

async function workUntil(name: string, directory: string): Promise<number> {
  const bundle = phoneBundle('android', directory);
  const { phone, stop } = await launchBundle('android', 'http://back-end.test', { bundle, nodeFlags: ['--jitless'] });
  for (const [path, body] of Object.entries(ANSWERS)) await phone.answer(path, body);
  return phone.measureStart(name).finally(stop);
}

/**
 * A phone has the scripts at hand, so what its engine has to do is the whole start. Node without its compiler only
 * interprets, as a phone's engine does.
 */
export async function phoneStart(): Promise<Figure[]> {
  const runs = await inTurn(
    async () => ({
      blank: await workUntil('blank.screen', BLANK_PHONE_BUILD),
      app: await workUntil('auth.loginSelect.signIn', PHONE_BUILD),
    }),
    ROUNDS,
  );
  const [app, blank] = [median(runs.map((run) => run.app)), median(runs.map((run) => run.blank))];

  return [
    { what: "A phone's work until the login screen", value: app, unit: 'ms' },
    { what: "A phone's work until the blank app's screen", value: blank, unit: 'ms' },
    {
      what: "A phone's work, against the blank app",
      value: app / blank,
      unit: 'times',
      limit: 3.2,
      details: runs.map((run) => `${Math.round(run.app)} ms against ${Math.round(run.blank)} ms`),
    },
  ];
}
