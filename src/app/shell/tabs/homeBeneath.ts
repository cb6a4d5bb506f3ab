import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';

type TabState = TabNavigationState<ParamListBase>;

/** Puts home beneath a screen that a link opened straight after login, so that back has somewhere to go. */
export function homeBeneath<Action extends NavigationAction>(
  original: Router<TabState, Action>,
): Partial<Router<TabState, Action>> {
  return {
    getRehydratedState(partialState, options) {
      const state = original.getRehydratedState(partialState, options);
      const key = state.routes[0]?.key;
      if (key === undefined || state.history.some((entry) => entry.key === key)) return state;
      return { ...state, history: [{ type: 'route', key }, ...state.history] };
    },
  };
}
