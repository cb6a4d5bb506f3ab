/** The names and limits of a dental report. Its code is that of the monthly activity. */
export const DENTAL_ACTIVITY_NAME = 'DENTAL_CARE_TRACKING';
export const LIMIT_BRUSH = 99;
export const LIMIT_FLOSS = 99;
