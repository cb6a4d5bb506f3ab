/*
 * Holds the tag strings for what a member does in the claims screens and for the states those
 * screens reach. Small groups are built first and then gathered in CLAIMS_TAGS, the only export.
 * Every string starts with claims: and most are fixed, but a few have slots to be filled, and some
 * entries are maps to be looked up by screen or claim type. The Claims import is a value import
 * because its enum members serve as object keys at run time.
 */
import * as Claims from '@core/models/claims';

import { Screen } from './navigation/routes';

/**
 * Builds one tag per EOB screen for an action, keyed by the screen's route. With 'search', the
 * entry for Screen.EOB_DENTAL is 'claims:dental eobs:search'. Only the four screens listed have an
 * entry. The return type accepts any string as a key, so looking up another screen compiles and
 * yields undefined; a new EOB screen therefore needs its own line here.
 */
const byEobScreen = (action: string): Readonly<Record<string, string>> => ({
  [Screen.EOB_CHIROPRACTIC]: `claims:chiropractic eobs:${action}`,
  [Screen.EOB_DENTAL]: `claims:dental eobs:${action}`,
  [Screen.EOB_MEDICAL]: `claims:medical eobs:${action}`,
  [Screen.EOB_VISION]: `claims:vision eobs:${action}`,
});

/**
 * Tags for the claims hub and the back arrows. The last one is a pattern, not a finished tag: in
 * single quotes the ${claimType} part is ordinary text, which has to be replaced before the tag is
 * used. Backticks would not work here, since JavaScript would then evaluate claimType while the
 * module loads, and no such variable exists at that point.
 */
const LANDING = {
  CLAIMS_BILL_INFORMATION_BACK_ARROW: 'claims:bill information back arrow',
  CLAIMS_BILL_SERVICE_INFORMATION_BACK_ARROW: 'claims:bill service information back arrow',
  CLAIMS_HUB_MEMBER_SUBMITTED_CLAIMS_CENTER: 'claims:hub member submitted claims center',
  CLAIMS_HUB_SUBMIT_CLAIMS: 'claims:hub submit claims',
  CLAIMS_HUB_VIEW_MEMBER_SUBMITTED_CLAIMS_LINK: 'claims:hub view member submitted claims link',
  CLAIMS_HUB_VIEW_PLANS: 'claims:hub view plans',
  CLAIMS_PATIENT_CONTACT_INFORMATION_BACK_ARROW: 'claims:patient contact information back arrow',
  CLAIMS_PATIENT_INFORMATION_BACK_ARROW: 'claims:patient information back arrow',
  CLAIMS_REIMBURSEMENT_METHOD_BACK_ARROW: 'claims:reimbursement method back arrow',
  CLAIMS_UPLOAD_BILL_BACK_ARROW: 'claims:upload bill back arrow',
  CLAIMS_SUMMARY_TYPE_BACK_ARROW: 'claims:${claimType} summary:back arrow',
};

/**
 * Tags for submitting a claim online. The submission center card and the questionnaire option are
 * patterns like the one in LANDING, with adobeTag and selectedOptionTag as slots; questions and
 * their options have an adobeTag field of their own. CLAIMS_SUBMISSION_SUCCESS is looked up by the
 * claim's OnlineClaimType, so a LAB claim gets 'claims:submit:lab success', and a type added to
 * the enum has no tag until it is entered here. HEALTH_SCREENING_TYPE_OF_TEST is an object too,
 * with one tag for each of three controls.
 */
const ONLINE_CLAIMS = {
  ADDITIONAL_COVID_QUESTION_NEXT: 'claims:submit:additional covid question next',
  ADDITIONAL_INSURANCE_COVERAGE_SLIDER_NEXT_BUTTON: 'claims:submit:additional insurance coverage slider next button',
  ADDITIONAL_MEDICAL_QUESTION_NEXT: 'claims:submit:additional medical question next',
  CHAT_WITH_US_LINK_MISSING_INFO: 'claims:submit:chat with us link missing info',
  CLAIM_DRAFT_CONTINUE_BUTTON: 'claims:submit:claim draft continue button',
  CLAIM_TYPE_NEXT: 'claims:submit:claim type next',
  CONFIRMATION_ANOTHER_CLAIM: 'claims:submit:confirmation another claim',
  CONFIRMATION_COVERAGE: 'claims:submit:confirmation coverage',
  CONFIRMATION_VIEW_SUBMITTED_CLAIM: 'claims:submit:confirmation view submitted claim',
  DUPLICATE_CLAIM_SUBMISSION_CANCEL_BUTTON: 'claims:submit:duplicate claim submission cancel button',
  DUPLICATE_CLAIM_SUBMISSION_SUBMIT_BUTTON: 'claims:submit:duplicate claim submission submit button',
  PROCESSING_NEXT: 'claims:submit:processing next',
  REIMBURSEMENT_METHOD_CANCEL: 'claims:submit:reimbursement method cancel',
  REIMBURSEMENT_SAVE_PHONE_EMAIL_CHECKBOX: 'claims:submit:reimbursement save phone email checkbox',
  SUBMISSION_SUCCESS: 'claims:submit:submission success',
  UPLOAD_FILE_NEXT: 'claims:submit:upload file next',

  OPTIVANE_VISION_CLAIM_FORM_LINK: 'claims:submit:optivane vision claim form link',
  VISION_ICR_LINK: 'claims:submit:vision icr link',
  VISION_PEC_LINK: 'claims:submit:vision pec link',
  VISION_SUPERVISION_LINK: 'claims:submit:vision supervision link',
  VISION_VSP_LINK: 'claims:submit:vision vsp link',

  CLAIMS_SUBMISSION_CENTER_CARD: 'claims:submission center:${adobeTag}',
  CLAIMS_SUBMISSION_QUESTIONNAIRE_OPTION_SELECT: 'claims:questionnaire:${adobeTag}:${selectedOptionTag}',
  CLAIMS_SUBMISSION_SUCCESS: {
    [Claims.OnlineClaimType.COVID]: 'claims:submit:test kit success',
    [Claims.OnlineClaimType.DURABLE_MEDICAL_EQUIPMENT]: 'claims:submit:equipment success',
    [Claims.OnlineClaimType.LAB]: 'claims:submit:lab success',
    [Claims.OnlineClaimType.MEDICAL]: 'claims:submit:medical success',
    [Claims.OnlineClaimType.SPECIALTY_RX]: 'claims:submit:specialty prescription success',
  },

  HEALTH_SCREENING_SUBMIT_ANOTHER: 'claims:submit:health screening submit another',
  HEALTH_SCREENING_TYPE_OF_TEST: {
    cancelButton: 'claims:submit:type of test cancel',
    closeIcon: 'claims:submit:type of test close',
    saveButton: 'claims:submit:type of test save',
  },
  HEALTH_SCREENING_VIEW_SUBMITTED: 'claims:submit:health screening view submitted',
  SUPPLEMENTAL_SUBMIT_ANOTHER: 'claims:submit:supplemental submit another',
  SUPPLEMENTAL_VIEW_SUBMITTED: 'claims:submit:supplemental view submitted',
};

/**
 * ACTIONS and STATES are separate name spaces: ACTIONS.LANDING is the group of hub tags, whereas
 * STATES.LANDING is a single string. Not every entry under ACTIONS can be used as a tag directly.
 * FILTER_BY_TYPE needs a lower-case claim type, and has pharmacy but no chiropractic, while the
 * three entries made by byEobScreen need a screen, and have chiropractic but no pharmacy. Those
 * three are built once, when the module loads. The strings are what receives a name outside this
 * code, so renaming a key is a local change but editing a string is not.
 */
export const CLAIMS_TAGS = {
  ACTIONS: {
    CLAIMS_HUB_GO_TO_THE_EOB_CENTER: 'claims:hub go to the eob center',
    DETAIL_BILLING: 'claims:detail billing',
    DETAIL_DENIED_REASON: 'claims:detail denied reason',
    LEARN_MORE_ABOUT_NEW_LAW: 'claims:learn more about new law',
    VIEW_ALL_CLAIM_NOTIFICATIONS_LINK: 'claims:view all claim notifications link',
    FILTER_BY_DATE: 'claims:filter by date',
    FILTER_BY_MEMBER: 'claims:filter by member',
    FILTER_BY_MOST_RECENT: 'claims:filter by most recent',
    FILTER_BY_OLDEST: 'claims:filter by oldest',
    FILTER_BY_STATUS: 'claims:filter by status',
    FILTER_BY_TYPE: {
      dental: 'claims:dental:filter',
      medical: 'claims:medical:filter',
      pharmacy: 'claims:pharmacy:filter',
      vision: 'claims:vision:filter',
    },

    EOB_CENTER_CLAIMS_DETAIL_LINK: 'claims:eob center claims detail link',
    EOB_CENTER_MEDICAL_EOBS_MANAGE_PAPERLESS_ALERT: 'claims:eob center medical eobs manage paperless alert',
    EOB_CENTER_MONTHLY_EOB_FILTER_LINK: 'claims:eob center monthly eob filter link',
    EOB_CENTER_MONTHLY_EOB_TAB: 'claims:eob center monthly eob tab',
    EOB_EMAIL_CANCEL_BUTTON: 'claims:eob email cancel button',
    EOB_EMAIL_SEND_BUTTON: 'claims:eob email send button',
    EOB_LINK: 'claims:eob link',
    EOB_REIMBURSEMENT_RECEIPT_LINK: 'claims:eob reimbursement receipt link',
    EOB_FILTER_CLOSE_ICON: byEobScreen('close filter'),
    EOB_FILTER_LINK: byEobScreen('filter'),
    EOB_SEARCH_ICON: byEobScreen('search'),

    ONLINE_CLAIM_DOMESTIC_PATIENT_INFORMATION_NEXT: 'claims:online claim domestic patient information next',
    ONLINE_CLAIM_INTERNATIONAL_NONKVRS_CLAIM_FORM_ERROR: 'claims:online claim international nonkvrs claim form error',
    ONLINE_CLAIM_SELECT_CLAIM_NEXT: 'claims:online claim select claim next',
    ONLINE_CLAIM_SELECT_DOMESTIC_CLAIM_OPTION: 'claims:online claim select domestic claim option',
    ONLINE_CLAIM_SELECT_INTERNATIONAL_CLAIM_OPTION: 'claims:online claim select international claim option',
    ONLINE_CLAIM_DOWNLOAD_PDF: 'claims:online claim download pdf',

    REIMBURSEMENT_METHOD_DIRECT_DEPOSIT_DEFAULT: 'claims:reimbursement method direct deposit default',
    REIMBURSEMENT_METHOD_PAPERCHECK_DEFAULT: 'claims:reimbursement method papercheck default',

    LANDING,
    ONLINE_CLAIMS,
  },
  STATES: {
    DUPLICATE_CLAIM_SUBMISSION: 'claims:duplicate claim submission',
    EOB_PENDING: 'claims:eob pending',
    HEALTH_SCREENING_CONFIRMATION: 'claims:health screening confirmation',
    LANDING: 'claims:landing',
    ONLINE_CLAIM_CONFIRMATION: 'claims:online claim confirmation',
    ONLINE_CLAIM_SELECT_CLAIM_TYPE: 'claims:online claim select claim type',
    REIMBURSEMENT_MODAL_ADD: 'claims:reimbursement modal add',
    SUPPLEMENTAL_CONFIRMATION: 'claims:supplemental confirmation',
  },
};
