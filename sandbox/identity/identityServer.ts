import type { RequestListener } from 'node:http';

import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { html } from 'hono/html';

import { accounts, demoMembers, findAccount, type Account } from '../members';
import { page } from '../web/page';
import { loginPage, type LoginPageProps } from './loginPage';
import { CLIENT_IDS, createProvider } from './provider';

const MAX_WRONG_PASSWORDS = 5;

const isDemo = (account: Account) => demoMembers.some(({ username }) => username === account.username);

function checkPassword(account: Account, password: unknown): boolean {
  const isRight = account.password === password;
  account.wrongPasswords = isRight ? 0 : (account.wrongPasswords ?? 0) + 1;
  if (account.wrongPasswords >= MAX_WRONG_PASSWORDS) account.status = 'locked';
  return isRight;
}

/** Serves `/oidc/*` (the OpenID provider) and `/login/*` (its hosted page). */
export function createIdentityServer(origin: string): RequestListener {
  const provider = createProvider(origin);
  const providerListener = provider.callback();
  const pages = new Hono<{ Bindings: HttpBindings }>();

  // The app takes over at these addresses.
  pages.on('GET', ['/login/callback', '/login/forgot-username', '/login/forgot-password'], (c) =>
    c.html(page('Tavrin Health', html``)),
  );

  pages.on(['GET', 'POST'], '/login/:uid', async (c) => {
    const { incoming, outgoing } = c.env;
    const { params } = await provider.interactionDetails(incoming, outgoing);
    const candidates = accounts().filter(
      ({ business, status }) => CLIENT_IDS[business] === params.client_id && status !== 'deleted',
    );
    const props: LoginPageProps = {
      language: typeof params.ui_locales === 'string' && /^es/i.test(params.ui_locales) ? 'es' : 'en',
      demoAccounts: candidates.filter(isDemo),
      username: typeof params.login_hint === 'string' ? params.login_hint : undefined,
    };
    if (c.req.method === 'GET') return c.html(loginPage(props));

    const { demo, username = demo, password } = await c.req.parseBody<Record<string, string>>();
    const account = findAccount(username ?? '');
    const isKnown = account && candidates.includes(account);
    const isProven = isKnown && (demo === account.username ? isDemo(account) : checkPassword(account, password));
    if (!isProven || account.status !== 'active') {
      const problem = isKnown && account.status === 'locked' ? 'locked' : 'refused';
      return c.html(loginPage({ ...props, username, problem }));
    }
    const login = { accountId: account.username, remember: false };
    return c.redirect(await provider.interactionResult(incoming, outgoing, { login }), 303);
  });

  const pageListener = getRequestListener(pages.fetch, { overrideGlobalObjects: false });

  return (request, response) => {
    const { url = '' } = request;
    if (url.startsWith('/login/')) return void pageListener(request, response);
    // The provider forgets who was here before, so that the next login can pick another demo member.
    request.headers.cookie = request.headers.cookie?.replace(/_session[^;]*;?/g, '');
    Object.assign(request, { originalUrl: url, url: url.slice('/oidc'.length) });
    void providerListener(request, response);
  };
}
