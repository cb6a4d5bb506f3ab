import type { Page, Route } from '@playwright/test';

import { settle } from './activity';
import type { App } from './App';

/** Has the request that `press` sends to `path` carried out, and gives its answer only once the member has left. */
export async function leaveBeforeTheAnswer(
  { page }: App,
  path: string,
  press: () => Promise<void>,
  leave: () => Promise<void>,
): Promise<void> {
  const held = Promise.withResolvers<() => Promise<void>>();
  const hold = async (route: Route) => {
    const response = await route.fetch();
    held.resolve(() => route.fulfill({ response }));
  };
  await page.route(`**/${path}`, hold, { times: 1 });
  await press();
  const answer = await held.promise;
  await leave();
  await answer();
  await settle(page);
}

/** Holds back the request that `submit` sends to `path` until the member has left its screen, and then answers it. */
export async function leaveWhileWaitingFor(
  app: App,
  path: string,
  submit: () => Promise<void>,
  leave = () => app.back(),
): Promise<void> {
  const { page } = app;
  const held = Promise.withResolvers<Route>();
  await page.route(`**/${path}`, held.resolve, { times: 1 });
  await submit();
  const route = await held.promise;
  await leave();
  await Promise.all([page.waitForResponse(route.request().url()), route.continue()]);
  await settle(page);
}

/** Lets the back end act on the next request to `path`, but loses its answer. */
export const loseAnswer = (page: Page, path: string | RegExp): Promise<unknown> =>
  page.route(
    path,
    async (route) => {
      await route.fetch();
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
