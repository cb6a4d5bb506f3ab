/*
 * Works out which of three problems the unavailable screen reports and supplies its actions. The
 * cause is read from the context's error and the network state at each render, so the message
 * follows a connection that drops or returns.
 */
import { use } from 'react';

import { callPhoneNumber } from '@core/device';
import { useAnalyticsOnFocus, useHasOfflineIdCards } from '@core/hooks';
import { AppUrl, Icon } from '@core/models';
import { NetInfoContext } from '@ui';

import { useColdStateContext } from '../../ColdStateContext';
import { COLD_STATE_TAGS } from '../../tags';

const { STATES } = COLD_STATE_TAGS;

export function useAppUnavailable() {
  const context = useColdStateContext();
  const { appUnavailableErrorContext, content, navigationHandler, reloadApp } = context;
  const netInfo = use(NetInfoContext);
  // Only an explicit `false` counts as offline. An unknown state, or no network context at all,
  // leads to the technical error.
  const networkError = netInfo?.isConnected === false || netInfo?.isInternetReachable === false;
  const isSystemTooOld = appUnavailableErrorContext?.isOperatingSystemNotSupported === true;

  // A lost connection is tracked as `TECHNICAL_ERROR` too.
  useAnalyticsOnFocus({ tag: isSystemTooOld ? STATES.OPERATING_SYSTEM_NOT_SUPPORTED : STATES.TECHNICAL_ERROR });

  // An unsupported system comes before a lost connection, since reconnecting would not cure it.
  function getProblem() {
    const labels = content.appUnavailable;
    if (isSystemTooOld) return { ...labels.operatingSystemNotSupported, icon: Icon.ATTENTION };
    return networkError
      ? { ...labels.networkError, icon: Icon.ERROR_CLOUD }
      : { ...labels.technicalError, icon: Icon.ATTENTION };
  }

  return {
    context,
    hasOfflineIdCards: useHasOfflineIdCards(context),
    onIdCardPress: () => navigationHandler.linkTo({ action: AppUrl.IDCARD_OFFLINE }),
    onMenuPress: () => navigationHandler.linkTo({ action: AppUrl.COLD_MENU }),
    onReloadAppPress: reloadApp,
    // Dials the number in the support page's content, so both screens call the same one.
    onTechSupportPress: () => callPhoneNumber(content.contactTechnicalSupport.mobileNumber),
    problem: getProblem(),
  };
}
