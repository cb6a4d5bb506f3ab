/*
 * Declares what is passed in for the family account calls, and an error for details that do not
 * match.
 */
import { CustomError } from '@core/errors';
import type { FamilyAccounts } from '@core/models';

export interface AcknowledgementRequest {
  isAcknowledged: boolean;
  type: FamilyAccounts.AcknowledgementType;
}

export interface AddFamilyAccountRequest {
  /** MM/DD/YYYY. */
  dateOfBirth: string;
  firstName: string;
  hcid: string;
  lastName: string;
}

export interface SwitchFamilyAccountRequest {
  /** Of the account to open. */
  hcid?: string;
  memberType: FamilyAccounts.MemberType;
}

export interface UpdateFamilyAccountRequest {
  hcid: string;
  isHeadOfHousehold: boolean;
  status: FamilyAccounts.AccessStatus;
}

/**
 * The message is fixed and the constructor takes nothing, so the class itself is what tells this
 * error from others.
 */
export class DependentInformationMismatchError extends CustomError {
  constructor() {
    super('Dependent information mismatch');
  }
}
