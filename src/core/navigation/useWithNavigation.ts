import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import type { MaintenanceInterceptor } from '../host/navigationHandler';
import { getStringProp } from '../utils/guards';
import { joinParts } from '../utils/lazyParts';
import { useNavigationInterception } from './NavigationInterception';

type StackNavigation = NativeStackNavigationProp<ParamListBase>;

export type WithNavigation<TValue, TParamList extends ParamListBase = ParamListBase> = TValue & {
  navigation: NativeStackNavigationProp<TParamList>;
};

const INTERCEPTED: readonly PropertyKey[] = ['navigate', 'push', 'replace'];

function intercepting(navigation: StackNavigation, interceptor: MaintenanceInterceptor): StackNavigation {
  const guarded = Object.entries(navigation).flatMap(([name, method]: [string, unknown]) => {
    if (!INTERCEPTED.includes(name) || typeof method !== 'function') return [];
    const guard = (target: unknown, ...rest: unknown[]) => {
      const screenName = typeof target === 'string' ? target : getStringProp(target, 'screen');
      if (screenName === undefined || !interceptor.checkAndIntercept(screenName, navigation)) method(target, ...rest);
    };
    return [[name, guard] as const];
  });
  return Object.assign({}, navigation, Object.fromEntries(guarded));
}

/** Adds the screen's `navigation`, whose `navigate`, `push` and `replace` stop at a screen under maintenance. */
export function useWithNavigation<TValue extends object, TParamList extends ParamListBase = ParamListBase>(
  contextValue: TValue,
): WithNavigation<TValue, TParamList>;
export function useWithNavigation(contextValue: object): object {
  const screenNavigation = useNavigation<StackNavigation>();
  const { maintenanceInterceptor } = useNavigationInterception();
  const navigation = useMemo(
    () => (maintenanceInterceptor ? intercepting(screenNavigation, maintenanceInterceptor) : screenNavigation),
    [maintenanceInterceptor, screenNavigation],
  );
  return useMemo(() => joinParts(contextValue, { navigation }), [contextValue, navigation]);
}
