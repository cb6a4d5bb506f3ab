export const AUTH_TAGS = {
  ACTIONS: {
    LOGIN_ACCOUNT_TYPE: 'Login - Account Type Option',
    LOGIN_BIOMETRIC: 'Login - Biometric Login Button',
    LOGIN_FAILURE: 'Login - Login Failure',
    LOGIN_FORGOT_USERNAME_PASSWORD: 'Login - Forgot Username Or Password Link',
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

export const ACCOUNT_RECOVERY_TAGS = {
  ACTIONS: {
    EMAIL_USERNAME_LINK: 'Account Recovery - Username - Email Link',
    ENTER_SECURITY_CODE_NEXT_BUTTON: 'Account Recovery - Enter Security Code - Next Button',
    ENTER_SECURITY_CODE_RESEND_CODE_BUTTON: 'Account Recovery - Enter Security Code - Resend Code Button',
    ERROR_CLOSE_BUTTON: 'Account Recovery - Error - Close Button',
    FLOW_BUTTON: 'Account Recovery - Forgot Username Or Password Button',
    IDENTIFICATION_TYPE_LINK: 'Account Recovery - Identification Type Link',
    MEMBER_IDENTIFICATION_CONTINUE: 'Account Recovery - Member Identification - Continue Button',
    PASSWORD_EMAILED_MODAL_CONTINUE: 'Account Recovery - Password Emailed - Continue Button',
    RESET_PASSWORD_SAVE_BUTTON: 'Account Recovery - New Password - Save Button',
    SECURITY_QUESTIONS_CONTINUE_BUTTON: 'Account Recovery - Security Questions - Continue Button',
    SEND_PASSCODE_MODAL_OKAY_BUTTON: {
      EMAIL: 'Account Recovery - Send Passcode - Email - Okay Button',
      TEXT: 'Account Recovery - Send Passcode - Text - Okay Button',
      VOICE: 'Account Recovery - Send Passcode - Voice - Continue Button',
    },
    SIGN_IN_BUTTON: 'Account Recovery - Sign In Button',
  },
  STATES: {
    CLOSING: 'tavrin | account recovery | account found',
    ENTER_SECURITY_CODE: 'tavrin | account recovery | enter security code',
    ERROR_MODAL: 'tavrin | account recovery | error',
    IDENTIFICATION_TYPE: 'tavrin | account recovery | identification type',
    LANDING: 'tavrin | account recovery',
    MEMBER_IDENTIFICATION: 'tavrin | account recovery | member identification',
    PASSWORD_EMAILED_MODAL: 'tavrin | account recovery | password emailed',
    SECURITY_QUESTIONS: 'tavrin | account recovery | security questions',
    SEND_PASSCODE: 'tavrin | account recovery | send passcode',
    SEND_PASSCODE_ERROR: 'tavrin | account recovery | send passcode | error',
  },
} as const;

export const REGISTRATION_TAGS = {
  ACTIONS: {
    REGISTRATION_SUCCESS: 'Registration - Registration Success',
    REGISTRATION_SCAN_ID_CARD_CAPTURE_IMAGE_BUTTON: 'Registration - Scan ID Card - Capture Image Button',
    REGISTRATION_VALIDATE_MEMBER_INFORMATION_LOGIN_LINK: 'Registration - Validate Member Information - Login Link',
  },
  STATES: {
    REGISTRATION_SCAN_MEMBER_REVIEW_ID_CARD_PHOTO: 'tavrin | registration | scan id card | review photo',
  },
} as const;
