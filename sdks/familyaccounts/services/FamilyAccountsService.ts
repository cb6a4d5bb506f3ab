/*
 * Defines the calls the hooks make for family accounts, with a refusal as the default for each. A
 * line of business overrides what it supports, and one that overrides nothing still offers the
 * full set.
 */
import type { FamilyAccounts, MemberContext } from '@core/models';
import { AbstractService } from '@core/service';

import type {
  AcknowledgementRequest,
  AddFamilyAccountRequest,
  SwitchFamilyAccountRequest,
  UpdateFamilyAccountRequest,
} from './types';

/**
 * Returns never, so its call fits whatever promise type a method declares.
 */
function refuse(): never {
  throw new Error('Method not implemented');
}

export abstract class FamilyAccountsService extends AbstractService {
  /**
   * Being async turns the throw into a rejection, which callers that chain catch on the promise
   * depend on.
   */
  async getFamilyAccounts(): Promise<FamilyAccounts.FamilyAccountDetails> {
    return refuse();
  }

  /** Rejects with `DependentInformationMismatchError` when the details are not those of the family member. */
  async addFamilyAccount(_request: AddFamilyAccountRequest): Promise<void> {
    return refuse();
  }

  async switchFamilyAccount(_request: SwitchFamilyAccountRequest): Promise<MemberContext> {
    return refuse();
  }

  async updateAcknowledgement(_request: AcknowledgementRequest): Promise<{ isAcknowledged: boolean }> {
    return refuse();
  }

  async updateFamilyAccount(_request: UpdateFamilyAccountRequest): Promise<{ confirmationMessage: string }> {
    return refuse();
  }
}

/** The commercial line has no family accounts. */
export class CommercialFamilyAccountsService extends FamilyAccountsService {}
