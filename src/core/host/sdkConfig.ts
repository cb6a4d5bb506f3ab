import type { GetIcon, GetIconNode, Language } from '../models';
import type { ServiceProvider } from '../service/ServiceProvider';
import type { Logger } from './logger';
import type { Metrics } from './metrics';
import type { NavigationHandler } from './navigationHandler';
import type { Theme } from './theme';

/** What shared components may read, whichever feature or host screen they are drawn in. */
export interface CommonContextValue {
  getIcon: GetIcon;
  getIconNode: GetIconNode;
  metrics: Metrics;
  navigationHandler: NavigationHandler;
  theme: Theme;
}

/** What the host hands to every feature. A feature's own configuration extends it. */
export interface SDKConfig extends CommonContextValue {
  language: Language;
  /** Brand and remote texts, laid over the feature's own. */
  contentOverrides?: object;
  styleOverrides?: object;
  enabledFeatures: ReadonlySet<string>;
  logger: Logger;
  serviceProvider: ServiceProvider;
}

/** The `services` of a configuration: the line of business's factory for each service that the feature names. */
export type ServiceFactories<TServices, TContext> = { [K in keyof TServices]: (context: TContext) => TServices[K] };
