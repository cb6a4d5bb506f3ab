/*
 * Shows a dismissible alert that links to the notification settings, provided the loaded
 * communication preferences include one of the EOB type.
 */
import { useState } from 'react';

import { useApi } from '@core/hooks';
import { AppUrl, Icon, Profile } from '@core/models';
import { Link, PageAlert } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../contract';

export function EobManagePaperless() {
  const { content, getIconNode, metrics, navigationHandler, profileService } = useClaimsContext('eobsSummaryScreen');
  const { data } = useApi(profileService.getCommunicationPreferences, []);
  // Dismissal is kept in component state alone, so a fresh mount shows the alert again.
  const [isDismissed, setDismissed] = useState(false);
  // Without `data` the optional chain yields undefined and the negation makes it true, so nothing
  // shows before the preferences arrive. The return has to stay below the hooks, which must run on
  // every render.
  if (isDismissed || !data?.preferences.some(({ preference }) => preference.type === Profile.PreferenceType.EOB))
    return null;

  function onPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.EOB_CENTER_MEDICAL_EOBS_MANAGE_PAPERLESS_ALERT);
    navigationHandler.linkTo({ action: AppUrl.PLAN_NOTIFICATIONS });
  }

  const link = (
    <Link
      icon={getIconNode(Icon.LOGIN)}
      iconEnd
      label={content.managePaperlessLinkText}
      onPress={onPress}
      styles={{ container: { marginBottom: 0 } }}
      testID="claims.eobsSummary.managePaperlessLink"
    />
  );
  return (
    <PageAlert
      accessibleChildren
      body={link}
      onDismiss={() => setDismissed(true)}
      title={content.managePaperlessAlertMessage}
      type="info"
    />
  );
}
