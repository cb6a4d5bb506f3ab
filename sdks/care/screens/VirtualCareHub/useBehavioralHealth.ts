/*
 * Leads the member from the connect button through a disclaimer to the behavioral-health vendor. A
 * press only sets the disclaimer id, and continuing clears it and starts the connection. Depending
 * on a feature flag, that opens an outside link or fetches a session key and goes to the in-app
 * sign-on.
 */
import { useState } from 'react';

import { openLink } from '@core/device';
import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { AppUrl, ProviderFinder } from '@core/models';

import { useCareContext } from '../../CareContext';
import { CareFeatures, CareURLConfig } from '../../contract';
import { CARE_TAGS } from '../../tags';

const { ACTIONS, STATES } = CARE_TAGS;

/** The vendor's id, which is also that of the consent it needs. */
const { HEADWAY } = ProviderFinder.PFDisclaimer;

/** The way to the outside behavioral-health vendor, which learns about the member only with their consent. */
export function useBehavioralHealth() {
  const { careService, features, logger, metrics, navigation, navigationHandler, webviewUrlProvider } =
    useCareContext();
  // Undefined means that no disclaimer is being asked for.
  const [disclaimerId, setDisclaimerId] = useState<string>();
  const signsOn = features.isEnabled(CareFeatures.FC_HEADWAY_SSO);

  async function openVendor() {
    // Without the sign-on feature no session is requested; the configured address is resolved and
    // opened as a link.
    if (!signsOn) return openLink((await webviewUrlProvider.resolveUrl(CareURLConfig.HEADWAY_VIRTUAL_CARE)).uri);
    const { ssoKey } = await careService.getVirtualCareSessionDetails(HEADWAY);
    // An empty key would make the sign-on link useless, so it takes the same path as a failed
    // request: a logged warning and the error modal.
    if (!ssoKey) throw new Error('The session has no key');
    // The member may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    navigationHandler.linkTo({ action: AppUrl.VIRTUAL_CARE_SSO, params: { virtualCareSsoKey: ssoKey } });
  }

  const { loading: isConnecting, run: connect } = useAction(openVendor, (error) => {
    logger.warn('Could not connect to the virtual care vendor', { error });
    showErrorModal();
  });

  return {
    disclaimer: {
      analytics: {
        onCancelTracking: () => metrics.trackAction(ACTIONS.HEADWAY_PHI_DISCLAIMER_CANCEL_BUTTON),
        onContinueTracking: () => metrics.trackAction(ACTIONS.HEADWAY_PHI_DISCLAIMER_CONTINUE_BUTTON),
        onPopupViewTracking: () => metrics.trackState(STATES.HEADWAY_DISCLAIMER),
      },
      disclaimerId,
      onCancelPress: () => setDisclaimerId(undefined),
      onContinuePress() {
        // Cleared before connecting, so the disclaimer does not stay set while the request runs.
        setDisclaimerId(undefined);
        void connect();
      },
    },
    isConnecting,
    leavesApp: !signsOn,
    onConnectPress() {
      metrics.trackAction(ACTIONS.HEADWAY_VIRTUAL_CARE_CONNECT_NOW_LINK);
      setDisclaimerId(HEADWAY);
    },
  };
}
