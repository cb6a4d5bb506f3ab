import { findDay } from '@core/format';
import type { Logger } from '@core/host';
import { Business, ID, type MemberContext, type MemberProfile } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';

import type { TolvaLoginResponse } from '../tolvaWire';
import type { LoginRequestBody } from '../types';
import { transformAddresses } from './tolvaAddresses';
import { transformFamilyAccountDetails } from './tolvaFamilyAccounts';
import { getTolvaFeatureFlags } from './tolvaFeatureFlags';

/** Also maps the answer of a switch to a family member's account, which has the same two records. */
export class TolvaLoginAdapter extends AbstractAdapter<{ logger: Logger }> {
  transformRequest({ fingerprint, ...body }: LoginRequestBody) {
    return { ...body, pingCookie: fingerprint };
  }

  transformResponse({ login, profile }: TolvaLoginResponse, twofactorToken?: string): MemberContext {
    return {
      accountType: login.accountType,
      business: Business.TOLVA,
      contract: { effectiveDate: login.effectiveDate },
      coverageStatus: login.activeStatus,
      featureFlags: getTolvaFeatureFlags(login, profile),
      fingerprint: login.pingCookie,
      groupId: login.groupId,
      hasAlternateBusinessAccount: login.commercialMemberEligibility?.commercialActive,
      isContactUpdateRequired: login.isContactUpdate ?? false,
      marketingBrand: login.marketingBrand,
      planCode: login.planCode,
      profile: this.transformProfileResponse({ login, profile }),
      requires2FA: login.threatAssessment?.suggestedAction === Auth.SuggestedAction.TWO_FACTOR,
      requiresCaregiverReattestation: login.caregiverReattest,
      restrictions: login.restrictions,
      state: login.stateLob,
      twofactorToken,
      username: profile?.username,
      visitType: login.visitType,
      webGuid: login.analyticsUUID,
    };
  }

  private transformProfileResponse({ login, profile }: TolvaLoginResponse): MemberProfile | undefined {
    if (!profile) {
      this.context.logger.warn('no profile response model on login - certain things will not work properly');
      return undefined;
    }
    const { addresses, renewalDate } = profile;
    return {
      addresses: transformAddresses(addresses),
      dateOfBirth: profile.dateOfBirth,
      emailAddress: {},
      familyAccountDetails: transformFamilyAccountDetails(profile.familyAccounts),
      firstName: profile.firstName,
      ids: {
        [ID.ENCRYPTED_MCID]: login.mbrUid,
        [ID.HCID]: profile.hcid?.toString(),
        [ID.MCID]: login.mcid ?? '',
        [ID.MEDICAID_ID]: login.medicaidId,
      },
      lastName: profile.lastName,
      phoneNumbers: {},
      primaryCareProvider: profile.primaryCareProvider,
      primaryId: login.mcid ?? '',
      renewalDate: findDay(renewalDate),
      under18: profile.under18,
      usesTobacco: profile.tobaccoStatus ?? undefined,
    };
  }
}
