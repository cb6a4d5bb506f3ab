import { afterInteractions } from '@core/device';
import { usePdfDownload } from '@core/files';
import { useAsyncResourceWhen } from '@core/sdk';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures } from '../../contract';

export function useClaimsNotificationsDrawer(
  setDrawerVisible: (isVisible: boolean) => void,
  setDownloading: (isDownloading: boolean) => void,
) {
  const { claimsService, content, documentsService, features, getIconNode, logger, metrics, styles } =
    useClaimsContextOnly();
  const hasClaimsNotifications = features.anyEnabled([
    ClaimsFeatures.GENERAL_NOTIFICATIONS_CLAIMS,
    ClaimsFeatures.GENERAL_NOTIFICATIONS_DENIED_CLAIMS,
  ]);
  const [readSummary] = useAsyncResourceWhen(hasClaimsNotifications, claimsService.getClaimsSummary);
  const { download } = usePdfDownload((error) =>
    logger.error('Failed to download denied claim documents pdf', { error }),
  );

  async function load(downloadToken: string) {
    const document = await documentsService.getDocument(downloadToken).finally(() => setDownloading(false));
    await afterInteractions();
    return document;
  }

  return {
    claimsNotificationsDrawerToggle() {
      setDrawerVisible(true);
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.VIEW_ALL_CLAIM_NOTIFICATIONS_LINK);
    },
    content: content.claimsNotificationsDrawer,
    getIconNode,
    notifications: readSummary()?.medical.flatMap((claim) => claim.notificationDocuments ?? []) ?? [],
    onClaimNotificationPress(downloadToken: string, fileName: string) {
      setDrawerVisible(false);
      setDownloading(true);
      return download({
        fileName,
        load: () => load(downloadToken),
        successMessage: content.claimDetails.downloadSuccess,
      });
    },
    onClaimsNotificationsDrawerClose: () => setDrawerVisible(false),
    styles: styles.claimsNotificationsDrawer,
  };
}
