/*
 * Keeps the assistant's question state in one context: the text being typed, the question last
 * asked, and whether the header is minimised or the result drawer is open. Typing changes only
 * query; a submitted question is copied to drawerSearchQuery, so later edits do not alter the one
 * being answered.
 */
import { createContext, type ReactNode, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useRequiredContext } from '@core/hooks';
import { Analytics } from '@core/models';

import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import type { DrawerSearchQuery } from './web/useGenAiQueryResultDrawer';

function useQuestionState() {
  const { metrics } = useDashboardContextOnly();
  const [query, setQuery] = useState('');
  const [isMinimized, setIsMinimized] = useState(false);
  const [drawerSearchQuery, setDrawerSearchQuery] = useState<DrawerSearchQuery>({ value: '' });
  const [isResultDrawerVisible, setIsResultDrawerVisible] = useState(false);
  const expandRef = useRef<() => void>(null);

  // Entry point for a question that is already complete. It does no trimming or empty check and
  // sends no analytics.
  function ask(question: DrawerSearchQuery) {
    Keyboard.dismiss();
    setDrawerSearchQuery(question);
    setIsResultDrawerVisible(true);
  }

  function onSearchButtonPress() {
    // "  knee pain " is asked as "knee pain", while blank input returns before anything is tracked
    // or opened.
    const value = query.trim();
    if (!value) return;
    // What a member types may concern their health, so it stays out of analytics.
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.GEN_AI.SEARCH_TYPED, { [Analytics.GEN_AI_PROMPT_TYPE]: 'Typed' });
    ask({ type: 'typed', value });
  }

  return {
    ask,
    drawerSearchQuery,
    expandRef,
    // Only hides the drawer; the typed text and the last question both remain.
    hideResultDrawer: () => setIsResultDrawerVisible(false),
    isMinimized,
    isResultDrawerVisible,
    // Does nothing while no screen has filled expandRef.
    onExpandPress: () => expandRef.current?.(),
    onSearchButtonPress,
    query,
    setIsMinimized,
    setQuery,
  };
}

const QuestionContext = createContext<ReturnType<typeof useQuestionState> | undefined>(undefined);

export function useGenAiStickyHeader() {
  return useRequiredContext(QuestionContext, 'useGenAiStickyHeader must be used within a GenAiStickyHeaderProvider');
}

/** Holds the one question that the query area and the minimised header both edit. */
export function GenAiStickyHeaderProvider({ children }: { children: ReactNode }) {
  return <QuestionContext value={useQuestionState()}>{children}</QuestionContext>;
}
