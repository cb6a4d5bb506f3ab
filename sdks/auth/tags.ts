export const AUTH_TAGS = {
  ACTIONS: {
    LOGIN_ACCOUNT_TYPE: 'Login - Account Type Option',
    LOGIN_BIOMETRIC: 'Login - Biometric Login Button',
    LOGIN_FAILURE: 'Login - Login Failure',
    LOGIN_MENU: 'Login - Menu Button',
    LOGIN_OFFLINE_ID_CARD: 'Login - Saved ID Card Link',
    LOGIN_SIGNIN: 'Login - Sign In Button',
    LOGIN_STATE_SELECTED: 'Login - State Option',
    LOGIN_SUCCESS: 'Login - Login Success',
    LOGIN_USER_ACCOUNTS_ANOTHER_ACCOUNT_BUTTON: 'Login - User Accounts - Use Another Account Button',
    LOGIN_USER_ACCOUNTS_REGISTER_NEW_ACCOUNT_BUTTON: 'Login - User Accounts - Register New Account Button',
    LOGIN_USER_ACCOUNTS_REMOVE_ACCOUNT_BUTTON: 'Login - User Accounts - Remove Account Button',
    TERMS_OF_USE_CANCEL_BUTTON: 'Login - Terms Of Use - Cancel Button',
    TERMS_OF_USE_CONTINUE_BUTTON: 'Login - Terms Of Use - Continue Button',
    TERMS_OF_USE_LINK: 'Login - Terms Of Use - Terms Of Use Link',
  },
  STATES: {
    CONTACT_UPDATE: 'tavrin | login | contact update',
    HOSTED_LOGIN: 'tavrin | login | credentials',
    LOGIN: 'tavrin | login',
    LOGIN_ERROR: 'tavrin | login | error',
    STATE_SELECTION: 'tavrin | login | state selection',
    TERMS_OF_USE: 'tavrin | login | terms of use',
  },
} as const;

export const REGISTRATION_TAGS = {
  ACTIONS: {
    REGISTRATION_SUCCESS: 'Registration - Registration Success',
  },
} as const;
