/*
 * Decides how the assistant's banner looks and what a press does: the title depends on whether the
 * member has explored it, and the particles on focus and text size.
 */
import { useIsFocused } from '@react-navigation/native';

import { useHasLargeText } from '@ui';

import { DASHBOARD_TAGS, Screen } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { useExploreGenAI } from './useExploreGenAI';

export function useGenAiBanner() {
  const { content, metrics, navigation } = useDashboardContext();
  const { hasExploredGenAI, markExplored } = useExploreGenAI();
  const hasLargeText = useHasLargeText();
  // Home stays mounted behind other screens, whose loading its animation frames would hold up.
  const isFocused = useIsFocused();

  function onCardPress() {
    // Not awaited, so a slow or failed write does not hold up the navigation.
    markExplored();
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.GEN_AI.DASHBOARD_BANNER);
    navigation.navigate(Screen.GENERATIVE_AI);
  }

  const { title, virtualAssistant } = content.genAiContent;
  return { onCardPress, showParticles: isFocused && !hasLargeText, title: hasExploredGenAI ? virtualAssistant : title };
}
