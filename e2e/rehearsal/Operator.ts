import { findOperation } from '@app/transport/findOperation';

/** The sandbox serves these by the same path on every host. */
const SHARED_PATH = /^\/(files|web)\//;

/** Whose settings are rehearsed. Knows which host plays what, and speaks of the sandbox's hosts by the operator's names. */
export class Operator {
  private readonly domains: Record<'commercial' | 'tolva', string>;
  private readonly loginPage: URL;
  /** What the sandbox calls each thing, beside the operator's word for it. */
  private readonly words: [ours: string, theirs: string][];

  constructor(
    private readonly settings: NodeJS.Dict<string>,
    private readonly sandboxUrl: string,
  ) {
    const read = (name: string) => settings[`EXPO_PUBLIC_${name}`] ?? '';
    this.domains = { commercial: read('COMMERCIAL_DOMAIN'), tolva: read('TOLVA_DOMAIN') };
    this.loginPage = new URL(read('IDENTITY_PROVIDER_URL'));
    const redirect = read('LOGIN_REDIRECT_URI') || `https://www.${this.domains.commercial}/login/callback`;
    const names: [string, string][] = [
      [`${sandboxUrl}/login/callback`, redirect],
      ['client_id=tavrin-commercial', `client_id=${read('COMMERCIAL_CLIENT_ID')}`],
      ['client_id=tavrin-tolva', `client_id=${read('TOLVA_CLIENT_ID')}`],
      ['tavrin.example', this.domains.commercial],
      ['tolva.example', this.domains.tolva],
    ];
    this.words = names.flatMap(([ours, theirs]) => [
      [ours, theirs],
      [encodeURIComponent(ours), encodeURIComponent(theirs)],
    ]);
  }

  /** Below the domains of the two lines, where the member's credentials may go. */
  isOwn(hostname: string): boolean {
    return Object.values(this.domains).some((domain) => `.${hostname}`.endsWith(`.${domain}`));
  }

  /** Whether the settings lead there. */
  names(hostname: string): boolean {
    // The sample domains, which are keys of their JSON, are what must not be left.
    const values = Object.entries(this.settings).map(([name, value = '']) =>
      name.startsWith('EXPO_PUBLIC_') ? value.replace(/"[^"]*":/g, '') : '',
    );
    const domains = values.flatMap((value) => value.match(/[a-z\d-]+(\.[a-z\d-]+)+/g) ?? []);
    return domains.some((domain) => `.${hostname}`.endsWith(`.${domain}`));
  }

  toSandbox(text: string): string {
    return this.words.reduce((result, [ours, theirs]) => result.replaceAll(theirs, ours), text);
  }

  /** `origin` is where the answer comes from. */
  fromSandbox(text: string, origin: string): string {
    return this.words
      .reduce((result, [ours, theirs]) => result.replaceAll(ours, theirs), text)
      .replaceAll(`${this.sandboxUrl}/web/`, 'https://')
      .replaceAll(this.sandboxUrl, origin);
  }

  toSandboxUrl(method: string, url: URL): string {
    return this.sandboxUrl + this.toSandbox(this.toSandboxPath(method, url) + url.search);
  }

  private toSandboxPath(method: string, { host, href, pathname }: URL): string {
    if (SHARED_PATH.test(pathname)) return pathname;
    if (host === this.loginPage.host) return pathname === this.loginPage.pathname ? '/oidc/auth' : pathname;
    if (href === this.settings.EXPO_PUBLIC_REMOTE_CONFIG_URL) return '/remote-config';
    if (host === `microapps.${this.domains.commercial}`) return pathname;
    for (const [line, domain] of Object.entries(this.domains)) {
      // A service or state of its own stands in front: "tx.www.example.com".
      const service = new RegExp(`^(?:(\\w+)\\.)?www\\.${domain}$`).exec(host);
      if (service && findOperation(method, pathname))
        return `/api/${[line, service[1]].filter(Boolean).join('-')}${pathname}`;
    }
    return `/web/${host}${pathname}`;
  }
}
