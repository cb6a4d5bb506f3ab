/**
 * Holds the fixed texts that name user actions and screen states in login, account recovery,
 * registration and caregiver flows. Each of the four objects splits into ACTIONS, whose texts are
 * titles joined by ' - ', and STATES, whose texts are lower-case paths joined by ' | ' that start
 * with 'tavrin'. The code only declares them, and `as const` keeps every text as a readonly
 * literal type, so a misspelt key fails to compile. Keys and texts are not derived from each
 * other: HOSTED_LOGIN stands for 'tavrin | login | credentials', so changing one does not change
 * the other.
 */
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

/**
 * ACTIONS is not flat here: SEND_PASSCODE_MODAL_OKAY_BUTTON is a group with one text each for
 * EMAIL, TEXT and VOICE. Use one of its leaves where a string is needed, and allow for the extra
 * level in code that walks the values. The leaves cannot be built from the channel's name, since
 * VOICE ends in 'Continue Button' and the other two in 'Okay Button'. Among the STATES, LANDING is
 * the bare 'tavrin | account recovery', with which the other states here begin, so compare whole
 * texts: a prefix match on LANDING would catch them all.
 */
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

/**
 * The keys repeat the REGISTRATION_ prefix, which those of ACCOUNT_RECOVERY_TAGS do not do with
 * theirs. A member who is not found has two separate alerts, one under Find You and one under
 * Member Identification, so pick the pair that belongs to the step. The text of each close icon is
 * the text of its alert with ' Close Icon' added, so a prefix match on the alert would count the
 * closing too. Unlike account recovery, there is no state for the bare flow: the shortest path
 * already names a step, as in 'tavrin | registration | send passcode'.
 */
export const REGISTRATION_TAGS = {
  ACTIONS: {
    REGISTRATION_ACCOUNT_REGISTRATION_GO_DIGITAL_TOGGLE: 'Registration - Account Registration - Go Digital Toggle',
    REGISTRATION_ACCOUNT_REGISTRATION_REGISTER_BUTTON: 'Registration - Account Registration - Register Button',
    REGISTRATION_ACCOUNT_REGISTRATION_TERMS_OF_USE_TOGGLE: 'Registration - Account Registration - Terms Of Use Toggle',
    REGISTRATION_ALREADY_REGISTERED_MODAL_FORGOT_USERNAME_PASSWORD:
      'Registration - Already Registered Modal - Forgot Username Password',
    REGISTRATION_ALREADY_REGISTERED_MODAL_SIGN_IN_BUTTON: 'Registration - Already Registered Modal - Sign In Button',
    REGISTRATION_ENTER_SECURITY_CODE_NEXT_BUTTON: 'Registration - Enter Security Code - Next Button',
    REGISTRATION_ENTER_SECURITY_CODE_REQUEST_NEW_CODE: 'Registration - Enter Security Code - Request New Code',
    REGISTRATION_FIND_YOU_USER_NOT_FOUND_ALERT: 'Registration - Find You - User Not Found Alert',
    REGISTRATION_FIND_YOU_USER_NOT_FOUND_ALERT_CLOSE_ICON: 'Registration - Find You - User Not Found Alert Close Icon',
    REGISTRATION_IDENTIFICATION_TYPE_LINK: 'Registration - Identification Type - Link',
    REGISTRATION_IDENTITY_VERIFICATION_CONTINUE_BUTTON: 'Registration - Identity Verification - Continue Button',
    REGISTRATION_MEMBER_IDENTIFICATION_CONTINUE_BUTTON: 'Registration - Member Identification - Continue Button',
    REGISTRATION_MEMBER_IDENTIFICATION_USER_NOT_FOUND_ALERT:
      'Registration - Member Identification - User Not Found Alert',
    REGISTRATION_MEMBER_IDENTIFICATION_USER_NOT_FOUND_ALERT_CLOSE_ICON:
      'Registration - Member Identification - User Not Found Alert Close Icon',
    REGISTRATION_SUCCESS: 'Registration - Registration Success',
    REGISTRATION_SCAN_ID_CARD_CAPTURE_IMAGE_BUTTON: 'Registration - Scan ID Card - Capture Image Button',
    REGISTRATION_VALIDATE_MEMBER_INFORMATION_LOGIN_LINK: 'Registration - Validate Member Information - Login Link',
  },
  STATES: {
    REGISTRATION_ACCOUNT_REGISTRATION: 'tavrin | registration | account registration',
    REGISTRATION_ADD_RECOVERY_NUMBER: 'tavrin | registration | add recovery number',
    REGISTRATION_ENTER_SECURITY_CODE: 'tavrin | registration | enter security code',
    REGISTRATION_IDENTIFICATION_TYPE: 'tavrin | registration | identification type',
    REGISTRATION_IDENTITY_VERIFICATION: 'tavrin | registration | identity verification',
    REGISTRATION_MEMBER_IDENTIFICATION: 'tavrin | registration | member identification',
    REGISTRATION_SECURITY_QUESTIONS: 'tavrin | registration | security questions',
    REGISTRATION_SEND_PASSCODE: 'tavrin | registration | send passcode',
    REGISTRATION_SCAN_MEMBER_REVIEW_ID_CARD_PHOTO: 'tavrin | registration | scan id card | review photo',
  },
} as const;

/**
 * Serves two flows, which the second part of a state or the first part of an action tells apart.
 * Keys that start with CAREGIVER_LOGIN_ or CAREGIVER_REATTESTATION have texts under 'Caregiver
 * Login' or 'caregiver login'; the rest belong to caregiver registration. CAREGIVER_ATTESTATION
 * and CAREGIVER_REATTESTATION are therefore not interchangeable, although their buttons match: the
 * cancel button is 'Caregiver Registration - Caregiver Attestation - Cancel Button' in one and
 * 'Caregiver Login - Caregiver Reattestation - Cancel Button' in the other. The two modals met at
 * login have an action for their okay button but no state of their own.
 */
export const CAREGIVER_TAGS = {
  ACTIONS: {
    CAREGIVER_ATTESTATION_CANCEL_BUTTON: 'Caregiver Registration - Caregiver Attestation - Cancel Button',
    CAREGIVER_ATTESTATION_CONTINUE_BUTTON: 'Caregiver Registration - Caregiver Attestation - Continue Button',
    CAREGIVER_ATTESTATION_NOT_PARENT_OR_GUARDIAN_OKAY_BUTTON:
      'Caregiver Registration - Caregiver Attestation - Not Parent/Legal Guardian Modal - Okay Button',
    CAREGIVER_ATTESTATION_TERMS_OF_USE_LINK: 'Caregiver Registration - Caregiver Attestation - Terms Of Use Link',
    CAREGIVER_ATTESTATION_UNDER_18_OKAY_BUTTON:
      'Caregiver Registration - Caregiver Attestation - Under 18 Years Old Modal - Okay Button',
    CAREGIVER_EDIT_INFORMATION_CANCEL_BUTTON: 'Caregiver Registration - Edit Caregiver Information - Cancel Button',
    CAREGIVER_EDIT_INFORMATION_SAVE_BUTTON: 'Caregiver Registration - Edit Caregiver Information - Save Button',
    CAREGIVER_INFORMATION_CANCEL_BUTTON: 'Caregiver Registration - Caregiver Information - Cancel Button',
    CAREGIVER_INFORMATION_CONTINUE_BUTTON: 'Caregiver Registration - Caregiver Information - Continue Button',
    CAREGIVER_LOGIN_OVER_18_OKAY_BUTTON: 'Caregiver Login - This Member Is Now Over 18 Modal - Okay Button',
    CAREGIVER_LOGIN_THANKS_FOR_GUARDIAN_STATUS_BUTTON:
      'Caregiver Login - Thank You For Confirming Guardian Status Modal - Okay Button',
    CAREGIVER_REATTESTATION_CANCEL_BUTTON: 'Caregiver Login - Caregiver Reattestation - Cancel Button',
    CAREGIVER_REATTESTATION_CONTINUE_BUTTON: 'Caregiver Login - Caregiver Reattestation - Continue Button',
    CAREGIVER_REATTESTATION_TERMS_OF_USE_LINK: 'Caregiver Login - Caregiver Reattestation - Terms Of Use Link',
    CAREGIVER_REVIEW_CANCEL_BUTTON: 'Caregiver Registration - Review Caregiver - Cancel Button',
    CAREGIVER_REVIEW_SUBMIT_BUTTON: 'Caregiver Registration - Review Caregiver - Submit Button',
    CAREGIVER_SUCCESS_BACK_TO_SIGN: 'Caregiver Registration - Registration Success - Back to Sign In Button',
  },
  STATES: {
    CAREGIVER_ATTESTATION: 'tavrin | caregiver registration | caregiver attestation',
    CAREGIVER_EDIT_INFORMATION: 'tavrin | caregiver registration | edit caregiver information',
    CAREGIVER_INFORMATION: 'tavrin | caregiver registration | caregiver information',
    CAREGIVER_REATTESTATION: 'tavrin | caregiver login | caregiver reattestation',
    CAREGIVER_REVIEW: 'tavrin | caregiver registration | review caregiver',
    CAREGIVER_SUCCESS: 'tavrin | caregiver registration | registration success',
  },
} as const;
