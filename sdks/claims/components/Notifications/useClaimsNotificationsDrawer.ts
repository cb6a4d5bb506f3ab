/*
 * Gathers the letters from the claims summary and runs the drawer and the download of a letter.
 * Opening the drawer is tracked; pressing a letter closes it and hands a loader to the PDF
 * download, whose failure is logged and reported through `hasFailed`.
 */
import { useState } from 'react';

import { usePdfDownload } from '@core/files';
import { useAsyncResourceWhen } from '@core/sdk';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, type NotificationDocument } from '../../contract';

/** With `claimId`, only that claim's letters. */
export function useClaimsNotificationsDrawer(claimId?: string) {
  const { claimsService, content, documentsService, features, getIconNode, logger, metrics, styles } =
    useClaimsContextOnly();
  // Either feature is enough to ask for the summary.
  const hasClaimsNotifications = features.anyEnabled([
    ClaimsFeatures.GENERAL_NOTIFICATIONS_CLAIMS,
    ClaimsFeatures.GENERAL_NOTIFICATIONS_DENIED_CLAIMS,
  ]);
  const [readSummary] = useAsyncResourceWhen(hasClaimsNotifications, claimsService.getClaimsSummary);
  const { dismissError, download, hasFailed } = usePdfDownload((error) =>
    logger.error('Failed to download denied claim documents pdf', { error }),
  );

  const [isDrawerVisible, setDrawerVisible] = useState(false);
  const [isDownloading, setDownloading] = useState(false);

  function onClaimNotificationPress({ downloadToken, fileName }: NotificationDocument) {
    setDrawerVisible(false);
    setDownloading(true);
    // `finally` ends the loading state on success and failure alike, and still passes a failure
    // on, so that `download` can handle it.
    const load = () => documentsService.getDocument(downloadToken).finally(() => setDownloading(false));
    void download({ fileName, load, successMessage: content.claimDetails.downloadSuccess });
  }

  // Only ever opens the drawer; closing goes through `onClaimsNotificationsDrawerClose`.
  function claimsNotificationsDrawerToggle() {
    setDrawerVisible(true);
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.VIEW_ALL_CLAIM_NOTIFICATIONS_LINK);
  }

  // Without a `claimId` each medical claim passes. Without a summary the list is empty, so callers
  // never have to handle undefined.
  const claims = readSummary()?.medical.filter((claim) => !claimId || claim.claimId === claimId) ?? [];

  return {
    claimsNotificationsDrawerToggle,
    content: content.claimsNotificationsDrawer,
    getIconNode,
    hasFailed,
    isDownloading,
    isDrawerVisible,
    notifications: claims.flatMap((claim) => claim.notificationDocuments ?? []),
    onClaimNotificationPress,
    onClaimsNotificationsDrawerClose: () => setDrawerVisible(false),
    onErrorDismiss: dismissError,
    styles: styles.claimsNotificationsDrawer,
  };
}
