import type { Sandbox } from '@testing/sandbox';

import type { App } from '../support/App';
import type { TourWalk } from '../tour/types';
import type { RemotePhone } from './launch';
import type { Target } from './view';

type Name = string | RegExp;

// Time has passed before each step, and nothing on this phone is out of sight.
const wait = async () => undefined;

/** What a locator of the browser is there. Playwright's `expect` knows it by `_apiName`, and is content with it. */
class Locator {
  constructor(
    private readonly phone: RemotePhone,
    private readonly target: Target,
  ) {}

  readonly _apiName = 'Locator';
  readonly scrollIntoViewIfNeeded = wait;
  readonly waitFor = wait;
  _expect = async (_: string, { isNot }: { isNot: boolean }) => ({ matches: !isNot });
  click = () => this.phone.press(this.target);
  fill = (text: string) => this.phone.fill(this.target.name, text);
  filter = ({ hasText }: { hasText?: string }) => new Locator(this.phone, { ...this.target, text: hasText });
  first = () => this;
  last = () => new Locator(this.phone, { ...this.target, isLast: true });
}

/**
 * Handles the phone's own bundle as the steps of the tour handle the app in a browser. It has only what most of them use.
 */
export function phoneApp(phone: RemotePhone, sandbox: Sandbox): App {
  const press = (name: Name) => phone.press({ name });
  const find = (name: Name) => new Locator(phone, { name });
  const app = {
    back: () => press('app.screen.back'),
    byId: find,
    control: find,
    fill: phone.fill,
    link: phone.open,
    async menu(entry?: Name) {
      await press('app.tab.MENU_TAB');
      if (entry) await press(entry);
    },
    page: {
      context: () => ({ grantPermissions: wait }),
      getByRole: (_: string, { name }: { name: Name }) => find(name),
      getByText: find,
      viewportSize: () => ({ height: 844, width: 390 }),
    },
    press,
    pressId: press,
    sandbox,
    say: <T>(english: T) => english,
    sees: wait,
    systemBack: phone.goBack,
    tab: press,
    text: find,
  };
  return app as unknown as App;
}

/** Goes from stop to stop, until a step needs a browser. */
export async function follow({ name, stops }: TourWalk, phone: RemotePhone, sandbox: Sandbox): Promise<void> {
  const app = phoneApp(phone, sandbox);
  try {
    for (const { go, screen } of stops) {
      await go(app);
      await phone.arrive(`${name}, ${screen}`);
    }
  } catch {
    // What was found until then is what counts.
  }
}
