/*
 * Turns alert ids into what can be drawn: a plain string, or content blocks with their actions
 * mapped and the number of visits filled in. Static ids may come from the back end or from the
 * page; they are merged without duplicates and put after the others.
 */
import { formatLabel } from '@core/format';
import { type ContentBlock, ProviderFinder } from '@core/models';

import { useContentActionHostMapping } from '../../hooks/useContentActionHostMapping';
import type { AlertInputs } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

const { AlertId, staticAlerts: staticIds } = ProviderFinder;

export interface AlertEntry {
  content: ContentBlock[] | string;
  id: ProviderFinder.AlertId;
}

const isStatic = (id: ProviderFinder.AlertId) => staticIds.includes(id);

/** The texts of the alerts, the back end's first. */
export function useAlertsContent(
  alerts: readonly ProviderFinder.AlertId[],
  { providers, staticMessages = [] }: Pick<AlertInputs, 'providers' | 'staticMessages'>,
): AlertEntry[] {
  const { content } = useProviderFinderContext('useAlertsContent');
  const { actionHostMapping, hasActionInDynamicText } = useContentActionHostMapping();
  // The first provider alone counts; without one, or without its cost info, this is undefined.
  const visits = providers?.[0]?.eycCostInfo?.noOfVisitsVal;

  // Only the first block is changed, and as a copy, so the shared content stays as it was.
  function withFilledStart(id: ProviderFinder.AlertId, blocks: ContentBlock[]): ContentBlock[] {
    const [first, ...rest] = blocks;
    if (!first) return blocks;
    const mapped = hasActionInDynamicText(first) ? actionHostMapping(first) : undefined;
    const text =
      typeof first.content === 'string' && isStatic(id)
        ? formatLabel(first.content, { VISITS_VALUE: visits })
        : first.content;
    return [{ ...first, content: text, ...(mapped && { dynamicText: mapped }), testID: id }, ...rest];
  }

  const toEntry = (id: ProviderFinder.AlertId): AlertEntry[] => {
    const text = (isStatic(id) ? content.staticAlerts : content.alerts)[id];
    // The empty array lets `flatMap` drop an id that has no text.
    if (!text) return [];
    return [{ content: typeof text === 'string' ? text : withFilledStart(id, text), id }];
  };

  // The text counts visits, so it can only stand where there are several.
  const hasSeveralVisits = visits !== undefined && visits > 1;
  // With S and T static, alerts [S, A] and page messages [S, T] end up as A, S, T. A page message
  // that is not static is left out.
  const added = new Set([...alerts, ...staticMessages].filter(isStatic));
  // Taken out whoever sent it, so that the visits alone decide: 1 leaves it out, 3 puts it last.
  added.delete(AlertId.PA_MORE_THAN_ONE_VISIT_COST_MESSAGE);
  if (hasSeveralVisits) added.add(AlertId.PA_MORE_THAN_ONE_VISIT_COST_MESSAGE);
  return [...alerts.filter((id) => !isStatic(id)), ...added].flatMap(toEntry);
}
