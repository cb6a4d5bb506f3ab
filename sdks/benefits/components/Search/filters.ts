/*
 * Builds two filter groups from the benefits found, one for places of service and one for
 * networks, and reads back the labels selected in them. The choices come from the summaries
 * themselves, so each matches at least one of them. A modifier carries its own action, which
 * narrows a list; the code that applies the groups combines these.
 */
import { Benefits } from '@core/models';
import { type FilterGroup, GroupType, removeDuplicates } from '@core/utils';

import type { BenefitsContent } from '../../content';
import type { NlpBenefitSummary } from '../../contract';

export type SummaryFilter = FilterGroup<NlpBenefitSummary, Benefits.FilterGroupId>;

type Context = { content: Pick<BenefitsContent, 'benefitNlpSearch'> };

function getServiceLocationFilters({ content }: Context, summaries: NlpBenefitSummary[]): SummaryFilter {
  // The Set compares exact text and the sort puts capitals before small letters: 'clinic', 'ER',
  // 'Clinic' become 'Clinic', 'ER', 'clinic'.
  const locations = [...new Set(summaries.flatMap(({ network }) => network.serviceLocations ?? []))].sort();
  return {
    id: Benefits.FilterGroupId.SERVICE_LOCATION,
    label: content.benefitNlpSearch.refineBenefits.serviceLocation,
    modifiers: locations.map((label) => ({
      // Without a list of places the test is undefined, which filter takes as false, so that
      // summary drops out.
      action: (list) => list.filter(({ network }) => network.serviceLocations?.includes(label)),
      isSelected: false,
      label,
    })),
    type: GroupType.CHECKBOX,
  };
}

function getNetworkFilters({ content }: Context, summaries: NlpBenefitSummary[]): SummaryFilter {
  const networks = removeDuplicates(
    summaries.map(({ network }) => network.networkCode),
    'code',
  );
  return {
    id: Benefits.FilterGroupId.PROVIDER_NETWORK,
    label: content.benefitNlpSearch.refineBenefits.providerNetwork,
    modifiers: networks.map(({ code, description }) => ({
      // The code decides, not the label, which is '' for a network without a description.
      action: (list) => list.filter(({ network }) => network.networkCode.code === code),
      isSelected: !Benefits.outOfNetworkCodes.has(code),
      label: description || '',
    })),
    type: GroupType.CHECKBOX,
  };
}

export function createFilters(context: Context, summaries: NlpBenefitSummary[]): SummaryFilter[] {
  return [getServiceLocationFilters(context, summaries), getNetworkFilters(context, summaries)];
}

/**
 * A label selected in both groups appears once.
 */
export function getSelectedLabels(groups: SummaryFilter[]): string[] {
  return [
    ...new Set(
      groups.flatMap(({ modifiers }) => modifiers.filter(({ isSelected }) => isSelected).map(({ label }) => label)),
    ),
  ];
}
