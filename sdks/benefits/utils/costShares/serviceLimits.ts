/*
 * Prepares a service limit for display: amounts with units, age range, network names, progress and
 * the situations that share the limit. getServiceLimit gathers the results, and the helpers above
 * it each work out one text or figure from the raw limit. Units are first reduced to a common key,
 * since that key decides whether an amount is shown as money, as time or as a plain count.
 */
import { formatCurrency, readAmount } from '@core/format';
import { parseFloatSafe } from '@core/models';
import { isDefined } from '@core/utils';

import type { CostShareContent } from '../../content';
import type { BenefitNode, ServiceLimit, ServiceLimitData, SharedSituation } from '../../services/types';
import { getLabelFromContent, getValueFromContent } from './lookups';
import { appendUnit, getPercentage } from './values';

/**
 * Stands for "no upper age", both when the maximum is missing and when the back end sends this
 * number or a higher one.
 */
const NO_AGE_LIMIT = 999;

const unitOf = ({ unitDescription = '' }: ServiceLimitData) => unitDescription.toLowerCase().replace(/\(s\)|\s/g, '');

/** "Visit(s)" and "Visits" are one unit. */
const unitKeyOf = (limit: ServiceLimitData) => unitOf(limit).replace(/s$/, '');

function getNetworkDisplayLabel(
  names: string[],
  { conjunction, prefix, seperator, suffix }: CostShareContent['networkJoiner'],
): string {
  // The conjunction goes before the last name and the separator between the earlier ones. A single
  // name gets no conjunction, and an empty list gives an empty string without prefix or suffix.
  const text = [names.slice(0, -1).join(seperator), names.at(-1)].filter(Boolean).join(conjunction);
  return text && prefix + text + suffix;
}

/** "12|30" in months is 30, or 12 months. */
function formatMonthsDays(
  [inUnit, count]: (number | undefined)[],
  unitKey: string,
  { alternative, units }: CostShareContent,
): string {
  return [count?.toString(), appendUnit(inUnit, unitKey, units)].filter(Boolean).join(alternative);
}

function formatDataField(
  limit: ServiceLimitData,
  field: 'accumulated' | 'limitValue' | 'remaining',
  content: CostShareContent,
) {
  const unitKey = unitKeyOf(limit);
  const text = String(limit[field] ?? '').trim();
  if (!text) return undefined;
  // A field can hold two amounts split by a bar. The first readable one is used, except for a time
  // limit's own value, which shows both.
  const amounts = text.split('|').map((part) => readAmount(part));
  const amount = amounts.find(isDefined);
  // Such as "Unlimited".
  if (amount === undefined) return text;
  if (unitKey === 'dollar') return formatCurrency(amount);
  if (unitKey !== 'month' && unitKey !== 'day') return appendUnit(amount, unitOf(limit), content.units);
  // What is used and left of a time limit is always counted in days.
  return field === 'limitValue'
    ? formatMonthsDays(amounts, unitKey, content)
    : appendUnit(amount, 'day', content.units);
}

function formatAgeRange(
  { maximumAge, minimumAge }: ServiceLimitData,
  labels: CostShareContent['ageRangeLabels'],
): string {
  const from = parseFloatSafe(minimumAge) ?? 0;
  const to = parseFloatSafe(maximumAge) ?? NO_AGE_LIMIT;
  // From 0 up to 0, or up to 999 and more, restricts nobody, so no text is shown.
  if (from === 0 && (to === 0 || to >= NO_AGE_LIMIT)) return '';

  // Bounds sent in reverse are swapped. A minimum of 18 without a maximum gives 18 and 999, which
  // picks the "from" template.
  const [min, max] = [Math.min(from, to), Math.max(from, to)];
  const template = min > 0 && max >= NO_AGE_LIMIT ? labels.ageRangeFrom : labels.ageRangeBetween;
  return template.replace('{minAge}', String(min)).replace('{maxAge}', String(max));
}

function getNoRemainingMessage(limit: ServiceLimitData, { serviceLimitGrid, units }: CostShareContent): string {
  const unit = getValueFromContent(unitKeyOf(limit), units);
  return unit ? serviceLimitGrid.noRemainings.replace('{units}', unit.plural.toLowerCase()) : '';
}

function getSharedSituations(benefits: BenefitNode[], benefitId: string): SharedSituation[] {
  // Walks the whole tree depth first. A node's own situations come before those of its children,
  // and a node that does not match is still searched below.
  return benefits.flatMap((node) => [
    ...(node.benefitId === benefitId ? (node.situation ?? []) : []),
    ...getSharedSituations(node.benefit ?? [], benefitId),
  ]);
}

/** The whole is what is used plus what is left: the limit itself may be in another unit. */
function calculateProgressPercentage({ accumulated, remaining }: ServiceLimitData): string {
  const used = readAmount(accumulated);
  const left = readAmount(remaining);
  // With 3 used and 9 left this is 3 of 12, or "25.00%". A negative rest counts as 0, so an
  // overdrawn limit shows "100.00%". Nothing used, or no readable rest, gives "0%".
  return used && left !== undefined ? `${getPercentage(used, used + Math.max(left, 0)).toFixed(2)}%` : '0%';
}

export function getServiceLimit(limit: ServiceLimitData, benefitId: string, texts: CostShareContent): ServiceLimit {
  // The grid's own unit words replace the general ones with the same key, so the helpers must be
  // given this `content` and not `texts`.
  const content = { ...texts, units: { ...texts.units, ...texts.serviceLimitGrid.units } };
  const left = readAmount(limit.remaining);
  // A missing or unreadable rest does not count as used up.
  const noRemaining = left !== undefined && left <= 0;
  const description = getLabelFromContent(
    limit.limitName,
    content.serviceLimitDescriptionMap,
    limit.limitDescription ?? '',
  );
  const networkNames = limit.network.map((network, index) => {
    const name = getLabelFromContent(network.code, content.networksContent, network.description);
    // Networks after the first may have a different wording within a list, and fall back to their
    // normal name.
    return index === 0 ? name : getLabelFromContent(network.code, content.furtherNetworksContent, name);
  });
  const sharedSituations = getSharedSituations(limit.benefit, benefitId);
  // The raw limit is spread first and the derived texts are added to it. Once nothing remains, the
  // rest is formatted as 0, so a negative amount is not displayed.
  return {
    ...limit,
    accumulatedDisplay: formatDataField(limit, 'accumulated', content),
    ageRangeDisplay: formatAgeRange(limit, content.ageRangeLabels),
    buttonName: description,
    limitDescriptionDisplay: description,
    limitDisplay: formatDataField(limit, 'limitValue', content),
    networkIds: `${limit.network.map(({ code }) => code).join('_')}_0`,
    networkNamesDisplay: getNetworkDisplayLabel(networkNames, content.networkJoiner),
    noRemaining,
    noRemainingMessage: noRemaining ? getNoRemainingMessage(limit, content) : '',
    periodDescriptionDisplay: ` ${getLabelFromContent(limit.period, content.periodsMap, limit.periodDescription ?? '')}`,
    progressPercentage: calculateProgressPercentage(limit),
    remainingDisplay: formatDataField(noRemaining ? { ...limit, remaining: '0' } : limit, 'remaining', content),
    sharedSituations,
    showSharedBenefits: limit.benefit.length > 0,
    showSharedSituations: sharedSituations.length > 0,
  };
}
