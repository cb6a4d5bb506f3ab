/*
 * Turns the link of a vendor's program into a handler that goes through the sign-on navigation,
 * with the vendor code as the displayed program.
 */
import { Engagement } from '@core/models';
import { handleSSONavigation } from '@core/navigation';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { VendorProgramDTO } from '../../services/programs/wire';

const { SsoType } = Engagement;

/**
 * The keys are in lower case because the type is lowered before the look-up, so SSO finds sso.
 */
const LINK_TYPES: Partial<Record<string, Engagement.SsoType>> = {
  'app-link': SsoType.AppLink,
  redirect: SsoType.ExternalLink,
  sso: SsoType.SSO,
};

/** What opens a vendor's program, if it can be opened. */
export function useVendorLink({ link: url, type = '', vendorCode }: VendorProgramDTO): (() => void) | undefined {
  const { navigationHandler } = useMyHealthDashboardContextOnly();
  const ssoType = LINK_TYPES[type.toLowerCase()];
  // Callers rely on undefined to leave the button out.
  if (!url || !ssoType) return undefined;
  return () =>
    handleSSONavigation(navigationHandler, { additionalParams: { displayProgId: vendorCode }, ssoType, url });
}
