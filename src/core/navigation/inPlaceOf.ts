import { CommonActions, type NavigationState } from '@react-navigation/native';

/**
 * Opens the screen that ends a flow in the place of its steps, so that no way back leads to what is done:
 *
 *     navigation.dispatch(inPlaceOf([Screen.START, Screen.QUESTIONS], { name: Screen.DONE }));
 *
 * With the key of the `last` step, which always goes, those above it stay: the member has begun anew while this flow was
 * still ending.
 */
export function inPlaceOf<Name extends string>(
  steps: readonly Name[],
  end: { name: Name; params?: object },
  last?: string,
) {
  return ({ routes, ...state }: Readonly<NavigationState>) => {
    const done = last === undefined ? routes : routes.slice(0, routes.findIndex(({ key }) => key === last) + 1);
    const kept = routes.filter(
      (route) => route.key !== last && (!done.includes(route) || !steps.some((step) => step === route.name)),
    );
    return CommonActions.reset({ ...state, index: kept.length, routes: [...kept, end] });
  };
}
