import type { Address, AddressType, Claims, EmailType, GenderCode, ID, PhoneType } from '@core/models';

export interface ClaimPerson {
  /** ISO date. */
  dateOfBirth?: string;
  firstName?: string;
  gender?: GenderCode;
  ids?: Partial<Record<ID, string>>;
  lastName?: string;
  middleName?: string;
}

export interface MemberAddress extends Omit<Address, 'state'> {
  addressId?: string;
  country?: string;
  state?: { code: string; name?: string };
}

export interface MemberDemographics {
  addresses?: Partial<Record<AddressType, MemberAddress>>;
  emailAddresses: Partial<Record<EmailType, string>>;
  /** By member id. */
  members: Record<string, ClaimPerson>;
  phoneNumbers: Partial<Record<PhoneType, string>>;
}

export interface ElectronicFundTransferDetails {
  address: Address;
  bankInformation?: { accountNumber?: string; code?: string; routingNumber?: string };
  electronicFundTransferStatus?: {
    addDate?: string;
    code?: Claims.ElectronicFundTransferCode;
    effectiveDate?: string;
    terminationDate?: string;
  };
  lastUpdateDateTime?: string;
  lastUserUpdateId?: string;
  memberDetails?: ClaimPerson;
}
