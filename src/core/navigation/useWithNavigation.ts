import { NavigationRouteContext, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type RefObject, use, useMemo } from 'react';

import type { MaintenanceInterceptor } from '../host/navigationHandler';
import { getStringProp } from '../utils/guards';
import { joinParts } from '../utils/lazyParts';
import { useNavigationInterception } from './NavigationInterception';
import { HasLeftContext } from './ScreenLife';

type StackNavigation = NativeStackNavigationProp<ParamListBase>;

export type WithNavigation<TValue, TParamList extends ParamListBase = ParamListBase> = TValue & {
  navigation: NativeStackNavigationProp<TParamList>;
};

const INTERCEPTED: readonly string[] = ['navigate', 'push', 'replace'];
/** Whatever leads somewhere. */
const MOVES = ['dispatch', 'goBack', 'navigate', 'pop', 'popTo', 'popToTop', 'push', 'replace', 'reset'] as const;

// Moves in one go belong together: the first of them may close the screen that asks for both.
let isMoving = false;

/** Whether the screen is still the top one of its stack: whoever has gone on from it there, or back, stays where they are. */
function mayMove(navigation: StackNavigation, key: string | undefined, hasLeft: Readonly<RefObject<boolean>>): boolean {
  if (isMoving) return true;
  const { index, routes } = navigation.getState();
  if (hasLeft.current || (key !== undefined && routes[index]?.key !== key)) return false;
  isMoving = true;
  queueMicrotask(() => (isMoving = false));
  return true;
}

/** The same moves for a stack that lies behind another tab. These two would bring the member back to it. */
function unseen(navigation: StackNavigation): StackNavigation {
  return Object.assign({}, navigation, {
    goBack() {
      if (navigation.getState().index > 0) navigation.goBack();
    },
    navigate(name: unknown, params?: object) {
      if (typeof name === 'string' && navigation.getState().routeNames.includes(name)) navigation.push(name, params);
    },
  });
}

function guarding(
  navigation: StackNavigation,
  key: string | undefined,
  hasLeft: Readonly<RefObject<boolean>>,
  interceptor: MaintenanceInterceptor | null,
): StackNavigation {
  const behindTab = unseen(navigation);
  const guarded = MOVES.map((name) => {
    const guard = (...args: unknown[]) => {
      if (!mayMove(navigation, key, hasLeft)) return;
      const way = navigation.getParent()?.isFocused() === false ? behindTab : navigation;
      const [target] = args;
      const screenName = typeof target === 'string' ? target : getStringProp(target, 'screen');
      const isIntercepted = INTERCEPTED.includes(name) && screenName !== undefined;
      if (!isIntercepted || !interceptor?.checkAndIntercept(screenName, way)) Reflect.apply(way[name], way, args);
    };
    return [name, guard] as const;
  });
  return Object.assign({}, navigation, Object.fromEntries(guarded));
}

/**
 * Adds the screen's `navigation`. Its `navigate`, `push` and `replace` stop at a screen under maintenance. An answer that
 * comes late moves nobody: once the member has gone on or back from the screen it leads nowhere, and behind another tab it
 * moves only the screen's own stack, where they find it. What they must hear of all the same opens by `useNavigation().push`.
 */
export function useWithNavigation<TValue extends object, TParamList extends ParamListBase = ParamListBase>(
  contextValue: TValue,
): WithNavigation<TValue, TParamList>;
export function useWithNavigation(contextValue: object): object {
  const screenNavigation = useNavigation<StackNavigation>();
  const { maintenanceInterceptor } = useNavigationInterception();
  const hasLeft = use(HasLeftContext);
  const key = use(NavigationRouteContext)?.key;
  const navigation = useMemo(
    () => guarding(screenNavigation, key, hasLeft, maintenanceInterceptor),
    [hasLeft, key, maintenanceInterceptor, screenNavigation],
  );
  return useMemo(() => joinParts(contextValue, { navigation }), [contextValue, navigation]);
}
