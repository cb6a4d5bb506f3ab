/*
 * Describes the back end's addresses, members and electronic fund transfer data, under the field
 * names it uses. MemberDto is shared with the claim and EOB shapes, so a change to it reaches
 * those too.
 */
import type { AddressType, GenderCode } from '@core/models';

export interface AddressDto {
  addressLineOne?: string;
  city?: string;
  stateCd?: string;
  /**
   * A ZIP code that comes as a number has no leading zeros: 02134 arrives as 2134.
   */
  zipCd?: number | string;
}

export interface ElectronicFundTransferResponse {
  address: AddressDto;
  bankInformation?: { accountNumber?: string; bankAccountTypeCode?: string; bankRoutingNumber?: string };
  EFTStatus?: { EFTInfoAddDate?: string; EFTStatusCode: string; effectiveDate?: string; terminationDate?: string };
  lastUpdateDateTime?: string;
  lastUserUpdateID?: string;
  memberInformation?: { firstName?: string; hcId?: string; lastName?: string };
}

/**
 * The state is omitted first because it is an object here, and an interface can't extend another
 * with an incompatible field.
 */
export interface MemberAddressDto extends Omit<AddressDto, 'stateCd'> {
  addressTypeCd: { code: AddressType };
  addressUid?: string;
  countryCd?: string;
  countyCd?: string;
  stateCd?: { code: string; name?: string };
}

export interface MemberDto {
  dob?: string;
  firstNm?: string;
  genderCd?: GenderCode;
  lastNm?: string;
  mbrUid: string;
  middleNm?: string;
}

export interface MemberDemographicsResponse {
  address?: MemberAddressDto[];
  emailId?: string;
  homePhn?: string;
  member: MemberDto[];
  mobilePhn?: string;
  workPhn?: string;
}
