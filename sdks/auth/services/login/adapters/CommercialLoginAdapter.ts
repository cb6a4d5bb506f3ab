import { DateTime } from 'luxon';

import { readDay, withoutTime } from '@core/format';
import { AddressType, Brand, Business, EmailType, ID, isBrand, PhoneType, type MemberProfile } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';

import { PartialRegistrationIndicators } from '../../../constants';
import type { CommercialLoginResponse, CommercialMemberRecord } from '../commercialWire';
import type { LoginResult } from '../types';

export class CommercialLoginAdapter extends AbstractAdapter {
  transformResponse(response: CommercialLoginResponse): LoginResult {
    const { brandCd, contract, indicators = [], member } = response;
    return {
      business: Business.COMMERCIAL,
      username: response.usernm,
      encryptedUsername: response.encryptedUsernm,
      webGuid: response.webguid,
      profile: member && toProfile(member),
      brand: { brandCodes: brandCd, primaryBrand: brandCd.find(isBrand) ?? Brand.QOV },
      brandLogo: response.brandLogo,
      poweredByLogo: response.poweredByLogo,
      emulation: response.emulation,
      featureFlags: response.featureFlags,
      fingerprint: response.fingerprint,
      hasAlternateBusinessAccount: response.hasMedicaidAccount,
      restrictions: response.restrictions,
      visitType: response.visitType,

      carveoutEligible: contract?.carveoutEligible,
      coverageStatus: contract?.statusCd,
      employerGroupId: contract?.employerGroupId,
      fundingType: contract?.fundingType,
      groupId: contract?.groupId,
      memberBusinessUnit: contract?.mbu,
      planType: contract?.planType,
      snapPreferred: contract?.snapPreferred,
      sourceSystem: contract?.sourceSystem,
      state: contract?.underwritingState,
      subGroupId: contract?.subGroupId,
      vpcEligible: contract?.vpcEligible,

      isContactUpdateRequired: response.isContactUpdate ?? false,
      requires2FA:
        response.threatType === Auth.MultifactorAction.AUTHENTICATE ||
        response.threatType === Auth.MultifactorAction.STRICT_AUTHENTICATE,
      requiresCaregiverReattestation: response.caregiverReattest,
      partialRegistrationIndicators: {
        isForceSetInitialTOU: indicators.includes(PartialRegistrationIndicators.FORCE_SET_INITIAL_TOU),
        isForceSetLatestTOU: indicators.includes(PartialRegistrationIndicators.FORCE_SET_LATEST_TOU),
        isForceSetSecurityQnA: indicators.includes(PartialRegistrationIndicators.FORCE_SET_SECURITY_QNA),
      },
      termsOfUseVersion: response.termsOfUseVersion,
      resumeToken: response.resumeToken,
      credentials: { accessToken: response.accessToken, refreshToken: response.refreshToken },
    };
  }
}

function toProfile(member: CommercialMemberRecord): MemberProfile {
  return {
    primaryId: member.mbrUid,
    firstName: member.firstNm,
    lastName: member.lastNm,
    dateOfBirth: withoutTime(member.dob),
    under18: readDay(member.dob).plus({ years: 18 }) > DateTime.now(),
    ids: {
      [ID.ENCRYPTED_MCID]: member.mbrUid,
      [ID.HCID]: member.hcid,
      [ID.MCID]: member.mbrUid,
      [ID.SBR_UID]: member.sbrUid,
    },
    addresses: { [AddressType.HOME]: member.homeAddress, [AddressType.MAILING]: member.mailingAddress },
    emailAddress: { [EmailType.SECURITY]: member.email },
    phoneNumbers: { [PhoneType.PRIMARY]: member.phone },
  };
}
