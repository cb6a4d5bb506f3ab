import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { AppUrl } from '@core/models';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { hasRouteFlag, HIDE_TAB_BAR_PARAM } from '../../navigation/routeParams';
import { useTavrinContext } from '../../state';
import type { Intervention } from '../services/endpoints';
import { analyticsOf } from './analyticsOf';

export function useInterventionLayout(
  intervention: Intervention | undefined,
  onInterventionLoad: (intervention: undefined) => void,
) {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const navigation = useNavigation();
  const hidesTabBar = hasRouteFlag(useRoute(), HIDE_TAB_BAR_PARAM);
  useEffect(() => {
    if (!hidesTabBar) navigation.dispatch(CommonActions.setParams({ [HIDE_TAB_BAR_PARAM]: true }));
  }, [hidesTabBar, navigation]);

  return {
    content,
    onBottomButtonPress() {
      businessContext.metrics.trackAction(
        ONE_TAVRIN_ANALYTICS.ACTIONS.INTERVENTION_CLOSE_BUTTON,
        analyticsOf(intervention),
      );
      if (navigation.canGoBack()) navigation.goBack();
      else navigationHandler.linkTo({ action: AppUrl.DASHBOARD });
    },
    onError: (error: unknown) => businessContext.logger.warn('failed to show an intervention', { error }),
    onReset: () => onInterventionLoad(undefined),
    theme: businessContext.theme,
  };
}
