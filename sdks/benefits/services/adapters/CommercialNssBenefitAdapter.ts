/*
 * Turns the benefit groups of a plan into lettered sections for browsing. Groups are filtered,
 * sorted and converted once. The result is then sectioned twice, with one row for each group and
 * with one row for each benefit, so both lists share the same converted benefits. On the way, each
 * benefit's items become a list of details and also a table of services against networks. Labels
 * and units come from the content in the adapter's context.
 */
import { stripCustomEncodedTags } from '@core/content';
import { formatAmount } from '@core/format';
import { Benefits } from '@core/models';
import { removeDuplicates } from '@core/utils';

import { areEqualStrings, byText, getLabelFromContent, parseLineBreakTag } from '../../utils/costShares/lookups';
import { formatBenefit } from '../../utils/costShares/values';
import {
  BenefitValueType,
  type NssBenefit,
  type NssBenefitRow,
  type NssDataDetail,
  type NssGroupRow,
  type NssNetworkCell,
  type NssNetworkRow,
  type NssSection,
  type NssSectionRow,
} from '../types';
import type { NssBenefitResponse, WireNssBenefit, WireNssItem } from '../wire';
import { transformNationsBenefitsBalance } from './balance';
import { BenefitsAdapter } from './BenefitsAdapter';
import { initialOf } from './coveredServices';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.split('');
/**
 * A network's position here is its column position. A code found in neither list has index -1 and
 * sorts before the known ones.
 */
const NETWORK_ORDER = [...Benefits.inNetworkCodes, ...Benefits.outOfNetworkCodes];

const plainText = (text = '') => parseLineBreakTag(stripCustomEncodedTags(text));
/**
 * Identifies a table row: items with the same service and place belong together, whatever their
 * network.
 */
const compoundNameOf = ({ description = '', placeOfService = '' }: WireNssItem) => description + placeOfService;
/**
 * "Unknown" becomes undefined, so that the search for a row's authorization text passes on to the
 * next item.
 */
const authorizationOf = ({ authorizationRequiredDesc: text }: WireNssItem) => (text === 'Unknown' ? undefined : text);

/**
 * Every letter from A to Z gets a section, even when it is empty, so callers that want filled
 * sections must filter on data. With byKeyword, rows go by the benefit's title while nssDetails
 * still goes by the group's, so the two can differ within one section.
 */
function transformNssBenefitDetails(groups: NssGroupRow[], byKeyword: boolean): NssSection[] {
  const rowsOf = ({ benefits, description: name }: NssGroupRow): NssSectionRow[] =>
    byKeyword
      ? benefits.map((benefit) => ({ benefits: [benefit], name, title: benefit.description }))
      : [{ benefits, name, title: name }];
  const rows = removeDuplicates(groups.flatMap(rowsOf), 'title').sort(byText(({ title }) => title));
  // A name such as "24/7 Nurse Line" gets a section of its own.
  const letters = new Set([...ALPHABET, ...rows.map(({ title }) => initialOf(title))]);
  // A Set keeps insertion order, so initials outside the alphabet follow Z: "24/7 Nurse Line" ends
  // up under "2", after "V".
  return [...letters].map((letter) => ({
    data: rows.filter(({ title }) => initialOf(title) === letter),
    nssDetails: groups.filter(({ description }) => initialOf(description) === letter),
    title: letter,
  }));
}

export class CommercialNssBenefitAdapter extends BenefitsAdapter {
  transformResponse({
    nssBenefitResponse,
    planType,
  }: {
    nssBenefitResponse: NssBenefitResponse;
    planType: Benefits.CoverageTypeCode;
  }): NssBenefit {
    // Only a BRT response is narrowed to the requested plan type. Groups from another source are
    // all kept.
    const hasEveryPlanType = areEqualStrings(nssBenefitResponse.benefitDataSourceType, Benefits.ServiceTypeCode.BRT);
    // The sort works in place, but on the new array from filter, so the response keeps its order.
    const groups = nssBenefitResponse.plan
      .flatMap(({ benefitGroup }) => benefitGroup)
      .filter(({ benefitGroupType }) => !hasEveryPlanType || benefitGroupType === planType)
      .sort(byText(({ description }) => description))
      .map(({ benefit, description }) => ({
        benefits: benefit.map((row) => this.createBenefitDataRow(row)),
        description: plainText(description),
      }));
    const byKeyword = transformNssBenefitDetails(groups, true);
    return {
      alphaBenefitGroups: transformNssBenefitDetails(groups, false),
      alphaBenefitKeywords: byKeyword,
      listData: [],
      nssBenefitDetails: byKeyword,
      totalRenderItems: groups.length,
    };
  }

  private createBenefitDataRow(benefit: WireNssBenefit): NssBenefitRow {
    return {
      additionalDetail: plainText(benefit.additionalInfo)
        .split('\n')
        .map((line) => line.trim())
        .filter(Boolean),
      benefitData: benefit.benefitData.map((item) => this.transformBenefitDetail(item)),
      benefitType: benefit.benefitType,
      categories: benefit.category?.map(({ cd, desc }) => ({ code: cd, description: desc })),
      description: plainText(benefit.description),
      enableNationsBenefitsSSO: benefit.enableNationBenefitSSO ?? false,
      nationsBenefitsBalanceData: transformNationsBenefitsBalance(benefit.nationsBenefitsBalanceData),
      nssBenefitNetworkDetails: this.transformBenefitDataRow(benefit.benefitData),
      selfConfirmationRequired: benefit.selfConfirmationRequired,
    };
  }

  /**
   * Without a value or a value type there is nothing to format, and the value passes through as
   * plain text or undefined.
   */
  private transformBenefitDetail(item: WireNssItem): NssDataDetail {
    const { networkType, placeOfService, value, valueType } = item;
    return {
      authorizationText: authorizationOf(item),
      benefitNotes: stripCustomEncodedTags(item.notes ?? ''),
      benefitValue:
        value && valueType
          ? formatBenefit(value, valueType, this.context.content.costShareContent.units)
          : value?.toString(),
      compoundName: compoundNameOf(item),
      description: plainText(item.description),
      networks: this.createBenefitDataNetwork(item),
      networkType,
      placeOfService,
      valueType,
    };
  }

  /** A table with a row for each service and place, and a column for each network. */
  private transformBenefitDataRow(items: WireNssItem[]): NssNetworkRow[] {
    // Columns come from all items of the benefit, so that every row has the same ones, even for a
    // network in which its service has no item.
    const columns = removeDuplicates(items, 'networkType')
      .map((item) => this.createBenefitDataNetwork(item))
      .sort((a, b) => NETWORK_ORDER.indexOf(a.type) - NETWORK_ORDER.indexOf(b.type));
    return removeDuplicates(items, compoundNameOf)
      .sort(byText(compoundNameOf))
      .map((first) => {
        const entries = items.filter((item) => compoundNameOf(item) === compoundNameOf(first));
        const cells = entries.map((item) => this.createBenefitDataNetwork(item));
        const description = plainText(first.description);
        // One text stands for the whole row: the first that an entry has, in any network.
        return {
          authorizationText: entries.map(authorizationOf).find(Boolean),
          description,
          // A service can have several values in one network, such as a copay and a number of visits.
          networks: columns.map((column) => {
            // An empty array adds nothing under flatMap, so other networks and missing values drop
            // out. Exam items of "2" visits and "15" dollars in one network give "2
            // visits\n$15.00", and a network with none gives "-".
            const values = cells.flatMap(({ type, value }) => (type === column.type && value) || []);
            // The column still carries the value of the item it was made from, so the new value
            // must come after the spread.
            return { ...column, value: values.join('\n') || '-' };
          }),
          placeOfService: first.placeOfServiceDesc,
          title: description,
        };
      });
  }

  private createBenefitDataNetwork(item: WireNssItem): NssNetworkCell {
    const { networkType: type } = item;
    const title = getLabelFromContent(type, this.context.content.costShareContent.networksContent, type);
    return { title, type, value: this.getNetworkValue(item) };
  }

  /**
   * The undefined results are what the table later shows as "-".
   */
  private getNetworkValue({ notes, value, valueType }: WireNssItem): string | undefined {
    const { units } = this.context.content.costShareContent;
    // This must precede the check for a value, because a message has its text in the notes and may
    // have no value.
    if (valueType === BenefitValueType.MESSAGE) return plainText(notes);
    if (!value) return undefined;
    switch (valueType) {
      case BenefitValueType.DOLLAR:
        return formatAmount(value);
      case BenefitValueType.PERCENTAGE:
        return `${value}${units.percentage.singular}`;
      case BenefitValueType.DAY_VISIT:
      case BenefitValueType.MONTH:
      case BenefitValueType.VISIT:
      case BenefitValueType.YEAR:
        // The value type is itself the key to the unit's words. "1" takes the singular, "2" gives
        // "2 visits".
        return `${value} ${Number(value) === 1 ? units[valueType].singular : units[valueType].plural}`;
      default:
        return undefined;
    }
  }
}
