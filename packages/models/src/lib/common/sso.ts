/**
 * Names a sign-on vendor and the sign-on types that navigation targets accept.
 */
export enum SsoVendor {
  Alegeus = 'Alegeus',
}

export enum SsoType {
  BENEFITS = 'BENEFITS',
  SPENDING_ACCOUNT = 'SPENDING_ACCOUNT',
}
