/*
 * Sends the request to email a pending EOB for the claim named in the route. On success it records
 * the claim in the shared claims state and goes back; on failure it opens a modal and stays on the
 * screen. The banner is separate from this and starts out visible if the route says that a
 * download failed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContext } from '../../ClaimsContext';
import { useEmailForm } from '../../components/Email/useEmailForm';
import { CLAIMS_TAGS, type ClaimsParamList, type Screen } from '../../contract';

export function useEmailEob() {
  const { claimsService, content, logger, metrics, navigation, setState } = useClaimsContext('emailEob');
  const { claimId, downloadFailed = false } = useRoute<RouteProp<ClaimsParamList, Screen.EMAIL_EOB>>().params;
  const [showErrorBanner, setShowErrorBanner] = useState(downloadFailed);
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.EOB_PENDING });

  async function send(addresses: string[]) {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.EOB_EMAIL_SEND_BUTTON);
    // The banner is about the earlier download, so it goes away once the member tries email
    // instead.
    setShowErrorBanner(false);
    try {
      const toRecipients = addresses.map((emailaddress) => ({ emailaddress }));
      await claimsService.emailPendingEob({ body: { message: { toRecipients } }, claimId });
      // Stored before going back, so that the state is already set when this screen closes.
      setState({ emailedClaimId: claimId, emailEOBRequestStatus: true });
      navigation.goBack();
    } catch (error) {
      showErrorModal();
      logger.error('Error while calling pending EOB email ', { error, remote: true });
    }
  }

  return {
    form: useEmailForm(content, '', send),
    labels: content,
    onCancelButtonPress() {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.EOB_EMAIL_CANCEL_BUTTON);
      navigation.goBack();
    },
    onErrorAlertDismiss: () => setShowErrorBanner(false),
    showErrorBanner,
  };
}
