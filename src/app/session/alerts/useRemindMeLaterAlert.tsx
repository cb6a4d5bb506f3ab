import { formatLabel } from '@core/format';
import { AppUrl } from '@core/models';
import { FAMILY_ACCOUNTS_ANALYTICS } from '@sdks/familyaccounts/contract';
import { usePageAlert } from '@ui';

import { useTavrinContext } from '../../state';
import { AlertBodyWithLink } from './AlertBodyWithLink';

const INVITATION = 'invitation';

/** Tells a dependent who has put off the head of household's invitation where to answer it. */
export function useRemindMeLaterAlert() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { addAlert, clearAlert } = usePageAlert();
  const labels = content.familyAccounts.interstitial.dependent;

  function onManageAccessPress() {
    businessContext.metrics.trackAction(FAMILY_ACCOUNTS_ANALYTICS.ACTIONS.GO_TO_FAMILY_AND_CAREGIVER_ACCOUNTS_LINK);
    // It may be answered there.
    clearAlert(INVITATION);
    navigationHandler.linkTo({ action: AppUrl.MANAGE_ACCESS });
  }

  return {
    showRemindMeLaterAlert: (headOfHouseholdName: string | undefined) =>
      addAlert({
        about: INVITATION,
        body: (
          <AlertBodyWithLink
            label={labels.manageAccessNavLink}
            onPress={onManageAccessPress}
            testID="interstitialScreens.familyLink.dependent.manageAccessLink"
            text={formatLabel(labels.remindMeLaterAlertBody, { headOfHouseholdName })}
          />
        ),
        testID: 'interstitialScreens.familyLink.dependent.remindMeLaterAlert',
        title: labels.remindMeLaterAlertTitle,
        type: 'info',
      }),
  };
}
