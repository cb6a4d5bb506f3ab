/*
 * Turns one raw cost share from the back end into a line ready for display. formatCostShareDetails
 * drives the work: formatCostShare cleans the type and level, then derives value, label, rank and
 * suffix from them, the caller's fields are laid over that, and the display text is built last
 * from the merged line. The predicates in between tell lines apart by type, level and value, and
 * are shared with the code that groups lines by visit range. Types are compared with labels from
 * the content, so the content decides what is recognised.
 */
import { capitalize, formatLabel, readAmount } from '@core/format';
import { Benefits } from '@core/models';

import type { CostShareContent, CostShareDisplayValues } from '../../content';
import type { CostShareLine } from '../../services/types';
import type { WireCostShare } from '../../services/wire';
import { areEqualStrings, getLabelFromContent, getValueFromContent } from './lookups';
import { formatBenefit } from './values';

/** Lines are shown in ascending rank. */
export const CostShareValue = {
  COPAYMENT_VALUE: 0,
  COPAY_MAX_VALUE: 1,
  COINSURANCE_VALUE: 2,
  SERVICE_DEDUCTIBLE_VALUE: 3,
  SERVICE_DEDUCTIBLE_MAX_VALUE: 4,
  INDIVIDUAL_VALUE: 5,
  FAMILY_VALUE: 6,
  NON_CONTRACTING_PENALTY_VALUE: 7,
  SERVICE_OUT_OF_POCKET_VALUE: 8,
  OTHER_VALUE: 9,
};

/**
 * Lower than the rank of a copay, so a line that keeps it sorts first. A typed line that matches
 * no rank gets OTHER_VALUE instead and sorts last.
 */
const UNRANKED = -99;

export function blankLine(): CostShareLine {
  return {
    baseValue: '',
    coverageLevel: '',
    displayValue: '',
    label: '',
    networkDescription: '',
    networkId: '',
    periodDescription: '',
    prefix: '',
    rangeMaximum: '',
    rangeMinimum: '',
    sortValue: UNRANKED,
    suffix: '',
    type: '',
    value: '',
    valueNumeric: '',
  };
}

export const isOfType = (line: CostShareLine, ...types: string[]) =>
  types.some((type) => areEqualStrings(line.type, type));

/** Whether the line is an amount that the member pays, as opposed to a word or a 0. */
export const isAmount = ({ valueNumeric }: CostShareLine) => (readAmount(valueNumeric) ?? 0) > 0;

/** Whether the line is a copay that the member pays. Without its amount it may be any. */
export const isCopay = (line: CostShareLine, { labels }: CostShareDisplayValues) =>
  isOfType(line, labels.COPAYMENT) && (isAmount(line) || !line.value);

const { DEDUCTIBLE, SERVICE_DEDUCTIBLE, UP_FRONT_DEDUCTIBLE } = Benefits.BenefitCode;

export const isDeductible = (line: CostShareLine) =>
  isOfType(line, DEDUCTIBLE, SERVICE_DEDUCTIBLE, UP_FRONT_DEDUCTIBLE);

/**
 * The level is compared exactly, which works because formatCostShare trims and lowercases it
 * first. Service deductibles do not count here, although isDeductible accepts them.
 */
const isDeductibleOf = (level: string) => (line: CostShareLine) =>
  line.coverageLevel === level && isOfType(line, DEDUCTIBLE, UP_FRONT_DEDUCTIBLE);

export const isIndividual = isDeductibleOf('individual');
const isFamily = isDeductibleOf('family');

export const isCoveredInFull = (line: CostShareLine, { coveredInFull, labels }: CostShareDisplayValues) =>
  isOfType(line, labels.COINSURANCE) && line.value === coveredInFull;

export const isNotCovered = (line: CostShareLine, { labels }: CostShareDisplayValues) =>
  isOfType(line, labels.NOT_COVERED, Benefits.CostShareValues.NOT_COVERED);

/** Whether the line costs the member nothing. */
export function isValidCostShare(line: CostShareLine, displayValues: CostShareDisplayValues): boolean {
  // Coinsurance is judged by its text, since a share of nothing has had its number replaced by an
  // empty string. A line that is not covered has an empty number too and passes here, so callers
  // that mean real cover must also ask isNotCovered.
  return isOfType(line, displayValues.labels.COINSURANCE)
    ? isCoveredInFull(line, displayValues)
    : ['0', ''].includes(line.valueNumeric);
}

function getCostShareDisplayValue(
  line: CostShareLine,
  raw: WireCostShare,
  { costShareDisplayValues, units }: CostShareContent,
) {
  const isCoinsurance = isOfType(line, costShareDisplayValues.labels.COINSURANCE);
  // A coinsurance of 0 or of an empty string means that the member pays no share. The
  // covered-in-full text stored as the value is what isCoveredInFull later looks for, so both must
  // use the same content entry.
  if (isCoinsurance && (raw.value === '' || readAmount(raw.value) === 0)) {
    return { baseValue: '', value: costShareDisplayValues.coveredInFull, valueNumeric: '' };
  }
  // A copay of "25" in dollars gives the value "$25" and the number "25". A word that holds no
  // amount is kept in both, and a missing value leaves both empty.
  return {
    baseValue: isCoinsurance ? formatBenefit(raw.baseValue, raw.unit, units) : '',
    value: formatBenefit(raw.value, raw.unit, units),
    valueNumeric: String(readAmount(raw.value) ?? raw.value ?? ''),
  };
}

function setCostShareDisplayLabel(
  line: CostShareLine,
  raw: WireCostShare,
  { costShareDisplayValues, units }: CostShareContent,
) {
  const { coinsurance, labels, typeNames } = costShareDisplayValues;
  const value = formatBenefit(raw.value, raw.unit, units);
  if (!value && isOfType(line, labels.COINSURANCE)) return coinsurance;
  // The most specific name wins: first level and type together, such as "individual deductible",
  // then the type alone, then the back end's description, then the capitalised type. Without a
  // level the first key starts with a space, which the lookup trims away.
  const name =
    getValueFromContent(`${line.coverageLevel} ${line.type}`, typeNames) ??
    getLabelFromContent(line.type, typeNames, raw.desc ?? capitalize(line.type));
  return formatLabel(name, { value });
}

/** What a cost holds for, such as "per admission, up to $250". */
function getCostShareSuffixValue(
  line: CostShareLine,
  { coinsuranceMax, periodDesc, unit }: WireCostShare,
  { costShareDisplayValues: { labels, upTo }, units }: CostShareContent,
): string {
  // A family deductible counted per occurrence gets this fixed text alone, without period or
  // limit.
  if (isFamily(line) && unit?.toLowerCase().includes('occurrence')) return labels.familyDedRequiresSuffix;
  // The maximum is mentioned for coinsurance alone, and only above 0. Otherwise `limit` is false
  // or empty and the filter drops it, so no stray comma appears.
  const isLimited = isOfType(line, labels.COINSURANCE) && (readAmount(coinsuranceMax) ?? 0) > 0;
  const limit = isLimited && formatLabel(upTo, { value: formatBenefit(coinsuranceMax, 'dollar', units) });
  return [periodDesc, limit].filter(Boolean).join(', ');
}

function getCostShareSortValue(line: CostShareLine, { labels }: CostShareDisplayValues): number {
  // The first rank that holds is taken, so the order of this list settles ties. A service
  // deductible is tested before the individual and family ones.
  const ranks: [boolean, number][] = [
    [isOfType(line, labels.COINSURANCE), CostShareValue.COINSURANCE_VALUE],
    [isOfType(line, labels.COPAYMENT), CostShareValue.COPAYMENT_VALUE],
    [isOfType(line, labels.COPAY_MAX), CostShareValue.COPAY_MAX_VALUE],
    [isOfType(line, labels.SERVICE_DEDUCTIBLE), CostShareValue.SERVICE_DEDUCTIBLE_VALUE],
    [isOfType(line, labels.SERVICE_DEDUCTIBLE_MAX), CostShareValue.SERVICE_DEDUCTIBLE_MAX_VALUE],
    [isIndividual(line), CostShareValue.INDIVIDUAL_VALUE],
    [isFamily(line), CostShareValue.FAMILY_VALUE],
    [isOfType(line, labels.NON_CONTRACTING_PENALTY), CostShareValue.NON_CONTRACTING_PENALTY_VALUE],
    [isOfType(line, labels.SRVC_OUT_OF_POCKET), CostShareValue.SERVICE_OUT_OF_POCKET_VALUE],
  ];
  return ranks.find(([holds]) => holds)?.[1] ?? CostShareValue.OTHER_VALUE;
}

function formatCostShare(raw: WireCostShare, content: CostShareContent): CostShareLine {
  const displayValues = content.costShareDisplayValues;
  const line = {
    ...blankLine(),
    coverageLevel: raw.coverageLevel?.trim().toLowerCase() ?? '',
    type: raw.type?.trim().toLowerCase() ?? '',
  };
  // With neither type nor level there is nothing to name or rank. The line becomes a "not covered"
  // one and keeps the blank fields, including the unranked sort value.
  if (!line.type && !line.coverageLevel) return { ...line, type: displayValues.labels.NOT_COVERED };
  return {
    ...line,
    ...getCostShareDisplayValue(line, raw, content),
    label: setCostShareDisplayLabel(line, raw, content),
    sortValue: getCostShareSortValue(line, displayValues),
    suffix: getCostShareSuffixValue(line, raw, content),
  };
}

const joinWords = (...words: string[]) => words.filter(Boolean).join(' ');

/**
 * Returns just the fields to override. The value is replaced for a line that is not covered, and
 * otherwise stays as it was.
 */
function buildCostShareDisplayValue(line: CostShareLine, displayValues: CostShareDisplayValues) {
  const { coveredInFull, coveredYourPlan, labels, notCovered } = displayValues;
  if (isNotCovered(line, displayValues)) return { displayValue: notCovered, value: notCovered };
  if (isCoveredInFull(line, displayValues)) {
    // The flag is not set by formatCostShare, so it has to arrive through the caller's `fields`.
    const cover = line.isSurnelDentalOutOfNetworkCovered ? coveredYourPlan : coveredInFull;
    return { displayValue: joinWords(cover, line.suffix) };
  }
  // These types show their label without a separate value, unlike the general case at the end,
  // which appends it.
  if (isOfType(line, labels.COPAY_MAX, labels.COINSURANCE, labels.DOLLAR_LIMIT)) {
    return { displayValue: joinWords(line.label, line.suffix) };
  }
  // A copay without its amount says nothing.
  if (isOfType(line, labels.COPAYMENT) && !line.value) return { displayValue: '' };
  return { displayValue: joinWords(line.label, line.value, line.suffix) };
}

/** A finished line. `fields` names its network, and whatever else only the caller knows. */
export function formatCostShareDetails(
  raw: WireCostShare,
  fields: Partial<CostShareLine>,
  content: CostShareContent,
): CostShareLine {
  // The order of the spreads matters: `fields` overrides what was formatted, but period and range
  // are always taken from the raw cost share.
  const line = {
    ...formatCostShare(raw, content),
    ...fields,
    periodDescription: raw.periodDesc ?? '',
    rangeMaximum: raw.rangeMax ?? '',
    rangeMinimum: raw.rangeMin ?? '',
  };
  // Built from the merged line, so that the caller's fields can still change the wording.
  return { ...line, ...buildCostShareDisplayValue(line, content.costShareDisplayValues) };
}

/** The text of a line in a table cell. */
export const getCostShareContent = (line: CostShareLine) =>
  line.type === Benefits.CostShareContentType.EMPTY ? '-' : line.displayValue;
