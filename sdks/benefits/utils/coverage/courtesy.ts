/*
 * Turns one selected coverage into a set of booleans, where a coverage code is checked together
 * with a vendor match, the contract's source system or its suppress indicators. isShownElsewhere
 * reduces that set to a single answer, so a flag added to the returned object counts there as
 * well.
 */
import { Benefits } from '@core/models';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { HARVEX_SRCSYSTEM_ID } from '../../services/types';
import { hasVendor } from './classification';
import { displaySurnelCourtesyLink, hasDentalVendor, hasSuppressIndicators } from './dentalIndicators';

const { DENTAL, VISION } = Benefits.CoverageTypeCode;
const { DENTAQUEST, EYEQUEST, SUPERIOR, SURNEL, WDS } = Benefits.VendorName;

/** Which notices stand in for benefits that the app cannot show itself. */
export function getCourtesyParts({ benefitCoverage, coverageCode, coveragePeriods, planSummary }: SelectedCoverage) {
  const isDental = coverageCode === DENTAL;
  // The helper answers true when the contract has no suppress indicator, hence the negation. A
  // suppressed dental coverage gets the unavailable message and loses the Surnel links.
  const isSuppressed = !hasSuppressIndicators(coveragePeriods, planSummary.contractUid);
  const hasDental = (vendor: Benefits.VendorName) => isDental && hasDentalVendor(vendor, benefitCoverage);
  const hasVision = (vendor: Benefits.VendorName) =>
    coverageCode === VISION && hasVendor(VISION, vendor, benefitCoverage);

  return {
    showDentaQuestContent: hasDental(DENTAQUEST),
    showDentalUnavailableMessage: isDental && isSuppressed,
    showEyequestLink: hasVision(EYEQUEST),
    showSuperiorVisionContent: hasVision(SUPERIOR) && planSummary.sourceSystem === HARVEX_SRCSYSTEM_ID,
    showSurnelDentalLinks:
      hasDental(SURNEL) && !hasDental(WDS) && !isSuppressed && displaySurnelCourtesyLink(coveragePeriods),
  };
}

export const isShownElsewhere = (coverage: SelectedCoverage) =>
  Object.values(getCourtesyParts(coverage)).includes(true);
