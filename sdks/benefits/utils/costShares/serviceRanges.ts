/*
 * Groups the cost shares of a situation into visit ranges, and within each range by network.
 * formatSituation makes two passes: the first collects the distinct ranges and places each line in
 * those it overlaps, the second sorts and tidies each network's lines and brings in copays that
 * were listed under other visits. The networkView map is the working state of the first pass, and
 * networkListData is the finished result. transformBenefitsServiceRanges then takes such ranges
 * and sorts their networks into in-network and out-of-network columns.
 */
import { Benefits } from '@core/models';
import { removeDuplicates } from '@core/utils';

import type { CostShareContent, CostShareDisplayValues } from '../../content';
import type { CostShareLine, FormattedSituation, NetworkEntry, RangeBounds, ServiceRange } from '../../services/types';
import type { WireCostShare, WireSituation } from '../../services/wire';
import {
  blankLine,
  formatCostShareDetails,
  isAmount,
  isCopay,
  isCoveredInFull,
  isDeductible,
  isIndividual,
  isNotCovered,
  isOfType,
  isValidCostShare,
} from './lines';
import { getLabelFromContent, isValidStringOrNumber } from './lookups';

const { IN_NETWORK, OUT_NETWORK } = Benefits.NetworkType;

function initializeNetwork(fields: Partial<NetworkEntry>): NetworkEntry {
  return {
    costShares: [],
    description: '',
    fullyCovered: false,
    individualDeductible: false,
    networkId: '',
    networkType: '',
    serviceDeductible: false,
    ...fields,
  };
}

/**
 * Bounds can be strings, as on a line, or numbers, as on a range. A missing one leaves that side
 * open.
 */
const min = ({ rangeMinimum }: RangeBounds) =>
  isValidStringOrNumber(rangeMinimum) ? Number(rangeMinimum) : Number.MIN_VALUE;
const max = ({ rangeMaximum }: RangeBounds) =>
  isValidStringOrNumber(rangeMaximum) ? Number(rangeMaximum) : Number.MAX_VALUE;

/**
 * Bounds are inclusive: visits 1 to 3 meet a range that starts at 3, but not one that starts at 4.
 */
const doRangesIntersect = (a: RangeBounds, b: RangeBounds) => max(a) >= min(b) && min(a) <= max(b);

function setServiceRangeDescription({ rangeMaximum: max, rangeMinimum: min }: RangeBounds, unit = ''): string {
  // Gives "1-3 visits", "4+ visits" or "5- visits" for a range with both bounds, a lower one or an
  // upper one, and nothing without bounds.
  if (min === '') return max === '' ? '' : `${max}- ${unit}`;
  return max === '' ? `${min}+ ${unit}` : `${min}-${max} ${unit}`;
}

function getServiceRangeFromCostShare(raw: WireCostShare): ServiceRange {
  // An absent bound stays an empty string instead of becoming 0, because the description and the
  // overlap test both treat an empty string as "no bound".
  const bound = (text: unknown) => (typeof text === 'string' && text !== '' ? Number(text) : '');
  const bounds = { rangeMaximum: bound(raw.rangeMax), rangeMinimum: bound(raw.rangeMin) };
  return {
    ...bounds,
    networkListData: [],
    networkView: new Map(),
    rangeDescription: setServiceRangeDescription(bounds, raw.rangeUnitDesc),
  };
}

function addServiceRangeToListOfUniqueServiceRanges(range: ServiceRange, ranges: ServiceRange[]): void {
  const isSame = (other: RangeBounds) =>
    other.rangeMinimum === range.rangeMinimum && other.rangeMaximum === range.rangeMaximum;
  if (!ranges.some(isSame)) ranges.push(range);
}

function addCostShareIntoServiceRange(ranges: ServiceRange[], line: CostShareLine): void {
  const { networkDescription: description, networkId } = line;
  for (const { networkView } of ranges.filter((range) => doRangesIntersect(line, range))) {
    // The network's entry is created when its first line arrives, so a range lists just the
    // networks that have a line in it, in the order of their arrival.
    const network = networkView.get(networkId) ?? initializeNetwork({ description, networkId });
    // A copy, since the rollover rewrites the lines of one range only.
    network.costShares.push({ ...line });
    networkView.set(networkId, network);
  }
}

/** Beside a copay nothing is covered in full, and after a deductible only what follows it. */
function qualifyFullCover(lines: CostShareLine[], displayValues: CostShareDisplayValues): CostShareLine[] {
  const { coveredAfterDeductible, coveredInFull, labels } = displayValues;
  const isFull = (line: CostShareLine) => isCoveredInFull(line, displayValues);
  // Coinsurance that is not covered in full means that the full cover belongs to certain visits.
  // It then stays beside the copay instead of being dropped as a contradiction.
  const hasOwnVisits = lines.some((line) => isOfType(line, labels.COINSURANCE) && !isFull(line));
  if (!hasOwnVisits && lines.some((line) => isCopay(line, displayValues))) {
    return lines.filter((line) => !isFull(line));
  }
  // Only a deductible with an amount above 0 changes the wording. One of 0 leaves the lines as
  // they are.
  if (!lines.filter(isAmount).some(isDeductible)) return lines;
  const afterDeductible = lines
    .filter(isFull)
    .map((line) => ({ ...line, displayValue: line.displayValue.replace(coveredInFull, coveredAfterDeductible) }));
  // The reworded lines go last, which overrides the sorting: coinsurance ranks before a service
  // deductible, yet "after deductible" has to follow it.
  return [...lines.filter((line) => !isFull(line)), ...afterDeductible];
}

function finishNetwork(network: NetworkEntry, displayValues: CostShareDisplayValues): NetworkEntry {
  // Lines with the same text but different visits are kept, since the range is part of the key.
  const lines = removeDuplicates(network.costShares, (line) =>
    [line.displayValue, line.rangeMinimum, line.rangeMaximum].join(),
  );
  // The flags are read from all distinct lines, including any full cover that qualifyFullCover
  // leaves out. Sorting comes before qualifying, because that step places some lines at the end on
  // purpose.
  return {
    ...network,
    costShares: qualifyFullCover(
      lines.sort((a, b) => a.sortValue - b.sortValue),
      displayValues,
    ),
    fullyCovered: lines.every((line) => isValidCostShare(line, displayValues) && !isNotCovered(line, displayValues)),
    individualDeductible: lines.some(isIndividual),
    serviceDeductible: lines.some((line) => isOfType(line, displayValues.labels.SERVICE_DEDUCTIBLE)),
  };
}

/** What early visits cost that seem covered in full, if a copay holds for them that is listed under others. */
function withCopayOfAllVisits(
  network: NetworkEntry,
  range: ServiceRange,
  copays: CostShareLine[],
  displayValues: CostShareDisplayValues,
): NetworkEntry {
  // These visits can have a line of their own that says so.
  const isWithoutCopay = network.costShares.some(
    (line) => isOfType(line, displayValues.labels.COPAYMENT) && !isCopay(line, displayValues),
  );
  // From a later visit on, there may be none.
  const copay =
    !isWithoutCopay &&
    range.rangeMaximum !== '' &&
    copays.find((line) => line.networkId === network.networkId && min(line) <= min(range) && max(line) >= max(range));
  if (!copay) return network;
  // Each line that is covered in full gives way to the copay. Two such lines would then show the
  // copay twice, so equal texts are merged.
  return {
    ...network,
    costShares: removeDuplicates(
      network.costShares.map((line) => (isCoveredInFull(line, displayValues) ? copay : line)),
      ({ displayValue }) => displayValue,
    ),
  };
}

/** Groups a situation's cost shares by visit range and network. A line reaches the ranges known when it is placed. */
export function formatSituation(
  situation: WireSituation,
  content: CostShareContent,
  extraFields?: (raw: WireCostShare) => Partial<CostShareLine>,
): FormattedSituation {
  const displayValues = content.costShareDisplayValues;
  const ranges: ServiceRange[] = [];
  const copays: CostShareLine[] = [];
  for (const { cd, costShares = [], desc } of situation.networks ?? []) {
    const network = { networkDescription: getLabelFromContent(cd, content.networksContent, desc), networkId: cd };
    for (const raw of costShares) {
      // The line's own range has to be in the list before the line is placed, or it could end up
      // in no range at all.
      addServiceRangeToListOfUniqueServiceRanges(getServiceRangeFromCostShare(raw), ranges);
      const line = formatCostShareDetails(raw, { ...network, ...extraFields?.(raw) }, content);
      addCostShareIntoServiceRange(ranges, line);
      // Suppose a copay without a range comes first, and coinsurance for visits 1-3 after it.
      // Range 1-3 did not exist when the copay was placed, so the copay is remembered here for the
      // second pass.
      if (isCopay(line, displayValues)) copays.push(line);
    }
  }
  // Runs after all networks have been read, since a copay found late can still apply to an early
  // range.
  for (const range of ranges) {
    range.networkListData = [...range.networkView.values()].map((network) =>
      withCopayOfAllVisits(finishNetwork(network, displayValues), range, copays, displayValues),
    );
  }
  return { description: situation.desc, serviceRanges: ranges };
}

function transformNetworkListData(networks: NetworkEntry[]): NetworkEntry[] {
  const [only] = networks;
  // Only a lone network gets a counterpart. An empty list, or one with several networks, is
  // returned as it is.
  if (!only || networks.length > 1) return networks;
  const networkType = only.networkType === IN_NETWORK ? OUT_NETWORK : IN_NETWORK;
  // The second line is of the type that getCostShareContent shows as a dash.
  const costShares = [blankLine(), { ...blankLine(), type: Benefits.CostShareContentType.EMPTY }];
  const filler = initializeNetwork({ costShares, description: networkType, networkType });
  return networkType === OUT_NETWORK ? [only, filler] : [filler, only];
}

/** Gives every range an in-network and an out-of-network column. */
export function transformBenefitsServiceRanges(ranges: ServiceRange[]): ServiceRange[] {
  // A network counts as in-network unless its code is listed as out-of-network, so an unknown code
  // lands in the in-network column.
  const classify = (network: NetworkEntry) => ({
    ...network,
    networkType: Benefits.outOfNetworkCodes.has(network.networkId) ? OUT_NETWORK : IN_NETWORK,
  });
  return ranges.map((range) => ({
    ...range,
    networkListData: transformNetworkListData(range.networkListData.map(classify)),
  }));
}
