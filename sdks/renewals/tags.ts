/** The buttons are part of a state's content, which names their tags. */
export const RENEWALS_TAGS = {
  ACTIONS: {
    RENEWALS_ALERT_CLOSE_ICON: 'Renewal Information - Plan Expiring Alert - Close Icon',
    RENEWALS_DID_YOU_MOVE_CALL_BUTTON: 'Renewal Information - Did You Move - Call Button',
    RENEWALS_DID_YOU_MOVE_WEBSITE_BUTTON: 'Renewal Information - Did You Move - Website Button',
    RENEWALS_HAVE_QUESTIONS_CALL_BUTTON: 'Renewal Information - Have Questions - Call Button',
    RENEWALS_MORE_BENEFITS_WEBSITE_BUTTON: 'Renewal Information - Want More Benefits and No Copays - Website Button',
    RENEWALS_RENEW_CALL_BUTTON: 'Renewal Information - Renew - Call Button',
    RENEWALS_RENEW_WEBSITE_BUTTON: 'Renewal Information - Renew - Website Button',
  },
  STATES: { RENEWALS_INFORMATION: 'tavrin | renewal information' },
};
