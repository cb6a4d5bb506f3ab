/**
 * Names three redirect kinds with capitalised values, unlike the lower-case navigation types.
 */
export enum RedirectType {
  EXTERNAL = 'External',
  INTERNAL = 'Internal',
  SSO = 'Sso',
}
