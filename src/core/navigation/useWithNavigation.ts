import { type ParamListBase, useNavigation } from '@react-navigation/native';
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

const INTERCEPTED: readonly PropertyKey[] = ['navigate', 'push', 'replace'];
/** Whatever leads somewhere. */
const MOVES = [...INTERCEPTED, 'dispatch', 'goBack', 'pop', 'popTo', 'popToTop', 'reset'];

function guarding(
  navigation: StackNavigation,
  hasLeft: Readonly<RefObject<boolean>>,
  interceptor: MaintenanceInterceptor | null,
): StackNavigation {
  const guarded = Object.entries(navigation).flatMap(([name, method]: [string, unknown]) => {
    if (!MOVES.includes(name) || typeof method !== 'function') return [];
    const guard = (...args: unknown[]) => {
      if (hasLeft.current) return;
      const [target] = args;
      const screenName = typeof target === 'string' ? target : getStringProp(target, 'screen');
      const isIntercepted = INTERCEPTED.includes(name) && screenName !== undefined;
      if (!isIntercepted || !interceptor?.checkAndIntercept(screenName, navigation)) method(...args);
    };
    return [[name, guard] as const];
  });
  return Object.assign({}, navigation, Object.fromEntries(guarded));
}

/**
 * Adds the screen's `navigation`. Its `navigate`, `push` and `replace` stop at a screen under maintenance. Once the member
 * has left the screen it leads nowhere: an answer that comes then must not move them.
 */
export function useWithNavigation<TValue extends object, TParamList extends ParamListBase = ParamListBase>(
  contextValue: TValue,
): WithNavigation<TValue, TParamList>;
export function useWithNavigation(contextValue: object): object {
  const screenNavigation = useNavigation<StackNavigation>();
  const { maintenanceInterceptor } = useNavigationInterception();
  const hasLeft = use(HasLeftContext);
  const navigation = useMemo(
    () => guarding(screenNavigation, hasLeft, maintenanceInterceptor),
    [hasLeft, maintenanceInterceptor, screenNavigation],
  );
  return useMemo(() => joinParts(contextValue, { navigation }), [contextValue, navigation]);
}
