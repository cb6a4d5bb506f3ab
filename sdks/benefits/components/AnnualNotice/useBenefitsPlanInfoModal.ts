/*
 * Works out whether to offer electronic delivery of the annual notice and handles a press on that
 * offer. It uses the member's communication preferences from the profile service, read during
 * render.
 */
import { AppUrl, Profile } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

const { ANNUAL_NOTICE_OF_CHANGE } = Profile.PreferenceType;

export function useBenefitsPlanInfoModal(onPlanInfoModalDismiss: () => void) {
  const { content, metrics, navigationHandler, profileService, styles } = useBenefitsContextOnly();
  const [readPreferences] = useAsyncResource(profileService.getCommunicationPreferences);

  // Records the press, opens the notification settings at the annual notice preference, then
  // closes the drawer.
  function onElectronicDeliveryLinkPress() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_ANNUAL_NOTICE_OF_CHANGE_PLAN_DOCUMENT_LINK);
    navigationHandler.linkTo({ action: AppUrl.PLAN_NOTIFICATIONS, params: { preferenceId: ANNUAL_NOTICE_OF_CHANGE } });
    onPlanInfoModalDismiss();
  }

  // The link is enabled when any selected method for this notice is not e-mail. Post alone or post
  // plus e-mail enables it, while e-mail alone or no selected method does not.
  return {
    annualNoticeOfChangeElectronicDeliveryLinkEnabled: readPreferences().preferences.some(
      ({ contactMethods, preference }) =>
        preference.type === ANNUAL_NOTICE_OF_CHANGE &&
        contactMethods.some(({ code, selected }) => selected && code !== Profile.ContactPointSystem.EMAIL),
    ),
    content: content.annualNoticeOfChangeDocuments,
    onElectronicDeliveryLinkPress,
    styles: styles.annualNoticeOfChange,
  };
}
