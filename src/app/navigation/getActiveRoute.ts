interface AnyRoute {
  key?: string;
  name: string;
  params?: object;
  state?: AnyState;
}

interface AnyState {
  index?: number;
  routes: readonly AnyRoute[];
}

/** The focused route of each nested navigator, outermost first. */
export function getActiveRoutes(state: AnyState | undefined): AnyRoute[] {
  // A state made from a link has no index yet, and shows its last route.
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route, ...getActiveRoutes(route.state)] : [];
}

export function getActiveRoute(state: AnyState | undefined): AnyRoute | undefined {
  return getActiveRoutes(state).at(-1);
}
