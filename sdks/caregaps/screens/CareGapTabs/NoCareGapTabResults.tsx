/*
 * The empty state of a tab: title and illustration are the same for each, and only the body
 * follows the selected tab, by way of `tabTexts`.
 */
import { Icon } from '@core/models';
import { EmptyState, Illustration } from '@ui';

import { useCareGapContext } from '../../CareGapContext';
import { type CareGapTab, tabTexts } from './tabs';

export function NoCareGapTabResults({ selectedTab }: { selectedTab: CareGapTab }) {
  const { content, getIcon } = useCareGapContext();
  return (
    <EmptyState
      body={tabTexts(selectedTab, content).empty}
      illustration={<Illustration icon={getIcon(Icon.ARCHIVED)} />}
      title={content.noCareGapTabResults.title}
    />
  );
}
