import { Profile } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import type { CommunicationPreferenceItem, CommunicationPreferences } from '../types';
import type { CommunicationPreferencesResponse, PreferenceWire, UpdateCommunicationPreferencesRequest } from '../wire';

/** Both back ends answer in the same form. */
export class CommunicationPreferencesAdapter extends AbstractAdapter {
  transformResponse({ memberPreference = [] }: CommunicationPreferencesResponse): CommunicationPreferences {
    return { preferences: memberPreference.map((entry) => this.transformPreference(entry)) };
  }

  private transformPreference(entry: PreferenceWire): CommunicationPreferenceItem {
    const { code: type, description, name } = entry.preferenceTypeCd;
    return {
      allowClearSelection: entry.allowClearSelection ?? false,
      contactMethods: (entry.contactMethod ?? []).map(({ contactTypeCd, contactUid }) => ({
        code: contactTypeCd.code,
        description: contactTypeCd.description || undefined,
        id: contactUid || undefined,
        name: contactTypeCd.name,
        selected: Boolean(contactUid),
      })),
      defaulted: isTrue(entry.defaulted),
      preference: { description, id: entry.preferenceUid || undefined, name: name || undefined, type },
    };
  }
}

export class CommercialUpdateCommunicationPreferencesAdapter extends AbstractAdapter {
  transformRequest({ preferences }: CommunicationPreferences): UpdateCommunicationPreferencesRequest {
    return {
      memberPreference: preferences.map(({ contactMethods, defaulted, preference }) => ({
        preferenceTypeCd: { code: preference.type },
        preferenceUid: preference.id,
        // The health risk assessment is a consent, and is not delivered anywhere.
        ...(preference.type === Profile.PreferenceType.HEALTH_RISK_ASSESSMENT
          ? { defaulted, preferenceValueCd: { code: Profile.PreferenceValue.YES } }
          : { contactMethod: contactMethods.map(({ code, id }) => ({ contactTypeCd: { code }, contactUid: id })) }),
      })),
    };
  }
}
