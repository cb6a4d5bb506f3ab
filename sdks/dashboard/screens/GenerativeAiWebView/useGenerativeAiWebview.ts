/*
 * Takes the chat-flow page's drawer through three phases: waiting, open, closed. A timer opens it
 * with the route's parameters, and hiding it or leaving the page closes it and navigates back.
 * Nothing returns the phase to waiting, so the drawer opens at most once per mount.
 */
import { type RouteProp, StackActions, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { consoleLog } from '@core/utils';

import type { DrawerSearchQuery } from '../../components/Assistant/web/useGenAiQueryResultDrawer';
import type { DashboardParamList, Screen } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';

// Lets the page's own transition end first.
const OPEN_DELAY = 500;

export function useGenerativeAiWebview() {
  const { navigation } = useDashboardContext();
  const { params } = useRoute<RouteProp<DashboardParamList, Screen.GENERATIVE_AI_WEBVIEW>>();
  const [drawerSearchQuery, setDrawerSearchQuery] = useState<DrawerSearchQuery>({ value: '' });
  const [phase, setPhase] = useState<'waiting' | 'open' | 'closed'>('waiting');

  useEffect(() => {
    if (phase !== 'waiting') return undefined;
    const liveAgentInterventionParam = params && 'isChatFlow' in params ? params : undefined;
    if (liveAgentInterventionParam && liveAgentInterventionParam.isChatFlow !== true) {
      consoleLog.warn('Invalid liveAgentParams: missing isChatFlow');
    }
    // The query is set together with the phase, so the drawer has it on its first render.
    const timer = setTimeout(() => {
      setDrawerSearchQuery({ liveAgentInterventionParam, value: '' });
      setPhase('open');
    }, OPEN_DELAY);
    // New params during the wait restart the full 500 ms, and an unmount cancels the opening.
    return () => clearTimeout(timer);
  }, [params, phase]);

  useEffect(() => {
    if (phase !== 'open') return undefined;
    // addListener returns its unsubscribe function, which serves as the effect's cleanup. A blur
    // during the wait therefore does not navigate.
    return navigation.addListener('blur', () => {
      setPhase('closed');
      if (navigation.canGoBack()) navigation.goBack();
    });
  }, [navigation, phase]);

  function onDrawerHide() {
    // Closing comes before navigation, so the drawer goes away even if the dispatch throws. Unlike
    // the blur path, which steps back one screen, this one returns to the first screen of the
    // stack.
    setPhase('closed');
    try {
      if (navigation.canGoBack()) navigation.dispatch(StackActions.popToTop());
    } catch (error) {
      consoleLog.error('Navigation error in onDrawerHide:', error);
    }
  }

  return { drawerSearchQuery, isResultDrawerVisible: phase === 'open', onDrawerHide };
}
