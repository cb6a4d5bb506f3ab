/** Claims that members submit themselves. */
export const submissionEvents = {
  'claimSubmissionTypes.cardPress': 'claims.submission.start',
  'claims.claimSubmissionActions.cardPress': 'claims.submission.start',
  'claims.claimsSubmissionLanding.back-arrow-click': 'claims.submission.back',
  'claims.claimsSubmissionLanding.root': 'claims.submission',
  'claims.radioColumn.option-click': 'claims.submission.answer',
};
