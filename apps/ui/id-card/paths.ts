/** `action`: what to do with the first card at once. */
export type IdCardParamList = { IdCardLanding: { action?: string } | undefined };
export type SavedIdCardParamList = { ColdStateIdCard: undefined };

/** Below the path at which the host shows the micro app. */
export const idCardPaths = { IdCardLanding: { path: '' } };
export const savedIdCardPaths = { ColdStateIdCard: { path: '' } };
