/*
 * Gives the family account screens below it their configuration: texts, member, web view and the
 * service that fits the business. The service is chosen from the business context, and the rest
 * comes from the app's state.
 */
import { type ReactNode, useMemo } from 'react';

import { Business } from '@core/models';
import { TolvaLoginAdapter } from '@sdks/auth';
import {
  CommercialFamilyAccountsService,
  type FamilyAccountsConfig,
  FamilyAccountsProvider,
  TolvaFamilyAccountsService,
} from '@sdks/familyaccounts';

import { InAppBrowserWrapper } from '../../browser';
import { hostService } from '../../business';
import { useAppCommonContext, useTavrinContext } from '../../state';

/**
 * TOLVA's service also takes a login adapter built on the same service context. Every other
 * business gets the commercial one.
 */
const getFamilyAccountsService = hostService(({ business, serviceContext }) =>
  business === Business.TOLVA
    ? new TolvaFamilyAccountsService(serviceContext, new TolvaLoginAdapter(serviceContext))
    : new CommercialFamilyAccountsService(serviceContext),
);

export function FamilyAccountsWrapper({ children }: { children: ReactNode }) {
  const { appState, businessContext, content } = useTavrinContext();
  const commonContext = useAppCommonContext();
  // Memoised so that consumers see a new configuration only when one of the listed sources
  // changes.
  const config = useMemo(
    (): FamilyAccountsConfig => ({
      ...commonContext,
      contactUsTitle: content.webViewHeaderTitle.contactus,
      content: content.familyAccounts,
      // A function, so the service is asked for when a consumer needs it and not while rendering.
      getService: () => getFamilyAccountsService(businessContext),
      memberContext: appState.memberContext,
      webview: InAppBrowserWrapper,
    }),
    [appState.memberContext, businessContext, commonContext, content],
  );
  return <FamilyAccountsProvider config={config}>{children}</FamilyAccountsProvider>;
}
