/*
 * Reads and updates a member's communication and pharmacy preferences. Three of the four calls
 * name the member in the query; the pharmacy update sends only its body.
 */
import type { HttpResponse } from '@platform/http';

import { createApi, get, put } from './createApi';

export interface PreferenceSummary {
  memberPreference?: { defaulted?: string; preferenceTypeCd?: { code: string }; preferenceUid?: string }[];
}

interface ConsentUpdate {
  memberPreference: {
    /**
     * A boolean here but text in `PreferenceSummary`, so a value that was read needs converting
     * before it is written back: the text "false" is truthy.
     */
    defaulted: boolean;
    preferenceTypeCd: { code: string };
    preferenceUid?: string;
    preferenceValueCd: { code: string };
  }[];
}

const PREFERENCES = '/profile/communication-preferences';
/**
 * `required` makes a null or undefined `mbrUid` throw before anything is sent; otherwise a query
 * parameter would silently be left out.
 */
const OF_MEMBER = { query: ['mbrUid'], required: true };

export class PreferenceApi extends createApi({
  preferenceControllerGetPharmacyPreferences: get<(mbrUid: string) => HttpResponse>('/profile/pharmacy-preferences', {
    ...OF_MEMBER,
    rawResponse: true,
  }),
  preferenceControllerGetSummary: get<(mbrUid: string) => PreferenceSummary>(PREFERENCES, OF_MEMBER),
  preferenceControllerUpdateCommunicationPreferences: put<
    (mbrUid: string, consents: ConsentUpdate) => PreferenceSummary
  >(PREFERENCES, { ...OF_MEMBER, isRepeatable: true }),
  preferenceControllerUpdatePharmacyPreferences: put<(preferences: object) => HttpResponse>(
    '/profile/pharmacy-preferences',
    { isRepeatable: true, rawResponse: true },
  ),
}) {}
