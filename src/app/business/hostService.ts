import type { BusinessContext } from './BusinessContext';

export type ServiceFactory<Service> = (businessContext: BusinessContext) => Service;

/**
 * Declares a service that the host shares between screens, and gives its getter. A business context builds the
 * service on first use and forgets it at a language change, a family switch and logout.
 *
 *     export const getFamilyAccountsService = hostService(({ forLine, serviceContext }) =>
 *       new (forLine({ COMMERCIAL: CommercialFamilyAccountsService, TOLVA: TolvaFamilyAccountsService }))(serviceContext),
 *     );
 */
export function hostService<Service>(factory: ServiceFactory<Service>): ServiceFactory<Service> {
  return (businessContext) => businessContext.localeAwareServiceFactory(factory);
}
