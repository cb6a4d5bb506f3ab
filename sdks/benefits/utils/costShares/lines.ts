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

const isDeductibleOf = (level: string) => (line: CostShareLine) =>
  line.coverageLevel === level &&
  isOfType(line, Benefits.BenefitCode.DEDUCTIBLE, Benefits.BenefitCode.UP_FRONT_DEDUCTIBLE);

export const isIndividual = isDeductibleOf('individual');
const isFamily = isDeductibleOf('family');

export const isNotCovered = (line: CostShareLine, { labels }: CostShareDisplayValues) =>
  isOfType(line, labels.NOT_COVERED, Benefits.CostShareValues.NOT_COVERED);

/** Whether the line costs the member nothing. */
export function isValidCostShare(line: CostShareLine, { coveredInFull, labels }: CostShareDisplayValues): boolean {
  return isOfType(line, labels.COINSURANCE) ? line.value === coveredInFull : ['0', ''].includes(line.valueNumeric);
}

function getCostShareDisplayValue(
  line: CostShareLine,
  raw: WireCostShare,
  { costShareDisplayValues, units }: CostShareContent,
) {
  const isCoinsurance = isOfType(line, costShareDisplayValues.labels.COINSURANCE);
  if (isCoinsurance && readAmount(raw.value || 0) === 0) {
    return { baseValue: '', value: costShareDisplayValues.coveredInFull, valueNumeric: '' };
  }
  return {
    baseValue: isCoinsurance ? formatBenefit(raw.baseValue, raw.unit, units) : '',
    value: formatBenefit(raw.value, raw.unit, units),
    valueNumeric: raw.value ?? '',
  };
}

function setCostShareDisplayLabel(
  line: CostShareLine,
  raw: WireCostShare,
  { costShareDisplayValues, units }: CostShareContent,
) {
  const { typeNames } = costShareDisplayValues;
  const name =
    getValueFromContent(`${line.coverageLevel} ${line.type}`, typeNames) ??
    getLabelFromContent(line.type, typeNames, raw.desc ?? capitalize(line.type));
  return formatLabel(name, { value: formatBenefit(raw.value, raw.unit, units) });
}

function getCostShareSuffixValue(line: CostShareLine, raw: WireCostShare, { labels }: CostShareDisplayValues): string {
  if (isFamily(line) && raw.unit?.toLowerCase().includes('occurrence')) return labels.familyDedRequiresSuffix;
  const hasPeriod = isOfType(line, labels.SERVICE_DEDUCTIBLE, labels.SERVICE_DEDUCTIBLE_MAX, labels.COPAYMENT);
  return hasPeriod ? (raw.periodDesc ?? '') : '';
}

function getCostShareSortValue(line: CostShareLine, { labels }: CostShareDisplayValues): number {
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
  if (!line.type && !line.coverageLevel) return { ...line, type: displayValues.labels.NOT_COVERED };
  return {
    ...line,
    ...getCostShareDisplayValue(line, raw, content),
    label: setCostShareDisplayLabel(line, raw, content),
    sortValue: getCostShareSortValue(line, displayValues),
    suffix: getCostShareSuffixValue(line, raw, displayValues),
  };
}

const joinWords = (...words: string[]) => words.filter(Boolean).join(' ');

function buildCostShareDisplayValue(line: CostShareLine, displayValues: CostShareDisplayValues) {
  const { coveredInFull, coveredYourPlan, labels, notCovered } = displayValues;
  if (isNotCovered(line, displayValues)) return { displayValue: notCovered, value: notCovered };
  if (isOfType(line, labels.COINSURANCE) && line.value === coveredInFull) {
    return { displayValue: line.isSurnelDentalOutOfNetworkCovered ? coveredYourPlan : coveredInFull };
  }
  if (isOfType(line, labels.COPAY_MAX, labels.COINSURANCE, labels.DOLLAR_LIMIT)) return { displayValue: line.label };
  return { displayValue: joinWords(line.label, line.value, line.suffix) };
}

/** A finished line. `fields` names its network, and whatever else only the caller knows. */
export function formatCostShareDetails(
  raw: WireCostShare,
  fields: Partial<CostShareLine>,
  content: CostShareContent,
): CostShareLine {
  const line = {
    ...formatCostShare(raw, content),
    ...fields,
    periodDescription: raw.periodDesc ?? '',
    rangeMaximum: raw.rangeMax ?? '',
    rangeMinimum: raw.rangeMin ?? '',
  };
  return { ...line, ...buildCostShareDisplayValue(line, content.costShareDisplayValues) };
}

/** The short text of a line in a table cell. Types that the table leaves out give nothing. */
export function getCostShareContent(line: CostShareLine, displayValues: CostShareDisplayValues): string | undefined {
  const { BenefitCode, CostShareContentType } = Benefits;
  const { label, value } = line;
  const texts = {
    [BenefitCode.COINSURANCE]: value === displayValues.coveredInFull ? value : label,
    [BenefitCode.COPAYMENT]: joinWords(label, value, line.periodDescription),
    [BenefitCode.COPAYMENT_MAXIMUM]: joinWords(label, value),
    [BenefitCode.DEDUCTIBLE]: joinWords(label, value),
    [BenefitCode.UP_FRONT_DEDUCTIBLE]: joinWords(label, value),
    [CostShareContentType.EMPTY]: '-',
    [CostShareContentType.NOT_COVERED]: line.displayValue,
  };
  return getValueFromContent(line.type, texts);
}
