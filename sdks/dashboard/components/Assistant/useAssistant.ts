import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import type { DashboardStyles } from '../../styles';

/** The dashboard's context with the assistant's texts and palette, and one part's sheet. */
export function useAssistant<Part extends keyof DashboardStyles>(part: Part) {
  const context = useDashboardContextOnly();
  return {
    ...context,
    colors: context.theme.colorScheme.dashboard.genAi,
    content: context.content.genAiContent,
    isRedesigned: context.features.isEnabled(DashboardFeatures.GENERATIVE_AI_LANDING_PAGE_REDESIGN),
    styles: context.styles[part],
  };
}

/** The assistant takes the place of the chat entry on its own screens. */
export function useHideChat(): void {
  const { navigationHandler } = useDashboardContextOnly();
  const navigation = useNavigation();
  useEffect(() => navigationHandler.requestHideChat(navigation), [navigation, navigationHandler]);
}
