/*
 * Translates coverage type codes into what the screens and analytics need: icons, the entries of a
 * coverage picker and a state tag. Two tables hold the knowledge, one of icon rows and one of
 * tags, and the functions look codes up in them. A code that a table lacks is logged as a warning
 * instead of throwing, so a new code needs an entry in both to be fully supported.
 */
import { Benefits, Icon } from '@core/models';
import { consoleLog } from '@core/utils';

import type { BenefitsContent } from '../../content';
import { type BenefitCoverage, BENEFITS_TAGS } from '../../contract';
import { hasSpecifiedDiseaseCoverage } from './classification';

type Code = Benefits.CoverageTypeCode;

const Type = Benefits.CoverageTypeCode;
const { STATES } = BENEFITS_TAGS;

/**
 * Codes in one row share its two icons. The first row that lists a code wins, so a code repeated
 * further down would have no effect there.
 */
const iconRows: [codes: Code[], primary: Icon, secondary: Icon][] = [
  [[Type.MEDICAL, Type.SUPPLEMENT], Icon.HEART_HEALTH, Icon.STETHOSCOPE],
  [[Type.PHARMACY], Icon.MORTAR_AND_PESTLE, Icon.RX_PILL_BOTTLE],
  [[Type.DENTAL], Icon.TOOTH, Icon.TOOTHBRUSH],
  [[Type.VISION], Icon.EYE, Icon.GLASSES],
  [[Type.LIFE], Icon.TRUST, Icon.FAMILY],
  [
    [Type.ACCIDENTAL_DEATH_AND_DISMEMBERMENT, Type.SUPPLEMENTAL_ACCIDENTAL_DEATH_AND_DISMEMBERMENT],
    Icon.SICK,
    Icon.ACCIDENT,
  ],
  [
    [
      Type.DISABILITY,
      Type.LONG_TERM_DISABILITY,
      Type.SHORT_TERM_DISABILITY,
      Type.VOLUNTARY_LONG_TERM_DISABILITY,
      Type.VOLUNTARY_SHORT_TERM_DISABILITY,
    ],
    Icon.WHEELCHAIR,
    Icon.DISABILITY,
  ],
  [[Type.EMPLOYEE_ASSISTANCE_PROGRAM], Icon.HANDSHAKE_HEART, Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT],
  [[Type.SUPPLEMENTAL], Icon.SUPPLEMENTAL_HEALTH, Icon.SUPPLEMENTAL_HEALTH],
  [
    [Type.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS, Type.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS_EMPLOYEE],
    Icon.SUPPLEMENTAL_HEALTH,
    Icon.HEART_MONITOR,
  ],
  [
    [Type.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY, Type.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY_EMPLOYEE],
    Icon.SUPPLEMENTAL_HEALTH,
    Icon.HOSPITAL_3,
  ],
  [
    [Type.SUPPLEMENTAL_HEALTH_ACCIDENTAL, Type.SUPPLEMENTAL_HEALTH_ACCIDENTAL_EMPLOYEE],
    Icon.SUPPLEMENTAL_HEALTH,
    Icon.ACCIDENT,
  ],
];

/**
 * Both getters come through here, so an unknown code warns on each lookup and gets LOYALTY as
 * primary and OK as secondary icon.
 */
function iconsOf(code: Code) {
  const row = iconRows.find(([codes]) => codes.includes(code));
  if (!row) consoleLog.warn(`returning default icon when new coverage code ${code} occurs`);
  return { primary: row?.[1] ?? Icon.LOYALTY, secondary: row?.[2] ?? Icon.OK };
}

export const getPrimaryIconNameForCoverageCode = (code: Code) => iconsOf(code).primary;
const getSecondaryIconNameForCoverageCode = (code: Code) => iconsOf(code).secondary;

/**
 * Keeps the order of the coverage types and uses the secondary icon. The specified disease label
 * is added after a slash only when content is passed; without it the plain name stands even for
 * such coverage.
 */
export function getCoverageTypes({ coverageTypes }: Pick<BenefitCoverage, 'coverageTypes'>, content?: BenefitsContent) {
  return coverageTypes.map((coverageType) => {
    const { code, name } = coverageType.coverageInfo;
    return {
      iconName: getSecondaryIconNameForCoverageCode(code),
      label:
        content && hasSpecifiedDiseaseCoverage(coverageType)
          ? `${name} / ${content.benefitSummary.specifiedDiseaseLabel}`
          : name,
      value: code,
    };
  });
}

/**
 * Partial, because some codes with icons of their own, such as SUPPLEMENT, have no tag here and so
 * yield undefined.
 */
const stateTags: Partial<Record<Code, string>> = {
  [Type.DENTAL]: STATES.BENEFITS_SUMMARY_DENTAL,
  [Type.DISABILITY]: STATES.BENEFITS_SUMMARY_DISABILITY,
  [Type.EMPLOYEE_ASSISTANCE_PROGRAM]: STATES.BENEFITS_SUMMARY_EMPLOYEE_ASSISTANCE_PROGRAM,
  [Type.LIFE]: STATES.BENEFITS_SUMMARY_LIFE,
  [Type.LONG_TERM_DISABILITY]: STATES.BENEFITS_SUMMARY_LONG_TERM_DISABILITY,
  [Type.MEDICAL]: STATES.BENEFITS_SUMMARY_MEDICAL,
  [Type.PHARMACY]: STATES.BENEFITS_SUMMARY_PHARMACY,
  [Type.SHORT_TERM_DISABILITY]: STATES.BENEFITS_SUMMARY_SHORT_TERM_DISABILITY,
  [Type.VISION]: STATES.BENEFITS_SUMMARY_VISION,
  [Type.VOLUNTARY_LONG_TERM_DISABILITY]: STATES.BENEFITS_SUMMARY_VOLUNTARY_LONG_TERM_DISABILITY,
  [Type.VOLUNTARY_SHORT_TERM_DISABILITY]: STATES.BENEFITS_SUMMARY_VOLUNTARY_SHORT_TERM_DISABILITY,
};

export function getCoverageTypeAnalyticsTag(coverageTypesShown: string | string[], code: Code): string | undefined {
  // String() joins an array with commas, so ['A', 'B'] becomes 'A,B' and counts as embedded, as
  // does a string joined beforehand. One code or an empty array has no comma and falls through to
  // the lookup by code.
  if (String(coverageTypesShown).includes(',')) return STATES.BENEFITS_SUMMARY_EMBEDDED;
  if (!stateTags[code]) consoleLog.warn(`returning undefined when new coverage code ${code} occurs`);
  return stateTags[code];
}
