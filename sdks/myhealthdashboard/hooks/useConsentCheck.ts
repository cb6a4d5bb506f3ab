import { Profile } from '@core/models';

import { questionnairesConfig } from '../constants';
import { useMyHealthDashboardContextOnly } from '../MyHealthDashboardContext';

/** Tells whether a questionnaire opens only after the notice, to which the member has yet to agree. */
export function useConsentCheck(): (questionnaireId: string) => Promise<boolean> {
  const { asksForConsent, profileService } = useMyHealthDashboardContextOnly();
  return async (questionnaireId) => {
    if (!asksForConsent || !questionnairesConfig[questionnaireId]?.hasNotice) return false;
    try {
      const { preferences } = await profileService.getCommunicationPreferences();
      // The consent is "defaulted" until the member has said yes.
      return preferences.some(
        ({ defaulted, preference }) => defaulted && preference.type === Profile.PreferenceType.HEALTH_RISK_ASSESSMENT,
      );
    } catch {
      // The notice loads the preferences too, and offers another try.
      return true;
    }
  };
}
