/*
 * Describes the ID card responses as they arrive, before they are turned into cards. A transient
 * record is a union of two shapes that share the holder's fields but have no common tag; only one
 * of them declares `idCardUid`, so code tells them apart by looking for that key. These are types
 * alone and check nothing at run time.
 */
import type { IdCard } from '@core/models';

import type { CardData } from './types';

export type CoverageTypeCd = { name?: string }[];

interface TransientHolder {
  effectiveDate?: string;
  firstName: string;
  groupId?: string;
  isTransientCardAndJaaMember?: boolean;
  jaaSuppressIndicator?: IdCard.JAASuppressIndicator;
  lastName: string;
  mbrUid?: string;
}

/** A card that has been issued, but has no pictures. */
interface TransientCardRecord extends TransientHolder {
  contractId?: string;
  coverageTypeCd?: CoverageTypeCd;
  idCardUid: string;
}

/** A member who has not been issued a card. */
interface MemberCardRecord extends TransientHolder {
  cardId?: string;
  coverage?: {
    coverageTypeCd?: CoverageTypeCd;
    prodCd?: string;
    rxDetails?: { rxBin?: string; rxGrp?: string; rxPcn?: string }[];
  }[];
}

export type TransientRecord = MemberCardRecord | TransientCardRecord;

export interface ActiveCardEntry extends CardData {
  idCardUid: string;
}

export interface ListedMember {
  firstName: string;
  /**
   * The names and the member id stand on the member, so a full `ActiveCardEntry` needs both levels
   * joined.
   */
  idCards?: Omit<ActiveCardEntry, 'firstName' | 'lastName' | 'mbrUid'>[];
  lastName: string;
  mbrUid?: string;
  transientCards?: TransientRecord[];
}

export interface ListCardsResponse {
  contracts: { member: ListedMember[] }[];
}

/** Base64 pictures. */
export interface CardImagesResponse {
  back?: string;
  front?: string;
}

/**
 * All fields are optional, so a reader has to allow for pictures, `transientData`, both or
 * neither.
 */
export interface TolvaCardsResponse extends CardImagesResponse {
  transientData?: { groupId?: string; hcId?: string; rxInfo?: { bin?: string; group?: string; pcn?: string } };
}

export interface TransientCardsResponse {
  /** `files` is base64, in the format that was asked for. */
  transientIdCards: { cardId: string; files: string; mbrUid: string }[];
}
