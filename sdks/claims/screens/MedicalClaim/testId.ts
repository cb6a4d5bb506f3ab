export const testId = (suffix: string) => `claims.onlineClaimsSubmissionMedicalClaimForm.${suffix}`;
