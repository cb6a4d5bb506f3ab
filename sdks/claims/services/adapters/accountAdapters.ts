/*
 * Translates the member's account data between wire and app: yearly totals, bank transfer details,
 * addresses and persons, the price of a prescription, and the request that emails claim
 * requirements. Each adapter stands alone and keeps no state, so their order of use does not
 * matter. Answers go through transformResponse, which renames fields and passes amounts, zip codes
 * and birth dates through the shared readers, while requests go through transformRequest. The
 * prescription adapter is the one that does both, and it throws instead of passing on an
 * incomplete request or price.
 */
import { readAmount, readZipCode, withoutTime } from '@core/format';
import { Claims, EmailType, ID, PhoneType } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type {
  ClaimPerson,
  ClaimsFinancialSummary,
  ElectronicFundTransferDetails,
  EmailClaimRequirementsRequest,
  MemberAddress,
  MemberDemographics,
  PatientResponsibilityCost,
  TruePatientResponsibilityRequest,
} from '../types';
import type {
  ElectronicFundTransferResponse,
  MemberAddressDto,
  MemberDemographicsResponse,
  MemberDto,
} from '../wire/account';
import type { FinancialSummaryResponse, PatientResponsibilityResponse } from '../wire/claims';
import { toAddress } from './toAddress';

enum Channel {
  EMAIL = 'email',
}

/**
 * Both levels, claims and aggregateAmtYTD, have to be present, or reading the totals throws. The
 * claim count passes through readAmount as well, like the amounts.
 */
export class CommercialFinancialSummaryAdapter extends AbstractAdapter {
  transformResponse({ claims: { aggregateAmtYTD: totals } }: FinancialSummaryResponse): ClaimsFinancialSummary {
    return {
      claimCount: readAmount(totals.ytdClaimCount),
      coinsuranceAmount: readAmount(totals.ytdCoinsuranceAmt),
      copayAmount: readAmount(totals.ytdCopayAmt),
      deductibleAmount: readAmount(totals.ytdDeductibleAmt),
      memberResponsibilityAmount: readAmount(totals.ytdMbrResponsibilityAmt),
      notCoveredAmount: readAmount(totals.ytdNotCoveredAmt),
      paidAmount: readAmount(totals.ytdPaidAmt),
      planDiscountAmount: readAmount(totals.ytdPlanDiscountAmt),
      planSavingsAmount: readAmount(totals.ytdPlanSavingsAmt),
      totalChargeAmount: readAmount(totals.ytdTotalChargeAmt),
      totalDiscountedAmount: readAmount(totals.ytdTotalDiscountedAmt),
    };
  }
}

/**
 * The bank, status and member sections are optional and stay undefined when the answer leaves them
 * out, so a caller can tell a missing section from one with empty fields. The status code is
 * looked up in a table and not passed on as it came.
 */
export class CommercialElectronicFundTransferDetailsAdapter extends AbstractAdapter {
  transformResponse(body: ElectronicFundTransferResponse): ElectronicFundTransferDetails {
    const { bankInformation: bank, EFTStatus: status, memberInformation: member } = body;
    return {
      address: toAddress(body.address),
      bankInformation: bank && {
        accountNumber: bank.accountNumber,
        code: bank.bankAccountTypeCode,
        routingNumber: bank.bankRoutingNumber,
      },
      electronicFundTransferStatus: status && {
        addDate: status.EFTInfoAddDate,
        code: Claims.electronicFundTransferCodeAsRecord[status.EFTStatusCode],
        effectiveDate: status.effectiveDate,
        terminationDate: status.terminationDate,
      },
      lastUpdateDateTime: body.lastUpdateDateTime,
      lastUserUpdateId: body.lastUserUpdateID,
      memberDetails: member && {
        dateOfBirth: '',
        firstName: member.firstName,
        ids: { [ID.HCID]: member.hcId },
        lastName: member.lastName,
      },
    };
  }
}

const toMemberAddress = (dto: MemberAddressDto): MemberAddress => ({
  addressId: dto.addressUid,
  city: dto.city,
  country: dto.countryCd,
  county: dto.countyCd,
  state: dto.stateCd,
  streetAddress1: dto.addressLineOne,
  zipCode: readZipCode(dto.zipCd),
});

const toPerson = (dto: MemberDto): ClaimPerson => ({
  dateOfBirth: withoutTime(dto.dob),
  firstName: dto.firstNm,
  gender: dto.genderCd,
  ids: { [ID.MEMBER_ID]: dto.mbrUid },
  lastName: dto.lastNm,
  middleName: dto.middleNm,
});

/**
 * Addresses are keyed by their type code and members by their id. Where two entries share a key
 * the later one replaces the earlier. The address list may be missing, but the member list is
 * required, since mapping over undefined throws.
 */
export class CommercialMemberDemographicsAdapter extends AbstractAdapter {
  transformResponse({
    address,
    emailId,
    homePhn,
    member,
    mobilePhn,
    workPhn,
  }: MemberDemographicsResponse): MemberDemographics {
    return {
      addresses: address && Object.fromEntries(address.map((dto) => [dto.addressTypeCd.code, toMemberAddress(dto)])),
      emailAddresses: { [EmailType.SECURITY]: emailId },
      members: Object.fromEntries(member.map((dto) => [dto.mbrUid, toPerson(dto)])),
      phoneNumbers: { [PhoneType.MOBILE]: mobilePhn, [PhoneType.PRIMARY]: homePhn, [PhoneType.SECONDARY]: workPhn },
    };
  }
}

export class CommercialTruePatientResponsibilityAdapter extends AbstractAdapter {
  transformRequest({ refillNumber, rxNumber, selectedMbrUid }: TruePatientResponsibilityRequest) {
    // The loose comparison catches null and undefined but lets 0 through, so a first fill with
    // number 0 goes out as '0'.
    if (refillNumber == null) throw new Error('refill number is missing');
    return { details: { refillNumber: String(refillNumber), rxNumber, selectedMbrUid } };
  }

  transformResponse({ details }: PatientResponsibilityResponse): PatientResponsibilityCost {
    const responsibilityCost = readAmount(details.responsibilityCost);
    // Compared with undefined on purpose: a price of 0 is a valid answer and must not throw.
    if (responsibilityCost === undefined) throw new Error('The answer holds no price');
    return { responsibilityCost };
  }
}

/**
 * Builds one message per address, all with the same message type. An empty address list gives an
 * empty message list.
 */
export class CommercialEmailClaimRequirementsAdapter extends AbstractAdapter {
  transformRequest({ emailAddresses, emailMessageType }: EmailClaimRequirementsRequest) {
    return {
      messages: emailAddresses.map((emailAddress) => ({
        channel: Channel.EMAIL,
        emailAddress,
        messageType: emailMessageType,
      })),
    };
  }
}
