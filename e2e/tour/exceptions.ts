import type { Exception } from './types';

/** Findings that are accepted on every walk. One that concerns a single walk goes in that walk's `exceptions`. */
export const EXCEPTIONS: Exception[] = [
  {
    finding: /logs .*No e-mail address on file/,
    reason: 'The unread count is asked for at every sign-in, and refused for a member without an e-mail address.',
  },
  {
    finding: /GET_PUBLIC_FEATURES failed: offers no retry/,
    reason: 'The flags before login are read once, at start, and the login works on their defaults.',
  },
];

/** Screens and drawers at which no walk stops. */
export const UNVISITED: Exception[] = [
  { finding: /^screen \S*GO_BACK$/, reason: 'Invisible: it lies beneath a linked screen to give that a back button.' },
];

/** Never made to fail: the login shows its own error and starts over, and a failed log would only be logged. */
export const SPARED_OPERATIONS = [
  'OKTA_LOGIN',
  'TOLVA_LOGIN',
  'BIOMETRIC_LOGIN',
  'GET_LOGIN_PROFILE',
  'OKTA_LOGOUT',
  'LOG',
];

/** Bookkeeping that the member did not ask for. Its failure must do no harm, but need not be shown or made good. */
export const BACKGROUND_OPERATIONS =
  /^(PRE_CACHE|PUBLISH_\w+|PUSH_REGISTER_DEVICE|UPDATE_PUSH_(REGISTERED_DEVICE|PRE_ASK)|UPDATE_PERSONALIZATION_SESSION_ID)$/;
