import { type Claim, ClaimIdentifierType, ClaimType } from '@models/lib/claims';
import { type Code, PATIENT_VIEW_ONLY } from '@models/lib/common';

import { titleCaseFormat } from '@core/format';
import { asEnumOrUndefined } from '@core/utils';

const getIdentifier = ({ identifier }: Pick<Claim, 'identifier'>, wanted: ClaimIdentifierType) =>
  identifier.find(({ type }) => type === wanted)?.value ?? '';

/** The number that members see. */
export const getClaimID = (claim: Pick<Claim, 'identifier'>): string =>
  getIdentifier(claim, ClaimIdentifierType.ClaimId);
export const getClaimUid = (claim: Pick<Claim, 'identifier'>): string =>
  getIdentifier(claim, ClaimIdentifierType.ClaimUid);

/** A name that only the patient may see comes as a marker. */
export const replacePatientViewOnly = (text: string, replacement: string): string =>
  text.replaceAll(PATIENT_VIEW_ONLY, () => replacement);

/** A code that the texts lack goes by the name that it came with. */
export const getCodeName = ({ code, display, text }: Code, names: Partial<Record<string, string>>): string =>
  names[code] ?? display ?? text ?? code;

/** Some providers are on file in capitals. */
export const formatOrganizationName = (name: string): string =>
  name === name.toUpperCase() && name !== PATIENT_VIEW_ONLY ? titleCaseFormat(name) : name;

/** Undefined for one that came after this version. */
export const getClaimType = ({ type }: Pick<Claim, 'type'>): ClaimType | undefined =>
  asEnumOrUndefined(ClaimType)(type.code);

export const isPharmacyClaim = ({ type }: Pick<Claim, 'type'>): boolean => type.code === ClaimType.Pharmacy;
