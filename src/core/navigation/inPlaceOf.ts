import { CommonActions, type NavigationState } from '@react-navigation/native';

/**
 * Opens the screen that ends a flow in the place of its steps, so that no way back leads to what is done:
 *
 *     navigation.dispatch(inPlaceOf([Screen.START, Screen.QUESTIONS], { name: Screen.DONE }));
 */
export function inPlaceOf<Name extends string>(steps: readonly Name[], end: { name: Name; params?: object }) {
  return ({ routes, ...state }: Readonly<NavigationState>) => {
    const kept = routes.filter(({ name }) => !steps.some((step) => step === name));
    return CommonActions.reset({ ...state, index: kept.length, routes: [...kept, end] });
  };
}
