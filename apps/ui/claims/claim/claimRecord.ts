import { type Claim, ClaimIdentifierType, ClaimType } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';

import { titleCaseFormat } from '@core/format';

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

/** Some providers are on file in capitals. */
export const formatOrganizationName = (name: string): string =>
  name === name.toUpperCase() && name !== PATIENT_VIEW_ONLY ? titleCaseFormat(name) : name;

export const isPharmacyClaim = ({ type }: Pick<Claim, 'type'>): boolean => type.code === ClaimType.Pharmacy;
