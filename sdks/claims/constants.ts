/** What the back end puts in place of a provider name or an EOB id that only the patient may see. */
export const SENSITIVE_PROVIDER_NAME = '#%sensitive#%';
/** What the Tolva back end sends in such a place. */
export const PATIENT_VIEW_ONLY = 'Patient View Only';

export const NEW_PATIENT_ID = 'NewPatientId';
export const NEW_ADDRESS_ID = 'NewAddress';

/** Links in claims texts that stay inside the app. */
export enum HyperlinkNavigation {
  CLAIMS_FORM = 'about:///claim-form',
  CLAIMS_HISTORY = 'about:///claims',
  CONTACTS_US = 'about:///contact-us',
}

export enum ClaimsIllustrationAsset {
  BANK_CHECK = 'BANK_CHECK',
  CLAIMS_SUBMIT_BILL_EXAMPLE = 'CLAIMS_SUBMIT_BILL_EXAMPLE',
  PLAN_DOCUMENT = 'PLAN_DOCUMENT',
  RETAILER_SAMPLE_BILL = 'RETAILER_SAMPLE_BILL',
}

/** The two kinds of submitted claim, as tabs. */
export enum ClaimTabsType {
  MEDICAL = 'MEDICAL',
  SUPPLEMENTAL_BENEFIT_CLAIM = 'SUPPLEMENTAL_BENEFIT_CLAIM',
}
