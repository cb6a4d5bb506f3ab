import {
  CommonActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type TabNavigationState,
} from '@react-navigation/native';

type TabState = TabNavigationState<ParamListBase>;

interface TabPress {
  type: 'JUMP_TO';
  payload: { name: string; tabs: readonly string[] };
}

/** Opens a tab and closes every feature without one, or the next link would open it on top of screens left earlier. */
export const pressTab = (name: string, tabs: readonly string[]): TabPress => ({
  type: 'JUMP_TO',
  payload: { name, tabs },
});

const isTabPress = (action: NavigationAction): action is TabPress =>
  action.type === 'JUMP_TO' && action.payload !== undefined && 'tabs' in action.payload;

export function tabsRouter<Action extends NavigationAction>(
  original: Router<TabState, Action | CommonActions.Action>,
): Partial<Router<TabState, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (!isTabPress(action)) return original.getStateForAction(state, action, options);
      const { name, tabs } = action.payload;
      const fresh = original.getInitialState(options).routes;
      const isOpen = (key: string) => state.history.some((entry) => entry.key === key);
      const routes = state.routes.map((route, index) =>
        tabs.includes(route.name) || !isOpen(route.key) ? route : (fresh[index] ?? route),
      );
      const history = state.history.filter(({ key }) => routes.some((route) => route.key === key));
      return original.getStateForAction({ ...state, history, routes }, CommonActions.navigate(name), options);
    },

    /** Puts home beneath a screen that a link opened straight after login, so that back has somewhere to go. */
    getRehydratedState(partialState, options) {
      const state = original.getRehydratedState(partialState, options);
      const key = state.routes[0]?.key;
      if (key === undefined || state.history.some((entry) => entry.key === key)) return state;
      return { ...state, history: [{ type: 'route', key }, ...state.history] };
    },
  };
}
