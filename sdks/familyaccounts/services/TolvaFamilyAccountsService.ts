/*
 * Talks to the Tolva back end, with adapters translating where the two sides' forms differ. The
 * two writes that change the household, adding and updating, go through settleWrite with a way to
 * look up whether the change arrived. That lookup reads the household through getFamilyAccounts,
 * so it is held to the same checks as a normal refresh.
 */
import { hasStatus } from '@core/errors';
import { FamilyAccounts } from '@core/models';
import { type BaseServiceContext, settleWrite } from '@core/service';

import { dependentsOf, isDependent } from '../utils/household';
import {
  type LoginMapping,
  TolvaGetFamilyAccountsAdapter,
  TolvaSwitchFamilyAccountAdapter,
  TolvaUpdateFamilyAccountAdapter,
} from './adapters';
import {
  ADD_FAMILY_ACCOUNT,
  GET_FAMILY_ACCOUNTS,
  SWITCH_FAMILY_ACCOUNT,
  UPDATE_ACKNOWLEDGEMENT,
  UPDATE_FAMILY_ACCOUNT,
} from './endpoints';
import { FamilyAccountsService } from './FamilyAccountsService';
import {
  type AcknowledgementRequest,
  type AddFamilyAccountRequest,
  DependentInformationMismatchError,
  type SwitchFamilyAccountRequest,
  type UpdateFamilyAccountRequest,
} from './types';

const DETAILS_DO_NOT_MATCH = 422;

export class TolvaFamilyAccountsService extends FamilyAccountsService {
  private readonly adapters;

  /**
   * The login mapping is handed in, so a switch yields the same kind of member context as a login.
   */
  constructor(context: BaseServiceContext, loginMapping: LoginMapping) {
    super(context);
    this.adapters = {
      getFamilyAccounts: new TolvaGetFamilyAccountsAdapter(),
      switchFamilyAccount: new TolvaSwitchFamilyAccountAdapter(loginMapping),
      updateFamilyAccount: new TolvaUpdateFamilyAccountAdapter(),
    };
  }

  override async getFamilyAccounts() {
    return this.adapters.getFamilyAccounts.transformResponse(
      await this.serviceProvider.callService(GET_FAMILY_ACCOUNTS),
    );
  }

  override async addFamilyAccount({ dateOfBirth, firstName, hcid, lastName }: AddFamilyAccountRequest) {
    // Names the fields one by one, so anything else on the request object stays out of the body.
    const body = { dateOfBirth, firstName, hcid, lastName };
    // Looks for the relative in a fresh household. UNLINKED does not count, as such a relative can
    // be listed without any request: after a 504, 'a1' matches a listed 'A1' that is PENDING, but
    // not one that is UNLINKED.
    const find = async () => {
      const { memberInfo } = await this.getFamilyAccounts();
      return dependentsOf(memberInfo).some(
        ({ accessStatus, healthCareId }) =>
          healthCareId.toUpperCase() === hcid.toUpperCase() && accessStatus !== FamilyAccounts.AccessStatus.UNLINKED,
      );
    };
    try {
      await settleWrite<unknown>(() => this.serviceProvider.callService(ADD_FAMILY_ACCOUNT, body), {
        find,
        sent: [ADD_FAMILY_ACCOUNT, body],
      });
    } catch (error) {
      // Only the refused details get their own error type. Other failures are thrown on unchanged,
      // so their status stays readable.
      throw hasStatus(error, DETAILS_DO_NOT_MATCH) ? new DependentInformationMismatchError() : error;
    }
  }

  override async switchFamilyAccount(request: SwitchFamilyAccountRequest) {
    const adapter = this.adapters.switchFamilyAccount;
    const body = await this.serviceProvider.callService(SWITCH_FAMILY_ACCOUNT, adapter.transformRequest(request));
    return adapter.transformResponse(body);
  }

  override updateAcknowledgement({ isAcknowledged, type }: AcknowledgementRequest) {
    return this.serviceProvider.callService(UPDATE_ACKNOWLEDGEMENT, { isAcknowledged, type });
  }

  override updateFamilyAccount(request: UpdateFamilyAccountRequest) {
    const body = this.adapters.updateFamilyAccount.transformRequest(request);
    // Compares the signed-in dependant's own status with the one requested, for instance DENIED
    // with DENIED. It gives a confirmation object on a match and false otherwise, also when the
    // member is a head of household.
    const find = async () => {
      const { memberInfo } = await this.getFamilyAccounts();
      return isDependent(memberInfo) && memberInfo.accessStatus === request.status && { confirmationMessage: '' };
    };
    return settleWrite(() => this.serviceProvider.callService(UPDATE_FAMILY_ACCOUNT, body), {
      find,
      sent: [UPDATE_FAMILY_ACCOUNT, body],
    });
  }
}
