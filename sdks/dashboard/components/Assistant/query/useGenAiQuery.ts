/*
 * Drives the question area: it loads suggestions and recent conversations, and turns presses into
 * questions. Whatever the source, a question goes through ask from the sticky header's provider,
 * whose state also controls the answer drawer. useGenAiQuery merges that shared state with the
 * suggestions and its own history state into the one object that GenAiQuery renders from.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useApi, useRefocusEffect } from '@core/hooks';
import { Analytics, Dashboard } from '@core/models';
import { resourceCache } from '@core/sdk';

import { duplicatePrePromptMappings } from '../../../content/prePrompts';
import { type ActionItem, DASHBOARD_TAGS, DashboardFeatures } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import type { RecentPrompt } from '../../../services/genAi/adapters';
import { useExploreGenAI } from '../../Widgets/banners/useExploreGenAI';
import { useGenAiStickyHeader } from '../GenAiStickyHeaderProvider';
import { isOnboarding } from '../layouts';

const { GEN_AI } = Dashboard.ActionItem.Origin;
const TAGS = DASHBOARD_TAGS.ACTIONS.GEN_AI;

/**
 * Outside onboarding, the first list is used whatever the ENGAGEMENT flag says; that flag matters
 * just for choosing between the two onboarding lists.
 */
function useStaticPrePrompts(): ActionItem[] {
  const { content, features } = useDashboardContextOnly();
  if (!isOnboarding(features)) return content.prePrompts.genAiStaticPrePromptsV1;
  // Health goals live in the wellness area.
  return features.isEnabled(DashboardFeatures.ENGAGEMENT)
    ? content.prePrompts.virtualAssistantGenAiStaticPrePromptV2
    : content.prePrompts.virtualAssistantGenAiStaticPrePromptV2Reduced;
}

function useSuggestions() {
  const { features, logger, metrics, personalizationService } = useDashboardContextOnly();
  const { ask } = useGenAiStickyHeader();
  const { markExplored } = useExploreGenAI();
  const staticPrePrompts = useStaticPrePrompts();
  const { data } = useApi(personalizationService.getRecommendedActionItems, [
    'current',
    GEN_AI,
    staticPrePrompts,
    duplicatePrePromptMappings,
  ]);

  // The question is asked first, and tracking and publishing follow without being awaited, so a
  // failed publish is logged and does not hold up the answer. An item without content is asked as
  // an empty string.
  function onGenAiPrePromptPress({ content: query = '', id }: ActionItem) {
    ask({ type: 'suggestion', value: query });
    if (isOnboarding(features)) markExplored();

    // Static means that the id is among the prompts shipped in the content, even when the item
    // arrived through the recommendations.
    const isStatic = staticPrePrompts.some((prompt) => prompt.id === id);
    metrics.trackAction(formatLabel(isStatic ? TAGS.SEARCH_STATIC_PROMPT : TAGS.SEARCH_DYNAMIC_PROMPT, { query }), {
      [Analytics.GEN_AI_PROMPT_ID]: id,
      [Analytics.GEN_AI_PROMPT_QUERY]: query,
      [Analytics.GEN_AI_PROMPT_TYPE]: isStatic ? 'Static' : 'Dynamic',
    });
    if (!personalizationService.hasEngine) return;
    personalizationService
      .publishActionItemEvent({ id, origin: GEN_AI, responseId: data?.nbaRootResponseId ?? '', subOrigin: 'preprompt' })
      .catch((error: unknown) => logger.error('Failed to publish action item event', { error }));
  }

  // Empty until the recommendations arrive, so the row starts without chips.
  return { actionItems: data?.items ?? [], onGenAiPrePromptPress, staticPrePrompts };
}

/** A conversation is listed once, under its newest prompt. */
export const oncePerThread = (prompts: RecentPrompt[]) =>
  prompts.filter(({ threadId }, index) => prompts.findIndex((other) => other.threadId === threadId) === index);

/**
 * The spread order matters: on a shared name the suggestions win over the sticky header's state,
 * and the members written out below win over both. For mostRecents, the months are flattened
 * before threads are reduced, so threads A, B, A leave the first A and B. That keeps the newest
 * prompt as long as the service lists newest first.
 */
export function useGenAiQuery() {
  const { genAiService, metrics } = useDashboardContextOnly();
  const question = useGenAiStickyHeader();
  const [isHistoryVisible, setIsHistoryVisible] = useState(false);
  // The recent conversations are an extra: when they fail to load, the page goes without them until the next visit.
  const { data: recent, error, updater: reloadRecent } = useApi(genAiService.getGenAiMostRecentPrompts, []);
  useRefocusEffect(() => {
    // Reloads on refocus just after a failure, so a list that has loaded is not fetched again
    // here.
    if (error) void reloadRecent();
  });

  return {
    ...question,
    ...useSuggestions(),
    isHistoryVisible,
    mostRecents: oncePerThread(recent?.events.flatMap(({ transactions }) => transactions) ?? []),
    // The cached prompts may predate the conversation just held, so they are cleared along with
    // the typed question.
    onDrawerHide: () => {
      question.hideResultDrawer();
      question.setQuery('');
      resourceCache(genAiService.getGenAiMostRecentPrompts).clear();
    },
    onHistoryClose: () => setIsHistoryVisible(false),
    // The threadId makes this a return to an existing conversation; the message text goes along as
    // the question's value. The history drawer closes before the question is asked, so the two
    // drawers do not compete.
    onMostRecentItemPress: ({ messageContent, threadId }: RecentPrompt) => {
      metrics.trackAction(TAGS.RECENT_CONVERSATION, { [Analytics.GEN_AI_THREAD_ID]: threadId });
      setIsHistoryVisible(false);
      question.ask({ threadId, type: 'history', value: messageContent });
    },
    onViewAllHistoryPress: () => {
      metrics.trackAction(TAGS.VIEW_ALL_HISTORY);
      setIsHistoryVisible(true);
    },
  };
}
