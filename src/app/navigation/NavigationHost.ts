import type { BusinessContext } from '../business/BusinessContext';

/** What navigation needs of the business context. */
export type NavigationHost = Pick<
  BusinessContext,
  'business' | 'enabledFeatures' | 'getAppConfig' | 'getAppContent' | 'logger' | 'serviceProvider' | 'state'
>;
