/*
 * Turns a benefit detail response into the model behind a cost share view. Situations are
 * formatted first, those left without service ranges are dropped, and the rest become label and
 * value pairs per network. The benefit tree is walked separately, once for the children of the
 * requested benefit and once for its path of names. Service limits are renamed from wire fields
 * before the shared helper formats them.
 */
import { capitalize, titleCaseFormat } from '@core/format';

import { isCoveredInFull, isOfType } from '../../utils/costShares/lines';
import { byText } from '../../utils/costShares/lookups';
import { getRolloverCostShares } from '../../utils/costShares/rollover';
import { getServiceLimit } from '../../utils/costShares/serviceLimits';
import { formatSituation } from '../../utils/costShares/serviceRanges';
import type {
  BenefitDetail,
  BenefitNode,
  CostShareCell,
  CostShareEntry,
  CostShareLine,
  FormattedSituation,
  ServiceLimitData,
} from '../types';
import type { BenefitDetailResponse, WireBenefitNode, WireCostShare, WireServiceLimit } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * Recurses through the children. An empty child list becomes undefined, so a leaf looks the same
 * whether the server sent an empty array or nothing.
 */
function transformBenefitTypes(nodes: WireBenefitNode[]): BenefitNode[] {
  return nodes.map(({ benefit, benefitDesc = '', benefitId = '', benefitName, parentId, sharesLimit, situation }) => ({
    benefit: benefit?.length ? transformBenefitTypes(benefit) : undefined,
    benefitDescription: benefitDesc,
    benefitId,
    benefitName,
    parentId,
    sharesLimit,
    situation: situation?.map(({ desc, name }) => ({ description: desc, name })),
  }));
}

function transformServiceLimitData(limit: WireServiceLimit): ServiceLimitData {
  // Fields named here are renamed below, and the rest pass through asSent unchanged. A field that
  // gets a new name must also be listed here, or it would appear under its wire name too.
  const {
    accumName,
    benefit = [],
    endDt,
    limitDesc,
    limitRule,
    limitTypeDesc,
    maxAge,
    minAge,
    network = [],
    periodDesc,
    startDt,
    unitDesc,
    ...asSent
  } = limit;
  return {
    ...asSent,
    accumulatedName: accumName,
    benefit: transformBenefitTypes(benefit),
    endDate: endDt,
    limitDescription: limitDesc,
    limitRules: limitRule,
    limitTypeDescription: limitTypeDesc,
    maximumAge: maxAge,
    minimumAge: minAge,
    network: network.map(({ cd, desc }) => ({ code: cd, description: desc })),
    periodDescription: periodDesc,
    startDate: startDt,
    unitDescription: unitDesc,
  };
}

/** The benefit's children. The tree comes as a single path down to the benefit. */
function findAdditionalBenefits(node: WireBenefitNode, benefitId: string): BenefitNode[] | undefined {
  // Follows the first child at each level until the id matches. A node without an id, a
  // description or children ends the search with undefined, even when it is the benefit itself.
  const children = node.benefit ?? [];
  if (!node.benefitId || !node.benefitDesc || !children[0]) return undefined;
  if (node.benefitId !== benefitId) return findAdditionalBenefits(children[0], benefitId);
  // The sort works on the new array from transformBenefitTypes, so the response keeps its own
  // order.
  return transformBenefitTypes(children).sort(byText((child) => child.benefitDescription));
}

/** The path from the root to the benefit. */
function transformBenefitDescription({ benefitHierarchy: root, desc }: BenefitDetailResponse): string {
  // A benefit that is itself the root has no path to show.
  if (root.benefitDesc === desc) return '';
  const namesOf = (node: WireBenefitNode): (string | undefined)[] => [
    node.benefitDesc,
    ...(node.benefit ?? []).flatMap(namesOf),
  ];
  // Names are gathered parent first and cut after the first one equal to desc. For Medical >
  // Office visits > Specialist and desc "Office visits", the result is "Medical - Office visits".
  // If desc is not among them, the names are joined uncut.
  const names = namesOf(root).filter(Boolean);
  return (names.includes(desc) ? names.slice(0, names.indexOf(desc) + 1) : names).join(' - ');
}

const dentalFields = (raw: WireCostShare) => ({ isSurnelDentalOutOfNetworkCovered: raw.isDDSOONFullyCovered });

export class CommercialCostShareAdapter extends BenefitsAdapter {
  transformResponse(body: BenefitDetailResponse): BenefitDetail {
    const { costShareContent } = this.context.content;
    const situations = (body.situation ?? []).map((situation) =>
      formatSituation(situation, costShareContent, dentalFields),
    );
    const shown = situations.filter(({ serviceRanges }) => serviceRanges.length > 0);
    const additionalBenefits = findAdditionalBenefits(body.benefitHierarchy, body.id);
    // With three situations of which two have ranges, areCostSharesFiltered is true because 2 < 3.
    // When the server sent no situations, it is true only if there are no additional benefits to
    // show instead.
    return {
      additionalBenefits,
      areCostSharesFiltered: situations.length > 0 ? shown.length < situations.length : !additionalBenefits,
      benefitDescription: transformBenefitDescription(body),
      benefitTitle: body.desc ?? '',
      costShareData: shown.map((situation) => this.getCostShareValues(situation)),
      hasReducedCost: false,
      isSituationsPresent: true,
      serviceLimits: (body.benefitLimit ?? []).map((limit) =>
        getServiceLimit(transformServiceLimitData(limit), body.id, costShareContent),
      ),
    };
  }

  private getCostShareValues({ description, serviceRanges }: FormattedSituation): CostShareEntry {
    const costShareValues = serviceRanges.flatMap(({ networkListData, rangeDescription }, index) =>
      networkListData.map(({ costShares, description: networkName }) => {
        // Rollover cost shares are taken for the first service range only; later ranges use their
        // lines as they are.
        const lines =
          index === 0 ? getRolloverCostShares(costShares, this.context.content.costShareContent) : costShares;
        // The comparison is with the string '0', so a line with no numeric value stays. A cell
        // holding only zero lines ends up with an empty list, while one '25' line without display
        // text gives the dash.
        const costs = lines.filter(({ valueNumeric }) => valueNumeric !== '0');
        const told = costs.filter(({ displayValue }) => displayValue).map((line) => this.toLabelAndValue(line));
        return {
          networkType: [rangeDescription, networkName].filter(Boolean),
          // An empty cell reads as free, which a copay without its amount isn't.
          networkValues: costs.length > 0 && told.length === 0 ? [{ label: '-' }] : told,
        };
      }),
    );
    return { costShareValues, description };
  }

  private toLabelAndValue(line: CostShareLine): CostShareCell['networkValues'][number] {
    const { costShareDisplayValues } = this.context.content.costShareContent;
    const { labels } = costShareDisplayValues;
    const isShareOfAllowance =
      line.isSurnelDentalOutOfNetworkCovered &&
      isOfType(line, labels.COINSURANCE) &&
      !isCoveredInFull(line, costShareDisplayValues);
    // Missing parts are left out along with their space: prefix "Up to", value "$40" and base
    // "$60" give "Up to $40 [[$60]]". The coinsurance description is appended with no space
    // between.
    const text =
      [line.prefix, line.displayValue, line.baseValue && `[[${line.baseValue}]]`].filter(Boolean).join(' ') +
      (isShareOfAllowance ? labels.coInsuranceDescription : '');
    // Text that does not contain its label can't be split, so it goes out whole as the label, with
    // no value.
    if (!line.label || !text.includes(line.label)) return { label: text.trim() };

    // Only the first occurrence of the label is removed: "40% coinsurance" with label
    // "coinsurance" leaves the value "40%". If nothing is left, the label gets no colon.
    const value = text.replace(line.label, '').trim();
    // Spanish has no title case: "40% de coseguro".
    const label = this.context.language === 'ES' ? capitalize(line.label) : titleCaseFormat(line.label);
    return { label: label + (value && ': '), value };
  }
}
