import type { Exception } from './types';

/** Findings that are accepted on every walk. One that concerns a single walk goes in that walk's `exceptions`. */
export const EXCEPTIONS: Exception[] = [
  {
    finding: /lacks Attached \| \S+ was added to your claim\.$/,
    pass: 'returns',
    reason: 'That a file was added is said once.',
  },
  {
    finding: /lacks \(I confirm that this claim is true/,
    pass: 'returns',
    reason: 'What was certified are the answers as they stood then.',
  },
  {
    finding: /_ONE_TIME_PASSWORD: /,
    pass: 'returns',
    reason: 'Each way to the security code sends a new one.',
  },
  {
    finding: /: target-size: Target has insufficient size because it is partially obscured/,
    reason: 'A bar at the edge of the screen covers half of it, and it scrolls out from there.',
  },
  {
    finding: /GET_PUBLIC_FEATURES failed: offers no retry/,
    reason: 'The app asks again by itself, and until then works on the flags that it was built with.',
  },
  {
    finding: /GET_CONTENT failed: offers no retry/,
    reason: 'The app asks again by itself after a pause, and meanwhile shows the texts that it was built with.',
  },
  {
    finding: /GET_(IN_APP_NOTIFICATIONS|OPPORTUNITIES|GENAI_WELCOME_MODAL_DETAILS) failed: offers no retry/,
    reason: 'What home volunteers is left out on failure, and waits for the next visit to the app.',
  },
  {
    finding: /UPLOAD_ATTACHMENT went through: .* couldn't upload/,
    reason: 'A file that is uploaded twice is sent once, with the message.',
  },
  {
    finding:
      /ONLINE_SUBMITTED_CLAIMS failed: .*(CLAIM_DUPLICATE_SUBMISSION|CLAIM_SUBMISSION_RESULT|CLAIM_CONFIRMATION)/,
    reason: 'There it only tells whether a claim has arrived. The next press that sends one asks again.',
  },
  {
    finding: /SEND_ONE_TIME_PASSWORD went through: after .* the app does it again by itself/,
    reason: 'Of two codes the newer counts.',
  },
  {
    finding: /UPDATE_GENAI_WELCOME_MODAL_DETAILS failed: after "Explore now" no failure is shown/,
    reason: 'It only notes that the introduction was seen. At worst that shows once more.',
  },
  {
    finding: /(CREATE_CONVERSATION_ID|SEND_MESSAGE|REFRESH_CONVERSATION) failed: after "Log in" no failure is shown/,
    reason: 'The chat gets ready behind the home screen, and tries again when it is opened.',
  },
  {
    finding: /(SEND_MESSAGE|REFRESH_CONVERSATION) failed: after .* no failure is shown \(CHATBOT_SDK/,
    pass: 'drop faults',
    reason: 'Only the bot’s answer tells whether the message has arrived. The chat waits six seconds for it.',
  },
  {
    finding: /memberMessaging failed: after .* no failure is shown/,
    reason: 'The question about the action plan is left out on failure, and asked at the next visit.',
  },
  {
    finding: /GET_ACTIVITY_TRACKING_(INTEGRATIONS|SUMMARY) failed: offers no retry.*MY_HEALTH_DASHBOARD_LANDING/,
    reason: 'There they only keep the phone’s health data coming. The app asks again by itself after ten seconds.',
  },
  {
    finding:
      /GET_(CARE_(ALERTS|APPOINTMENT_SUMMARY|BENEFIT_DETAILS|PROMOTED_PROCEDURES|QUICK_LINKS)|COMMUNICATION_PREFERENCES|GENAI_PROMPT_HISTORY|PRIMARY_CARE_PHYSICIAN_DETAILS|PROFILE_ADDRESS|QUESTIONNAIRE_RECOMMENDATIONS) failed: offers no retry/,
    pass: 'shape faults',
    reason: 'An answer without its list is how the back end says that there is nothing.',
  },
  {
    finding: /\(\S*[lL]oadMore\w*\): nobody says/,
    pass: 'presses',
    reason: 'The button keeps the focus, and the rows that were asked for stand right above it.',
  },
  {
    finding: /are called alike: link "Evidence of Coverage"/,
    reason: 'The one in the summary leads to the document among the plan’s others.',
  },
  {
    finding:
      /are called alike: \w+ "(Call \d|Claim \d|Close"|Details about |Go to the Benefit Reward Hub"|List"|Map"|Price a medication|SKIP THIS QUESTION|Start Now: |Try This|Upload receipt)/,
    reason: 'All of them do the same.',
  },
];

/** For the walks of the demo member who has no e-mail address. */
export const MAILBOX_REFUSED: Exception = {
  // A store build masks the message.
  finding: /logs .*"message":"No e-mail address on file|^sign-in: .*refusalError/,
  reason: 'The unread count is asked for at every sign-in, and the transport logs every refusal but a 404 as an error.',
};

/** Screens and drawers at which no walk stops. */
export const UNVISITED: Exception[] = [
  {
    finding: /^screen \S*GENERATIVE_AI_WEBVIEW$/,
    reason: 'Only an offer of the chat leads here, after minutes at a difficult task.',
  },
  {
    finding: /^screen CLAIMS_SDK\//,
    reason: 'The walks stop at these screens in the claims tab. Members of the claims micro app have them here.',
  },
  {
    finding: /^screen \S*LARK_APP_LINK$/,
    reason: 'Hands the member over to a partner’s app, and leaves no screen behind.',
  },
  {
    finding: /^drawer .*chatHoursClosedDrawer/,
    reason: 'Shows only at hours when nobody chats.',
  },
  {
    finding: /^drawer \S.* \([\w.-]*-item-/,
    reason: 'One stop shows the choices of a micro app’s field, and the others look the same.',
  },
];

/** Not failed by the tour. A failed login starts over, which `auth.e2e.ts` shows; nothing waits for the other two. */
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
  /^(LOG|CARE_USER_ACTION|TRACK_CARE_\w+|PRE_CACHE|PUBLISH_\w+|PUSH_REGISTER_DEVICE|UPDATE_INCENTIVE_(ACTIVITY|AUDIT)|UPDATE_PUSH_(REGISTERED_DEVICE|PRE_ASK)|(GET|UPDATE)_PERSONALIZATION_SESSION_ID|GET_ACTION_ITEMS_INTERACTION_TAGS)$/;

/** They change nothing, though they are sent like a write: it does no harm to ask again. */
export const POSTED_READS = /^(CHECK|DRUG_PRICE|GRENDAL_LOOK_UP|LOOKUP|USERNAME_SUGGESTIONS|\w*VALIDATE|\w*SEARCH)/;
