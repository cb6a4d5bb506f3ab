export enum RenewalsFeatures {
  EXPIRATION_BANNER = 'RENEWALS_EXPIRATION_BANNER',
  RENEWALS = 'RENEWALS',
}

/** The key under which a state's content holds the blocks of the renewals page. */
export const RENEWALS_CONTENT_KEY = 'renewalsContent';

export const RENEWALS_TAGS = {
  ACTIONS: {
    RENEWALS_RENEW_CALL_BUTTON: 'Renewal Information - Renew - Call Button',
    RENEWALS_RENEW_WEBSITE_BUTTON: 'Renewal Information - Renew - Website Button',
  },
};
