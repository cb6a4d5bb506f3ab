/**
 * Names shared feature flags; their values vary in style, as 'CLAIMS' and 'id_card' show.
 */
export enum CommonFeature {
  CLAIMS = 'CLAIMS',
  IDCARD = 'id_card',
  SPENDING_ACCOUNTS = 'spending_accounts',
  SWITCH_ACCOUNTS = 'switch_accounts',
}
