/*
 * Drives the download confirmation: it saves through `useSaveOffline` and returns to the landing
 * after a success or a cancel. The button's spoken label names the selected user, so it's clear
 * whose card is meant.
 */
import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { ID_CARDS_TAGS, Screen } from '../../contract';
import { useSaveOffline } from '../../hooks/useSaveOffline';
import { useIDCardContext } from '../../IDCardContext';
import { handleDownloadIDCard } from '../../services/offline/download';
import { getSelectedUserName } from '../../utils/selection';

export function useIdCardDownloadConfirmation() {
  const context = useIDCardContext();
  const { content, metrics, navigation, styles } = context;
  const { isSaving, save } = useSaveOffline();
  useAnalyticsOnFocus({ tag: ID_CARDS_TAGS.STATES.VIEW_ID_CARD_SAVE_OFFLINE });

  return {
    context,
    downloadNowAccessibilityLabel: formatLabel(content.downloadIdCard.primaryButtonAccessibilityLabel, {
      userName: getSelectedUserName(context),
    }),
    isSaving,
    onCancelPress: () => {
      metrics.trackAction(ID_CARDS_TAGS.ACTIONS.ID_CARD_SAVE_OFFLINE_CANCEL_BUTTON);
      navigation.popTo(Screen.LANDING_NAV);
    },
    // Leaves only when the save worked. After a failure the screen stays, with the alert from
    // `useSaveOffline`, and the member can try again.
    onDownloadPress: async () => {
      if (await save(handleDownloadIDCard)) navigation.popTo(Screen.LANDING_NAV, { showDownloadSuccessAlert: true });
    },
    style: styles.idCardDownload,
  };
}
