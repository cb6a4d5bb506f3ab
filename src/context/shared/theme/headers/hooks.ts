import { CommonActions, type NavigationAction, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { eventBus, NavigationEvent } from '@core/events';
import { BACK_TO_PREVIOUS_PARAM } from '@core/models';
import { hasProp } from '@core/utils';

/** Any other removal has a destination of its own: a link, or a tab, whose press on the lit one names the stack to empty. */
const isBack = ({ target, type }: NavigationAction) =>
  ['GO_BACK', 'POP'].includes(type) || (type === 'POP_TO_TOP' && target === undefined);

/** A screen that was opened with the back-to-previous flag is left for the screen that opened it. */
export function useBackToPrevious(): void {
  const navigation = useNavigation();
  const { params } = useRoute();
  // A flag that came through a link is a text.
  const backToPrevious = hasProp(params, BACK_TO_PREVIOUS_PARAM) && String(params[BACK_TO_PREVIOUS_PARAM]) === 'true';

  useEffect(() => {
    const unsubscribe = navigation.addListener('beforeRemove', (event) => {
      eventBus.emit(NavigationEvent.BEFORE_REMOVE, { event, unsubscribe });
      if (!backToPrevious || !isBack(event.data.action)) return;
      unsubscribe();
      event.preventDefault();
      // Once for the feature's own stack and once for a stack around it.
      navigation.dispatch(StackActions.popToTop());
      navigation.dispatch(StackActions.popToTop());
      navigation.dispatch(CommonActions.goBack());
    });
    return unsubscribe;
  }, [backToPrevious, navigation]);
}
