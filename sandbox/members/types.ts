import type { Brand, Business, MemberUnit, PlanCode, TolvaStateCode } from '@core/models';

export interface Person {
  /** The id in every member-scoped request. */
  mbrUid: string;
  /** The number printed on the ID card. */
  hcid: string;
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  gender: 'F' | 'M';
  relationship: 'subscriber' | 'spouse' | 'child';
}

/** What sets a member's story apart. Each feature's handlers decide what a trait means for their data. */
export type Trait =
  | 'assistant'
  | 'calledUs'
  | 'carveOuts'
  | 'contactUpdateDue'
  | 'emulated'
  | 'firstVisit'
  | 'inactive'
  | 'invited'
  | 'jointAgency'
  | 'medicare'
  | 'medicareSupplement'
  | 'movedToCommercial'
  | 'multiContract'
  | 'newCaregiver'
  | 'notified'
  | 'olderScreens'
  | 'partnerMedical'
  | 'planChange'
  | 'reattestationDue'
  | 'renewalDue'
  | 'retiree'
  | 'staticBenefits'
  | 'termsDue'
  | 'unprintedCard';

export interface Member extends Person {
  username: string;
  /** One line for the login page and the terminal. */
  story: { en: string; es: string };
  business: Business;
  /** Commercial only. */
  brand?: Brand;
  memberUnit?: MemberUnit;
  /** Tolva only. */
  state?: TolvaStateCode;
  planCode?: PlanCode;
  planName: string;
  groupId: string;
  email?: string;
  phone: string;
  address: { street: string; city: string; state: string; zipCode: string };
  dependents: Person[];
  traits: Trait[];
}

export interface Account extends Member {
  password: string;
  /** A locked or deleted account cannot sign in. */
  status: 'active' | 'locked' | 'deleted';
  wrongPasswords?: number;
  logins?: number;
  /** Flags that a test has forced on or off. */
  flagOverrides: Record<string, boolean>;
}
