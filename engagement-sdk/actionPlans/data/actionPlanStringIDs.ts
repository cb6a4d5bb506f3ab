/** What the catalogue calls its texts, by screen. */
export const actionPlanStringIDs = {
  addDeviceScreen: { linkDeviceBtnTxt: 'linkDeviceBtnTxt' },
  listScreen: {
    continueBtnTxt: 'continueBtnTxt',
    inProgressSubtitle: 'inProgressPlanSubtitle',
    inProgressTitle: 'inProgressPlanTxt',
    lockedPlansSubtitle: 'lockedPlansSubtitle',
    lockedPlansTitle: 'lockedPlansTitle',
    nextStepBtnTxt: 'nextStepBtnTxt',
  },
  activityListScreen: { activityListTitle: 'activityListTitle' },
  challengeScreen: {
    challengeFooterBodyTxt: 'challengeFooterBodyTxt',
    challengeFooterHeaderTxt: 'challengeFooterHeaderTxt',
    footerTitleEnrolledTxt: 'readyToMoveOnTxt',
    registrationSuccessBodyTxt: 'registrationSuccessBodyTxt',
    registrationSuccessHeaderTxt: 'registrationSuccessHeaderTxt',
  },
  mealPlanScreen: {
    amSnackTxt: 'amSnackTxt',
    breakfastTxt: 'breakfastTxt',
    dinnerTxt: 'dinnerTxt',
    eveningSnackTxt: 'eveningSnackTxt',
    lunchTxt: 'lunchTxt',
    pmSnackTxt: 'pmSnackTxt',
  },
  rateActivityScreen: {
    nextStepBtnTxt: 'nextStepBtnTxt',
    onARollTxt: 'onARollTxt',
    provideFeedbackTxt: 'provideFeedbackTxt',
    rateActivityComplete: 'rateActivityComplete',
    rateActivityScreenName: 'rateActivityScreenName',
  },
} as const;
