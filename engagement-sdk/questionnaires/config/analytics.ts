/** The post-discharge check-in. "{ScreenDetail}" stands for the page's number. */
export const PDQAnalytics = {
  DASHBOARD: 'My Health Dashboard - Post Discharge Check In - Get Started Button',
  START_MODAL: 'tavrin | post discharge check in | start modal',
  PDQ_START: 'Post Discharge Check In - Start Modal - Start Now Button',
  PDQ_DONT_SHOW: "Post Discharge Check In - Start Modal - Don't Show Me This Again Button",
  PDQ_WELCOME_NURSELINE: 'Post Discharge Check In - Start Modal - Talk to Nurse Link',
  DISCARD_MODAL: 'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Cancel Button',
  OPTOUT_CANCEL: "Post Discharge Check In - Don't Show This Again Modal - Cancel Button",
  OPTOUT_SUBMIT: "Post Discharge Check In - Don't Show This Again Modal - Yes Button",
  PARTIAL_CANCEL:
    'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Partial Submit Modal - Discard Button',
  PARTIAL_SUBMIT:
    'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Partial Submit Modal - Submit Button',
  PDQ_QUESTIONNAIRE: 'tavrin | post discharge check in | questionnaire',
  PDQ_NEXT: 'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Next Button',
  PDQ_PREVIOUS: 'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Previous Button',
  PDQ_SUBMIT: 'Post Discharge Check In - Questionnaire - Submit Button',
  PDQ_NURSELINE: 'Post Discharge Check In - Questionnaire - Screen {ScreenDetail} - Talk to Nurse Link',
} as const;

/** The comprehensive medication review. */
export const CMRAnalytics = {
  CMR_QUESTIONNAIRE: 'tavrin app | comprehensive medication review | questionnaire',
  CMR_NEXT: 'Pharmacy - Comprehensive Medication Review - Questionnaire - Screen {ScreenDetail} - Next Button',
  CMR_PREVIOUS: 'Pharmacy - Comprehensive Medication Review - Questionnaire - Screen {ScreenDetail} - Previous Button',
  CMR_SUBMIT: 'Pharmacy - Comprehensive Medication Review - Questionnaire - Submit Button',
  CMR_LATER:
    "Pharmacy - Comprehensive Medication Review - Questionnaire - Screen {ScreenDetail} - I'll Do This Later Button",
  EMAIL_UPDATE: 'Pharmacy - Comprehensive Medication Review - Appointment Confirmation - Update Email Link',
} as const;

/** The health check-in. "{detail}" stands for a category, or for an item's name or kind. */
export const HRAAnalytics = {
  INTRO_CARD_GET_STARTED_BUTTON: 'My Health Dashboard - My Health Check-In - Get Started Button',
  INTRO_CARD_CONTINUE_BUTTON: 'My Health Dashboard -  My Health Check-In - Continue Button',
  INTRO_CARD_DOWNLOAD_ASSESSMENT_BUTTON:
    'My Health Check-In - Completed Assessments Modal - Download Assessment Button',
  INTRO_CARD_VIEW_COMPLETED_BUTTON: 'My Health Dashboard - My Health Check-In - View Completed Link',
  INTRO_CARD_VIEW_RECOMMENDATION_BUTTON: 'My Health Dashboard - My Health Check-In - View Recommendations Link',
  INTRO_CARD_RETAKE_ASSESSMENT_BUTTON: 'My Health Dashboard - My Health Check-In - Retake Assessment Link',
  START_MODAL: 'tavrin | programs | my health check in | welcome',
  VIEW_ASSESSMENT_BUTTON: 'My Health Check-In - Welcome - View Assessment Button',
  ADA_GINA: 'tavrin | programs | my health check in | notice & authorization',
  ADA_GINA_ACCEPT: 'My Health Check-In - Notice & Authorization - I Accept Button',
  ADA_GINA_DECLINE: 'My Health Check-In - Notice & Authorization - I Decline Button',
  CATEGORY: 'tavrin | programs | health risk assessment | overview',
  CATEGORY_ACTION: 'Programs - Health Risk Assessment - Overview - {detail} Category',
  AUTO_SAVE: 'My Health Check-In - Assessment Autosave',
  QUESTIONNAIRE: 'tavrin | programs | my health check in',
  SAVE: 'My Health Check-In - Save Button',
  SAVE_CONTINUE: 'Programs - Health Risk Assessment - {detail} - Save/Continue Button',
  EXIT_BUTTON: 'My Health Check-In - Exit Button',
  EXIT_YES_BUTTON: 'My Health Check-In - Save Changes Modal - Yes Button',
  EXIT_NO_BUTTON: 'My Health Check-In - Save Changes Modal - No Button',
  SUBMIT_BUTTON: 'My Health Check-In - Submit Button',
  SUBMIT_SUCCESS: 'My Health Check-In - Assessment Submission Success',
  PROGRAMS: 'Programs - My Health Check-In Tile',
  POST_ASSESSMENT: 'tavrin | programs | my health check in | recommendations',
  PROGRAM_RECOMMENDATION_LINK: 'My Health Check-In - Recommendations - Programs - {detail} Link',
  ACTION_PLAN_RECOMMENDATION_LINK: 'My Health Check-In - Recommendations - Action Plans - {detail} Link',
  HEALTH_NEWS_RECOMMENDATION_LINK: 'My Health Check-In - Recommendations - Health News - {detail} Link',
} as const;

/**
 * Tags for the buttons on a dashboard card. The three keys are also found in HRAAnalytics, so a
 * card can take either set for its continue, get-started and retake buttons. None of these tags
 * holds a placeholder, so they can be sent as they stand, without `fillTag`. The wording does not
 * follow from the key: the get-started tag ends in "Start The Assessment", and the continue tag
 * says "Link" although its key says button. A new tag therefore needs its text given in full.
 */
export const IMPROVE_MY_SMILE_ANALYTICS = {
  INTRO_CARD_CONTINUE_BUTTON: 'My Health Dashboard - Improve My Smile - Continue Link',
  INTRO_CARD_GET_STARTED_BUTTON: 'My Health Dashboard - Improve My Smile - Start The Assessment',
  INTRO_CARD_RETAKE_ASSESSMENT_BUTTON: 'My Health Dashboard - Improve My Smile - Retake The Assessment Link',
} as const;
