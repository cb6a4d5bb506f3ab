/**
 * Names the states of a draft, including a claim error.
 */
export enum DraftStatus {
  ClaimError = 'CLAIM_ERROR',
  InitialSubmission = 'INITIAL_SUBMISSION',
  MemberSubmission = 'MEMBER_SUBMISSION',
  ValidationInProgress = 'VALIDATION_IN_PROGRESS',
}
