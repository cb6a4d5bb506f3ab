import type { AppContent } from '@context/shared/content';
import { CoreFeatures, Features } from '@core/features';
import type { ServiceContext } from '@core/service';

import type { BusinessContext } from './BusinessContext';

/** The app state is changed through events, never by a service, so there is no `setState`. */
export type HostServiceContext = Readonly<Omit<ServiceContext<AppContent, CoreFeatures>, 'setState'>>;

/** Every field is read when it is needed, so a service always sees the current member, language and flags. */
export function createServiceContext(businessContext: BusinessContext): HostServiceContext {
  return {
    get content() {
      return businessContext.getAppContent();
    },
    get features() {
      return new Features(CoreFeatures, businessContext.enabledFeatures);
    },
    get language() {
      return businessContext.state.current.appLanguage;
    },
    get logger() {
      return businessContext.logger;
    },
    get serviceProvider() {
      return businessContext.serviceProvider;
    },
    get state() {
      return businessContext.state.current;
    },
  };
}
