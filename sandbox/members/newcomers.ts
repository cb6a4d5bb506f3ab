import { Brand, Business, MemberUnit, PlanCode, TolvaStateCode } from '@core/models';

import { bornYearsAgo } from '../clock';
import type { Member } from './types';

/** Someone with a plan and no account. */
export type Newcomer = Omit<Member, 'username'>;

const subscriber = { relationship: 'subscriber', dependents: [], traits: [] } satisfies Partial<Newcomer>;

const commercial = {
  ...subscriber,
  business: Business.COMMERCIAL,
  brand: Brand.QOV,
  memberUnit: MemberUnit.LARGE_GROUP,
  planName: 'Choice PPO 1500',
  groupId: 'G20418',
  address: { street: '92 Alder Court', city: 'Sacramento', state: 'CA', zipCode: '95814' },
};

const tolva = {
  ...subscriber,
  business: Business.TOLVA,
  state: TolvaStateCode.TX,
  planCode: PlanCode.TXMCD_STAR,
  planName: 'STAR',
  groupId: 'TXMCD01',
  address: { street: '610 Live Oak Road', city: 'Austin', state: 'TX', zipCode: '78702' },
};

const namesake = {
  ...commercial,
  story: {
    en: 'One of two with this name and birthday: without an ID, the app has to ask for one',
    es: 'Comparte nombre y fecha de nacimiento con otra persona: sin un ID, la aplicación debe pedirlo',
  },
  firstName: 'Jordan',
  lastName: 'Lee',
  dateOfBirth: '1988-08-08',
};

export const newcomers: Newcomer[] = [
  {
    ...commercial,
    story: { en: 'Has just joined her employer’s plan', es: 'Acaba de inscribirse en el plan de su empleador' },
    mbrUid: 'c7501',
    hcid: 'QVA517203846',
    firstName: 'Asha',
    lastName: 'Verma',
    dateOfBirth: '1991-06-17',
    gender: 'F',
    email: 'asha.verma@example.com',
    phone: '9165550177',
  },
  {
    ...commercial,
    story: {
      en: 'His Medicaid plan has ended, and he joins his employer’s',
      es: 'Su plan de Medicaid terminó y se inscribe en el de su empleador',
    },
    mbrUid: 'c7504',
    hcid: 'QVA517204156',
    firstName: 'Hector',
    lastName: 'Salas',
    dateOfBirth: '1981-03-14',
    gender: 'M',
    email: 'hector.salas@example.com',
    phone: '5125550186',
    address: { street: '1907 Cedar Bend', city: 'Austin', state: 'TX', zipCode: '78702' },
  },
  { ...namesake, mbrUid: 'c7502', hcid: 'QVA517203911', gender: 'F', phone: '9165550121' },
  { ...namesake, mbrUid: 'c7503', hcid: 'QVA517204078', gender: 'M', phone: '9165550134' },
  {
    ...tolva,
    story: { en: 'New to Medicaid in Texas', es: 'Nueva en Medicaid en Texas' },
    mbrUid: 't7501',
    hcid: 'TLV271904653',
    firstName: 'Carla',
    lastName: 'Mendes',
    dateOfBirth: '1993-11-04',
    gender: 'F',
    email: 'carla.mendes@example.com',
    phone: '5125550152',
  },
  {
    ...tolva,
    story: {
      en: 'A child, for whom a parent or guardian registers',
      es: 'Un niño a quien registra su padre, madre, tutor o tutora',
    },
    mbrUid: 't7502',
    hcid: 'TLV271904788',
    firstName: 'Eli',
    lastName: 'Warren',
    dateOfBirth: bornYearsAgo(7),
    gender: 'M',
    phone: '5125550168',
  },
];
