/**
 * Builds the tracking names for what members do and see in the health pass. States and actions
 * follow two different patterns, each written once in a small helper, and the exported table maps
 * constant keys to the finished strings. For example, state('landing') gives "tavrin | health pass
 * | landing".
 */
const state = (name: string) => `tavrin | health pass | ${name}`;
/**
 * Takes the screen first and the control second, so a screen can be bound once and reused:
 * actionOn('Landing')('Back Arrow') gives "Health Pass - Landing - Back Arrow".
 */
const actionOn = (screen: string) => (name: string) => `Health Pass - ${screen} - ${name}`;

const landing = actionOn('Landing');
const welcome = actionOn('Health Pass Welcome Modal');
const permission = actionOn('Your Permission');
/**
 * Front and back reviews are bound separately, so a retake of one side isn't counted with the
 * other.
 */
const frontReview = actionOn('Review Front Photo');
const backReview = actionOn('Review Back Photo');
const edit = actionOn('Edit Health Pass');

/**
 * Keys and texts don't always use the same words: LANDING_USER_TOGGLE is reported as "Member
 * Selector Icon". Search by the text when tracing a reported name back to the code, and note that
 * editing a text changes the name that is reported.
 */
export const HEALTH_PASS_TAGS = {
  ACTIONS: {
    ACCESS_CAMERA_DONT_ALLOW_BUTTON: actionOn('Access Camera')("Don't Allow Button"),
    CAMERA_ERROR_MODAL_CANCEL_BUTTON: actionOn('Camera Error Modal')('Cancel Button'),
    EDIT_HEALTH_PASS_BACK_ARROW: edit('Back Arrow'),
    EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_OFF: edit('Show Vaccine Data - Toggle Off'),
    EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_ON: edit('Show Vaccine Data - Toggle On'),
    HEALTH_PASS_WELCOME_MODAL_ADD_PHOTO_BUTTON: welcome('Add Photo Button'),
    HEALTH_PASS_WELCOME_MODAL_CLAIMS_NEXT_BUTTON: welcome('Claims - Next Button'),
    HEALTH_PASS_WELCOME_MODAL_NOT_NOW_BUTTON: welcome('Not Now Button'),
    LANDING_ADD_PHOTO_BUTTON: landing('Add Photo Button'),
    LANDING_BACK_ARROW: landing('Back Arrow'),
    LANDING_EDIT_LINK: landing('Edit Link'),
    LANDING_EXPAND_DETAIL_ICON: landing('Expand Detail Icon'),
    LANDING_MHR_LINK: landing('My Health Records Link'),
    LANDING_REFRESH_PHOTO_BUTTON: landing('Refresh Photo Button'),
    LANDING_USER_TOGGLE: landing('Member Selector Icon'),
    REVIEW_BACK_PHOTO_ADD_TO_HEALTH_PASS_BUTTON: backReview('Add to Health Pass Button'),
    REVIEW_BACK_PHOTO_RETAKE_BUTTON: backReview('Retake Button'),
    REVIEW_FRONT_PHOTO_ADD_TO_HEALTH_PASS_BUTTON: frontReview('Add to Health Pass Button'),
    // Never with the text itself: a card holds a name, a date of birth and medical details.
    REVIEW_FRONT_PHOTO_RECOGNIZED_TEXT: frontReview('Text Recognition'),
    REVIEW_FRONT_PHOTO_RETAKE_BUTTON: frontReview('Retake Button'),
    YOUR_PERMISSION_AGREE_BUTTON: permission('Agree Button'),
    YOUR_PERMISSION_CANCEL_BUTTON: permission('Cancel Button'),
  },
  STATES: {
    ACCESS_CAMERA_MODAL: state('access camera modal'),
    BACK_OF_CARD_PHOTO: state('back of card photo'),
    BACK_OF_CARD_PHOTO_REVIEW: state('back of card photo review'),
    CAMERA_ERROR_MODAL: state('camera unavailable modal'),
    FRONT_OF_CARD_PHOTO: state('front of card photo'),
    FRONT_OF_CARD_PHOTO_REVIEW: state('front of card photo review'),
    HEALTH_PASS_WELCOME_MODAL: state('health pass welcome modal'),
    PHOTO_VERIFICATION_FAILED_MODAL: state('photo verification failed modal'),
    UNABLE_TO_UPLOAD_ALERT: state('unable to upload alert'),
    VIEW_LANDING: state('landing'),
    YOUR_PERMISSION_MODAL: state('your permission modal'),
  },
};
