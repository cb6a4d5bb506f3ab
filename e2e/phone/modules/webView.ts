import { Buffer } from 'node:buffer';
import { URL, URLSearchParams } from 'node:url';

import type { Clock } from '../clock';
import type { NativeNode, Renderer } from '../renderer';
import type { System } from '../system';
import { exchange } from './network';

const HOSTED_LOGIN = '/oidc/auth?';
const LOGIN_REDIRECT = '/login/callback?';

/** Signs in on the hosted page as a member does. Gives the address at which the page ends. */
async function logIn(url: string, username: string): Promise<string> {
  const cookies = new Map<string, string>();
  let [address, form] = [url, ''];
  while (!address.includes(LOGIN_REDIRECT)) {
    const headers: Record<string, string> = { cookie: [...cookies].map((cookie) => cookie.join('=')).join('; ') };
    if (form) headers['content-type'] = 'application/x-www-form-urlencoded';
    const answer = await exchange(address, form ? 'POST' : 'GET', headers, Buffer.from(form));
    for (const cookie of answer.headers['set-cookie'] ?? []) {
      const [name = '', value = ''] = (cookie.split(';')[0] ?? '').split('=');
      cookies.set(name, value);
    }
    if (!answer.headers.location && form) throw new Error(`The hosted page refuses ${username}`);
    form = answer.headers.location ? '' : new URLSearchParams({ demo: username }).toString();
    address = new URL(answer.headers.location ?? '', address).href;
  }
  return address;
}

/** A web view shows no page, but says that it has loaded one. On the hosted login it is the member. */
export class WebViews {
  /** Who signs in next. */
  username = '';

  constructor(
    private readonly system: System,
    private readonly clock: Clock,
    private readonly renderer: Renderer,
  ) {}

  open(view: NativeNode): void {
    const { uri = '' } = Object(view.props.newSource ?? view.props.source);
    if (String(uri).includes(HOSTED_LOGIN)) void this.clock.holdFor(this.logIn(view, uri));
    else this.clock.add(() => this.load(view, uri));
  }

  private load(view: NativeNode, url: string): void {
    const page = { canGoBack: false, canGoForward: false, loading: false, title: '', url };
    this.renderer.send(view, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' });
    this.renderer.send(view, 'topLoadingFinish', { ...page, navigationType: 'other' });
  }

  private async logIn(view: NativeNode, uri: string): Promise<void> {
    this.load(view, uri);
    const url = await logIn(uri, this.username);
    // Android doesn't ask before the redirect that follows a posted form.
    if (this.system.os === 'android') this.load(view, url);
    else {
      const request = { isTopFrame: true, loading: false, lockIdentifier: 1, mainDocumentURL: url, title: '', url };
      this.renderer.send(view, 'topShouldStartLoadWithRequest', { ...request, navigationType: 'formsubmit' });
    }
  }
}
