import type { Address, IdCard } from '@core/models';
import type { ServiceContext, ServiceState } from '@core/service';

import type { IDCardFeatures } from '../contract';

export interface TransientData {
  coverageTypes: string[];
  group: string;
  identificationNumber: string;
  jaaEnabled?: boolean;
  plan?: string;
  rxBin?: string;
  rxGroup?: string;
  rxPCN?: string;
}

/** What is known of a card before its faces have been fetched. */
export interface CardData {
  effectiveDate?: string;
  firstName: string;
  futureActive?: boolean;
  lastName: string;
  /** A `LevelOfIdCards` code, which may carry blanks. */
  levelOfCards?: string;
  mbrUid: string;
}

export interface CardRequest extends CardData {
  cardId: string;
}

export interface IDCard extends CardData {
  /** The faces are data URLs, empty where there is none. */
  back: string;
  front: string;
  id: string;
  jaaSuppressIndicator?: IdCard.JAASuppressIndicator;
  /** As printed on the card, where each member has a number of their own. */
  memberNumber?: string;
  notAvailableForDownload?: boolean;
  /** Shown as a table in place of the faces. */
  transientData?: TransientData;
  type: IdCard.CardType;
}

export interface CardHolder {
  dateOfBirth?: string;
  firstName: string;
  lastName: string;
}

export interface MemberCardSet extends CardHolder {
  idCards: IDCard[];
}

/** By member id. */
export type MemberIdCards = Record<string, MemberCardSet | undefined>;

export interface CardSelection {
  activeIdCardIndex: number;
  memberIdCards: MemberIdCards;
  selectedMemberId: string;
}

export type IDCardServiceContext = ServiceContext<unknown, IDCardFeatures, CardSelection & ServiceState>;

export interface EmailRequest {
  emailAddress: string[];
  idCardUid: string;
  subjectText?: string;
}

export interface FaxRequest {
  idCardUid: string;
  /** `recipientNumber` is the name on the cover sheet. */
  recipient: { faxNumber: string; recipientNumber: string }[];
}

export interface MailRequest {
  address?: Address & { streetAddress3?: string; type: string; zipCodeSuffix?: string };
  idCardUid: string;
}

export interface EmailUnavailableRequest {
  email: string;
  mcid: string;
}
