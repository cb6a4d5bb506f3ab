/**
 * The analytics tag that the landing screen reports on focus.
 */
export const CAREGAP_TAGS = { STATES: { CAREGAP_LANDING: 'tavrin | optimize your care' } };
