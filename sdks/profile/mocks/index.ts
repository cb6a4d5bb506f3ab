import { AddressType, Profile } from '@core/models';
import { mocksOf } from '@core/service';

import type { profileEndpoints } from '../services/endpoints';
import { CobOnFileInfo } from '../services/types';
import type { PreferenceWire } from '../services/wire';

const { ContactPointSystem, PreferenceType } = Profile;

function byMail(code: Profile.PreferenceType, name: string): PreferenceWire {
  return {
    contactMethod: [
      { contactTypeCd: { code: ContactPointSystem.MAIL, name: 'Mail' }, contactUid: 'address-1' },
      { contactTypeCd: { code: ContactPointSystem.EMAIL, name: 'Email' } },
    ],
    defaulted: 'true',
    preferenceTypeCd: { code, description: name, name },
    preferenceUid: `preference-${code}`,
  };
}

export const profileMocks = mocksOf<typeof profileEndpoints>({
  both: {
    GET_COMMUNICATION_PREFERENCES: {
      memberPreference: [
        byMail(PreferenceType.EOB, 'Explanations of benefits'),
        byMail(PreferenceType.MEMBERSHIP_MATERIALS, 'Membership materials'),
        byMail(PreferenceType.STATEMENTS, 'Statements and tax forms'),
      ],
    },
    GET_VIEWABLE_MEMBERS: {
      allowedMembers: [{ member: { dob: '1984-03-12', firstNm: 'Maria', lastNm: 'Alvarez', mbrUid: 'c1001' } }],
    },
  },
  commercial: {
    ADD_ADDITIONAL_INSURANCE: {},
    GET_COORDINATION_OF_BENEFITS_DETAILS: { cobOnFileInfo: CobOnFileInfo.NO_ACTIVE_RECORDS },
    GET_EMAIL: { email: [{ emailAddress: 'maria.alvarez@example.com', emailUid: 'email-1' }] },
    GET_MEDICAL_PROFILE: { allergies: ['Penicillin'], conditions: [] },
    GET_PHONE_NUMBERS: { phones: [{ contactUid: 'phone-1', isPreferredNumber: true, number: '9165550142' }] },
    GET_PREFERRED_NAME: { attrTxt: 'Maria' },
    GET_PROFILE_ADDRESS: {
      address: [
        {
          addressLineOne: '418 Juniper Lane',
          addressTypeCd: { code: AddressType.HOME },
          addressUid: 'address-1',
          city: 'Sacramento',
          countryCd: { code: 'US' },
          stateCd: { code: 'CA' },
          zipCd: '95814',
        },
      ],
    },
    OKTA_DELETE_DIGITAL_ACCOUNT: {},
    UPDATE_COMMUNICATION_PREFERENCE: {},
  },
  tolva: { DELETE_DIGITAL_ACCOUNT: {} },
});
