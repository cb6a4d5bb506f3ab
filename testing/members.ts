import { AddressType, Brand, Business, ID, type MemberContext, MemberUnit, TolvaStateCode } from '@core/models';

const members: Record<Business, MemberContext> = {
  COMMERCIAL: {
    business: Business.COMMERCIAL,
    brand: { brandCodes: [Brand.QOV], primaryBrand: Brand.QOV },
    encryptedUsername: 'encrypted-alex',
    groupId: 'G-100',
    memberBusinessUnit: MemberUnit.LARGE_GROUP,
    profile: {
      addresses: {
        [AddressType.HOME]: { streetAddress1: '418 Juniper Lane', city: 'Sacramento', state: 'CA', zipCode: '95814' },
      },
      dateOfBirth: '1984-05-17',
      firstName: 'Alex',
      ids: { [ID.ENCRYPTED_MCID]: 'member-1', [ID.HCID]: 'H1000001' },
      lastName: 'Rivera',
      primaryId: 'member-1',
    },
    username: 'alex',
    webGuid: 'guid-alex',
  },
  TOLVA: {
    business: Business.TOLVA,
    groupId: 'G-200',
    profile: {
      addresses: {
        [AddressType.HOME]: { streetAddress1: '2204 Pecan Street', city: 'Austin', state: 'TX', zipCode: '78702' },
      },
      dateOfBirth: '1991-11-02',
      firstName: 'Maria',
      ids: { [ID.ENCRYPTED_MCID]: 'member-2', [ID.HCID]: 'H2000001', [ID.MCID]: 'member-2' },
      lastName: 'Soto',
      primaryId: 'member-2',
    },
    state: TolvaStateCode.TX,
    username: 'maria',
    webGuid: 'guid-maria',
  },
};

/** A signed-in member of a line, without any flags of their own. */
export function signedInMember(business = Business.COMMERCIAL, overrides?: Partial<MemberContext>): MemberContext {
  return { ...members[business], featureFlags: [], ...overrides };
}
