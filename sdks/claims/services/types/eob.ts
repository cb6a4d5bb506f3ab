import type { DateTime } from 'luxon';

import type { Claims } from '@core/models';

export interface EobClaim {
  /** What the member pays. */
  amount?: number;
  classCode?: string;
  /** The claim number. */
  id: string;
  patient: { dateOfBirth: DateTime; firstName?: string; lastName?: string; memberId?: string };
  serviceProvider: { organizationName?: string; professionalName?: string };
  uid?: string;
}

export interface Eob {
  accessibilityIndicator?: Claims.EobMonthlyAccessibility;
  claimProcessDate?: DateTime;
  claims: EobClaim[];
  date: DateTime;
  levelType?: Claims.LevelType;
  patientName?: string;
  serviceEndDate: DateTime;
  serviceStartDate: DateTime;
  type?: Claims.EobType;
  /** The `eobId` of its download. */
  uid: string;
}

export interface EobSummaryRecord {
  eobs: Eob[];
}

export interface EobSummaryRequest {
  /** "medical", "dental", "vision", "chiropractic" or "pharmacy", in any letter case. */
  eobType: string;
  /** ISO dates. */
  serviceStartDate: string;
  serviceEndDate: string;
}

export interface ClaimEobDocument {
  accessibilityIndicator?: Claims.EobMonthlyAccessibility;
  claimProcessDate?: DateTime;
  levelType?: Claims.LevelType;
  serviceEndDate?: DateTime;
  typeCode: Claims.EobType;
  uid: string;
}

export interface ClaimEobRequest {
  eobId: string;
  claimId?: string;
  /** Asks for the large-print version of a monthly EOB. */
  accessible?: boolean;
}

export interface EmailPendingEobRequest {
  body: { message: { toRecipients: { emailaddress: string }[] } };
  claimId: string;
}
