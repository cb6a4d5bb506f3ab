/** The product flags of a contract. Every value is its name. */
export enum BootstrapProductFlag {
  CARE_NOW_ENABLED = 'CARE_NOW_ENABLED',
  DENTAL_STANDALONE_CONTRACT = 'DENTAL_STANDALONE_CONTRACT',
  DENTAL_TCC_ENABLED = 'DENTAL_TCC_ENABLED',
  MEDICAL_COVERAGE = 'MEDICAL_COVERAGE',
  MEDICAL_STANDALONE_CONTRACT = 'MEDICAL_STANDALONE_CONTRACT',
  MEDICARE_SUPPLEMENT = 'MEDICARE_SUPPLEMENT',
  NATIONAL_PRODUCT = 'NATIONAL_PRODUCT',
  NOT_JAA = 'NOT_JAA',
  OF_EXCHANGE = 'OF_EXCHANGE',
  OOP_ELIGIBLE = 'OOP_ELIGIBLE',
  PCP_CAPABLE = 'PCP_CAPABLE',
  PCP_OPTIONAL = 'PCP_OPTIONAL',
  RX_CVS = 'RX_CVS',
  RX_STANDALONE_CONTRACT = 'RX_STANDALONE_CONTRACT',
  TCC_SEARCH_ENABLED = 'TCC_SEARCH_ENABLED',
  VISION_STANDALONE_CONTRACT = 'VISION_STANDALONE_CONTRACT',
}

/** The steps that the back end remembers a member to have taken. */
export enum UserActionKey {
  INITIATE_MEMBER_SELECTION = 'INITIATE_MEMBER_SELECTION',
}

export enum UserActionStatus {
  COMPLETE = 'complete',
  INCOMPLETE = 'incomplete',
}

/** An office visit, as it is priced. */
export const CPT_OFFICE_VISIT_COST_CODE = '99214';
export const OFFICE_VISIT_MODIFIER_CD = 'NA';
export const OFFICE_VISIT_POS_CD = '11';

/** What the search field looks up. */
export enum LookupSearchType {
  AOE = 'AOE',
  LICENSE_NUMBER = 'LN',
  MEDICAL_CODE = 'CPT',
  NAME = 'NM',
  NPI = 'NPI',
  OFFICE_SERVICES = 'OS',
  SMART_SEARCH = 'SS',
}
