/*
 * Defines the EOB types and ties each one to its feature flags, its screen and its summary
 * request. The landing page asks which types are enabled and draws a card for each.
 */
import type { Features } from '@core/features';

import { ClaimsFeatures, type EobSummaryRequest, Screen } from '../../contract';
import { summaryWindow } from '../../services/adapters/dates';

/** In the order of the cards. */
export enum EobCardType {
  MEDICAL = 'EOB_MEDICAL',
  DENTAL = 'EOB_DENTAL',
  VISION = 'EOB_VISION',
  PHARMACY = 'EOB_PHARMACY',
  CHIROPRACTIC = 'EOB_CHIROPRACTIC',
}

/**
 * The record type demands an entry for every card type. A type needs all of its flags enabled; an
 * empty list would make it always available.
 */
const eobCardToFeatureMap: Record<EobCardType, ClaimsFeatures[]> = {
  [EobCardType.CHIROPRACTIC]: [ClaimsFeatures.EOB_CHIROPRACTIC],
  [EobCardType.DENTAL]: [ClaimsFeatures.EOB_DENTAL],
  [EobCardType.MEDICAL]: [ClaimsFeatures.EOB_MEDICAL],
  [EobCardType.PHARMACY]: [ClaimsFeatures.EOB_PHARMACY],
  [EobCardType.VISION]: [ClaimsFeatures.EOB_VISION],
};

export const eobCardTypeToScreenMap = {
  [EobCardType.CHIROPRACTIC]: Screen.EOB_CHIROPRACTIC,
  [EobCardType.DENTAL]: Screen.EOB_DENTAL,
  [EobCardType.MEDICAL]: Screen.EOB_MEDICAL,
  [EobCardType.PHARMACY]: Screen.EOB_MEDICARE_PHARMACY,
  [EobCardType.VISION]: Screen.EOB_VISION,
} as const;

/** Pharmacy EOBs are on a web page, so their screen is no list and has no entry. */
export const eobScreenToEobCardTypeMap = {
  [Screen.EOB_CHIROPRACTIC]: EobCardType.CHIROPRACTIC,
  [Screen.EOB_DENTAL]: EobCardType.DENTAL,
  [Screen.EOB_MEDICAL]: EobCardType.MEDICAL,
  [Screen.EOB_VISION]: EobCardType.VISION,
} as const;

export type EobListScreen = keyof typeof eobScreenToEobCardTypeMap;

/**
 * Object.values returns the members as declared, so the enum and not the map sets the order.
 */
export function getAvailableCardTypes(features: Features<ClaimsFeatures>): EobCardType[] {
  return Object.values(EobCardType).filter((type) =>
    eobCardToFeatureMap[type].every((flag) => features.isEnabled(flag)),
  );
}

/** The EOBs of the two years that the claims lists cover. */
export function getEobSummaryRequest(type: EobCardType): EobSummaryRequest {
  // One call supplies both dates, so they belong to the same window.
  const { end, start } = summaryWindow();
  // The request takes the type without its prefix: EOB_MEDICAL becomes MEDICAL.
  return { eobType: type.replace('EOB_', ''), serviceEndDate: end, serviceStartDate: start };
}
