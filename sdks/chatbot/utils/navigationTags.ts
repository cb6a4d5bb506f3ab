/*
 * Translates the tags that the bot sends into places in the app and the parameters that go with
 * them. `buildTagMap` lays a caller's overrides over the built-in destinations, and `tagConverter`
 * then looks a tag up in the map it is given, so the map has to be built first. `getTagParams` and
 * `getBackToPrevious` are separate lookups by the same tag and know nothing of the overrides: a
 * tag that is led elsewhere keeps its parameters and its way back. The tables are built once, when
 * the module loads, and the functions only read them.
 */
import { AppUrl, Benefits } from '@core/models';

/** How the bot names the places that its buttons, cards and directives lead to. */
export enum ChatbotNavigationTag {
  /**
   * Values repeat their keys because tags are matched as plain strings at run time; changing a
   * value changes which tag is recognised.
   */
  GO_TO_BENEFITS = 'GO_TO_BENEFITS',
  GO_TO_BENEFITS_DENTAL = 'GO_TO_BENEFITS_DENTAL',
  GO_TO_BENEFITS_DISABILITY = 'GO_TO_BENEFITS_DISABILITY',
  GO_TO_BENEFITS_LIFE = 'GO_TO_BENEFITS_LIFE',
  GO_TO_BENEFITS_MEDICAL = 'GO_TO_BENEFITS_MEDICAL',
  GO_TO_BENEFITS_PHARMACY = 'GO_TO_BENEFITS_PHARMACY',
  GO_TO_BENEFITS_VISION = 'GO_TO_BENEFITS_VISION',
  GO_TO_CARE = 'GO_TO_CARE',
  GO_TO_CLAIM_DETAILS = 'GO_TO_CLAIM_DETAILS',
  GO_TO_CLAIMS = 'GO_TO_CLAIMS',
  GO_TO_CLAIMS_SUBMIT = 'GO_TO_CLAIMS_SUBMIT',
  GO_TO_COMMUNITY_RESOURCES = 'GO_TO_COMMUNITY_RESOURCES',
  GO_TO_CONTACTUS = 'GO_TO_CONTACTUS',
  GO_TO_COVID_ASSESSMENT = 'GO_TO_COVID_ASSESSMENT',
  GO_TO_DASHBOARD = 'GO_TO_DASHBOARD',
  GO_TO_DOCUMENTS = 'GO_TO_DOCUMENTS',
  GO_TO_FINDCARE = 'GO_TO_FINDCARE',
  GO_TO_HEALTH_AND_WELLNESS_HRA = 'GO_TO_HEALTH_AND_WELLNESS_HRA',
  GO_TO_HEALTH_DASHBOARD = 'GO_TO_HEALTH_DASHBOARD',
  GO_TO_IDCARD = 'GO_TO_IDCARD',
  GO_TO_IDCARD_EMAIL = 'GO_TO_IDCARD_EMAIL',
  GO_TO_IDCARD_FAX = 'GO_TO_IDCARD_FAX',
  GO_TO_IDCARD_MAIL = 'GO_TO_IDCARD_MAIL',
  GO_TO_IDCARD_MORE = 'GO_TO_IDCARD_MORE',
  GO_TO_MESSAGE_CENTER = 'GO_TO_MESSAGE_CENTER',
  GO_TO_MHD_HRA = 'GO_TO_MHD_HRA',
  GO_TO_MHD_LARK = 'GO_TO_MHD_LARK',
  GO_TO_MHD_WBC = 'GO_TO_MHD_WBC',
  GO_TO_MHD_WBCLARK = 'GO_TO_MHD_WBCLARK',
  GO_TO_PHARMACY = 'GO_TO_PHARMACY',
  GO_TO_PRIOR_AUTHORIZATION = 'GO_TO_PRIOR_AUTHORIZATION',
  GO_TO_PROFILE = 'GO_TO_PROFILE',
  GO_TO_PROFILE_OTHERINSURANCE = 'GO_TO_PROFILE_OTHERINSURANCE',
  GO_TO_PROFILE_SUBMITTED_EMBEDDED_POLICIES = 'GO_TO_PROFILE_SUBMITTED_EMBEDDED_POLICIES',
  GO_TO_PROGRAM_DETAILS_WHRA = 'GO_TO_PROGRAM_DETAILS_WHRA',
  GO_TO_PROGRAMS = 'GO_TO_PROGRAMS',
  GO_TO_SPENDING_ACCOUNTS = 'GO_TO_SPENDING_ACCOUNTS',
  GO_TO_VIRTUAL_VISIT = 'GO_TO_VIRTUAL_VISIT',
}

/**
 * Shortens the keys of the tables below. It stands for the enum's values only, which is why type
 * positions still use the full name.
 */
const Tag = ChatbotNavigationTag;

/**
 * Keys are plain strings, not enum members, since overrides may bring tags that the enum lacks.
 */
type TagMap = ReadonlyMap<string, string>;

/**
 * The `Record` type demands an entry for each enum member, so a new tag without a destination does
 * not compile. Tags may share a destination and differ in their parameters alone: GO_TO_IDCARD_FAX
 * and GO_TO_IDCARD_MAIL both open IDCARD_LANDING, and `fixedParams` tells them apart.
 */
const destinations: Record<ChatbotNavigationTag, AppUrl> = {
  [Tag.GO_TO_BENEFITS]: AppUrl.BENEFITS_LANDING,
  [Tag.GO_TO_BENEFITS_DENTAL]: AppUrl.BENEFITS_PLAN_SUMMARY,
  // Cover for a short and for a long time are two plans, which stand there side by side.
  [Tag.GO_TO_BENEFITS_DISABILITY]: AppUrl.BENEFITS_LANDING,
  [Tag.GO_TO_BENEFITS_LIFE]: AppUrl.BENEFITS_PLAN_SUMMARY,
  [Tag.GO_TO_BENEFITS_MEDICAL]: AppUrl.BENEFITS_PLAN_SUMMARY,
  [Tag.GO_TO_BENEFITS_PHARMACY]: AppUrl.BENEFITS_PLAN_SUMMARY,
  [Tag.GO_TO_BENEFITS_VISION]: AppUrl.BENEFITS_PLAN_SUMMARY,
  [Tag.GO_TO_CARE]: AppUrl.CARE_LANDING,
  [Tag.GO_TO_CLAIM_DETAILS]: AppUrl.CLAIM_DETAILS,
  [Tag.GO_TO_CLAIMS]: AppUrl.CLAIMS_LANDING,
  [Tag.GO_TO_CLAIMS_SUBMIT]: AppUrl.SUBMIT_CLAIMS,
  [Tag.GO_TO_COMMUNITY_RESOURCES]: AppUrl.COMMUNITY_RESOURCES,
  [Tag.GO_TO_CONTACTUS]: AppUrl.CONTACT_US,
  [Tag.GO_TO_COVID_ASSESSMENT]: AppUrl.VIRTUAL_VISIT,
  [Tag.GO_TO_DASHBOARD]: AppUrl.DASHBOARD,
  [Tag.GO_TO_DOCUMENTS]: AppUrl.DOCUMENTS,
  [Tag.GO_TO_FINDCARE]: AppUrl.FIND_CARE_SEARCH,
  [Tag.GO_TO_HEALTH_AND_WELLNESS_HRA]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_HEALTH_DASHBOARD]: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
  [Tag.GO_TO_IDCARD]: AppUrl.IDCARD_LANDING,
  [Tag.GO_TO_IDCARD_EMAIL]: AppUrl.IDCARD_LANDING,
  [Tag.GO_TO_IDCARD_FAX]: AppUrl.IDCARD_LANDING,
  [Tag.GO_TO_IDCARD_MAIL]: AppUrl.IDCARD_LANDING,
  [Tag.GO_TO_IDCARD_MORE]: AppUrl.IDCARD_LANDING,
  [Tag.GO_TO_MESSAGE_CENTER]: AppUrl.MESSAGE_CENTER_SUMMARY,
  [Tag.GO_TO_MHD_HRA]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_MHD_LARK]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_MHD_WBC]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_MHD_WBCLARK]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_PHARMACY]: AppUrl.PHARMACY_LANDING,
  [Tag.GO_TO_PRIOR_AUTHORIZATION]: AppUrl.PRIOR_AUTHORIZATION,
  [Tag.GO_TO_PROFILE]: AppUrl.PROFILE,
  [Tag.GO_TO_PROFILE_OTHERINSURANCE]: AppUrl.ADDITIONAL_INSURANCE_POLICIES,
  [Tag.GO_TO_PROFILE_SUBMITTED_EMBEDDED_POLICIES]: AppUrl.ADDITIONAL_INSURANCE_POLICIES,
  [Tag.GO_TO_PROGRAM_DETAILS_WHRA]: AppUrl.PROGRAMS_DETAILS,
  [Tag.GO_TO_PROGRAMS]: AppUrl.ENGAGEMENT_PROGRAMS_LANDING,
  [Tag.GO_TO_SPENDING_ACCOUNTS]: AppUrl.SPENDING_ACCOUNTS,
  [Tag.GO_TO_VIRTUAL_VISIT]: AppUrl.VIRTUAL_VISIT,
};

/**
 * Typed as strings so that `has` accepts whatever the bot sends, not just known destinations.
 */
const appUrls = new Set<string>(Object.values(AppUrl));

/**
 * Overrides are spread last and so win: `{ GO_TO_CARE: AppUrl.DASHBOARD }` changes that one entry
 * and leaves the rest. A tag unknown to the enum is added. The spread makes a new object, so
 * `destinations` stays as it is for the next call.
 */
export function buildTagMap(tagOverrides: Record<string, string> = {}): TagMap {
  return new Map(Object.entries({ ...destinations, ...tagOverrides }));
}

/**
 * One prefix covers both http and https. Only the start is compared, in lower case.
 */
export const isWebAddress = (destination: string): boolean => destination.startsWith('http');

/** A tag's destination. An app destination or a web address stands for itself. */
export function tagConverter(tag: string, tagMap: TagMap): string | undefined {
  // The map comes first, so an override can redirect even an app destination or a web address. A
  // string that is none of the three gives undefined, which callers have to expect.
  return tagMap.get(tag) ?? (appUrls.has(tag) || isWebAddress(tag) ? tag : undefined);
}

const { CoverageTypeCode: Coverage } = Benefits;
/**
 * The five coverage tags that use this share BENEFITS_PLAN_SUMMARY, so the code is what says which
 * plan is meant.
 */
const summaryOf = (coverageCode: Benefits.CoverageTypeCode) => ({ coverageCode, link: 'summary' });
const otherInsurance = { hash: 'other-insurance' };
const healthAssessment = { programId: 'WHRA' };

/**
 * Looked up with any string, hence `Partial`: a tag without an entry adds nothing of its own.
 * GO_TO_COVID_ASSESSMENT opens the same place as GO_TO_VIRTUAL_VISIT and differs from it only by
 * `covid`.
 */
const fixedParams: Partial<Record<string, object>> = {
  [Tag.GO_TO_BENEFITS_DENTAL]: summaryOf(Coverage.DENTAL),
  [Tag.GO_TO_BENEFITS_DISABILITY]: { link: 'summary' },
  [Tag.GO_TO_BENEFITS_LIFE]: summaryOf(Coverage.LIFE),
  [Tag.GO_TO_BENEFITS_MEDICAL]: summaryOf(Coverage.MEDICAL),
  [Tag.GO_TO_BENEFITS_PHARMACY]: summaryOf(Coverage.PHARMACY),
  [Tag.GO_TO_BENEFITS_VISION]: summaryOf(Coverage.VISION),
  [Tag.GO_TO_COVID_ASSESSMENT]: { covid: true },
  [Tag.GO_TO_HEALTH_AND_WELLNESS_HRA]: healthAssessment,
  [Tag.GO_TO_IDCARD_EMAIL]: { action: 'email' },
  [Tag.GO_TO_IDCARD_FAX]: { action: 'fax' },
  [Tag.GO_TO_IDCARD_MAIL]: { action: 'mail' },
  [Tag.GO_TO_MHD_HRA]: healthAssessment,
  [Tag.GO_TO_MHD_LARK]: { programId: 'LARK' },
  [Tag.GO_TO_MHD_WBC]: { programId: 'WBC' },
  [Tag.GO_TO_MHD_WBCLARK]: { programId: 'WBCLARK' },
  [Tag.GO_TO_PROFILE_OTHERINSURANCE]: otherInsurance,
  [Tag.GO_TO_PROFILE_SUBMITTED_EMBEDDED_POLICIES]: otherInsurance,
  [Tag.GO_TO_PROGRAM_DETAILS_WHRA]: healthAssessment,
};

/** What the bot gives wins over what belongs to the tag. */
export function getTagParams(tag: string, params?: object): object | undefined {
  const fixed = fixedParams[tag];
  // Merging into a new object matters, as constants such as `healthAssessment` serve several tags
  // and must not be changed. GO_TO_IDCARD_FAX gives `{ action: 'fax' }` without `params`, and `{
  // action: 'mail' }` if `params` says so. Without fixed ones `params` is returned as it came,
  // possibly undefined.
  return fixed ? { ...fixed, ...params } : params;
}

/**
 * The same five tags that lead to IDCARD_LANDING above; a further ID card tag has to be entered in
 * both places. Any string not listed here, a web address included, leads back to the chat.
 */
const idCardTags = new Set<string>([
  Tag.GO_TO_IDCARD,
  Tag.GO_TO_IDCARD_EMAIL,
  Tag.GO_TO_IDCARD_FAX,
  Tag.GO_TO_IDCARD_MAIL,
  Tag.GO_TO_IDCARD_MORE,
]);

/** Whether back leads to the chat again. */
export const getBackToPrevious = (tag: string): boolean => !idCardTags.has(tag);
