import type { Logger } from '@core/host';
import type { Business, Debug, Environment, Language, MemberContext } from '@core/models';

export interface TransportAppState {
  appLanguage: Language;
  appLocale: string;
  environment: Environment;
  loggedIn: boolean;
  memberContext: MemberContext;
  mockMode: boolean;
  recordOrPlayMode?: Debug.RecordPlayOptions;
}

/** What the transport needs of the business context that owns it. Everything is read anew at each use. */
export interface TransportHost {
  readonly business: Business;
  readonly state: { readonly current: TransportAppState };
  readonly enabledFeatures: ReadonlySet<string>;
  readonly logger: Logger;
  readonly analyticsData?: Readonly<Record<string, string | undefined>>;
  getLogsSessionId(): string;
}
