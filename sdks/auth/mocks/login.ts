import { Brand, CoverageStatus, MemberUnit, PlanCode, State, TolvaStateCode, VisitType } from '@core/models';

import type { CommercialLoginResponse } from '../services/login/commercialWire';
import type { TolvaLoginRecord, TolvaProfileRecord } from '../services/login/tolvaWire';

export const commercialLogin: CommercialLoginResponse = {
  usernm: 'maria.alvarez',
  encryptedUsernm: 'bWFyaWEuYWx2YXJleg',
  webguid: 'web-c1001',
  brandCd: [Brand.QOV],
  member: {
    mbrUid: 'c1001',
    hcid: 'QVA482910357',
    firstNm: 'Maria',
    lastNm: 'Alvarez',
    dob: '1984-03-12',
    email: 'maria.alvarez@example.com',
    homeAddress: { streetAddress1: '418 Juniper Lane', city: 'Sacramento', state: 'CA', zipCode: '95814' },
  },
  contract: {
    statusCd: CoverageStatus.ACTIVE,
    groupId: 'G20418',
    mbu: MemberUnit.LARGE_GROUP,
    underwritingState: State.CA,
  },
  visitType: VisitType.RETURNING,
};

export const tolvaLogin: TolvaLoginRecord = {
  accountType: 'MEMBER',
  activeStatus: CoverageStatus.ACTIVE,
  analyticsUUID: 'web-t1001',
  groupId: 'TXMCD01',
  mbrUid: 't1001',
  mcid: 't1001',
  medicaidId: '704418265',
  planCode: PlanCode.TXMCD_STAR,
  stateLob: TolvaStateCode.TX,
  visitType: VisitType.RETURNING,
};

export const tolvaProfile: TolvaProfileRecord = {
  addresses: { home: { streetAddress1: '2204 Pecan Street', city: 'Austin', state: 'TX', zipCode: '78702' } },
  dateOfBirth: '1987-05-23',
  firstName: 'Tanya',
  hcid: 'TLV704418265',
  lastName: 'Brooks',
  primaryCareProvider: { name: 'Dr. Helen Osei' },
  username: 'tanya.brooks',
};
