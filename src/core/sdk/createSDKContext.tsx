import type { ParamListBase } from '@react-navigation/native';
import { createContext, memo, type ReactNode, use } from 'react';

import type { CommonContextValue } from '../host/sdkConfig';
import type { WithNavigation } from '../navigation/useWithNavigation';
import { CommonContext } from './CommonContext';
import { ExposeUnsafeSuspense } from './ExposeUnsafeSuspense';
import { type PartName, type Scopable, type ScopedSDKContext, useScopedSDKContext } from './useScopedSDKContext';

/**
 * A feature's context and its guarded accessors:
 *
 *     export const { Provider: ClaimsContextProvider, useContext: useClaimsContext } =
 *       createSDKContext<ClaimsContextValue, ClaimsParamList>('Claims');
 */
export function createSDKContext<
  TValue extends CommonContextValue & Scopable,
  TParamList extends ParamListBase = ParamListBase,
>(name: string) {
  const Context = createContext<TValue | undefined>(undefined);
  Context.displayName = `${name}Context`;
  const source = name.charAt(0).toLowerCase() + name.slice(1);

  /**
   * Provides the value to the feature's screens, and to shared components as their `CommonContext`. It brings a loading
   * boundary of its own: one further up would throw away the services, and a new one would ask the back end again, for ever.
   */
  const Provider = memo(function Provider({ value, children }: { value: TValue; children?: ReactNode }) {
    return (
      <Context value={value}>
        <CommonContext source={source} value={value}>
          <ExposeUnsafeSuspense message={`${name} reads data outside of a loading boundary, and is blank meanwhile`}>
            {children}
          </ExposeUnsafeSuspense>
        </CommonContext>
      </Context>
    );
  });

  /** The value alone; works outside a navigator too. */
  function useContextOnly(): TValue {
    const value = use(Context);
    if (!value) throw new Error(`use${name}Context must be used within an ${name}ContextProvider`);
    return value;
  }

  /** The value with the screen's `navigation`. If a part is named, `content` and `styles` are only that part's. */
  function useContext<TName extends PartName<TValue>>(
    part: TName,
  ): WithNavigation<ScopedSDKContext<TValue, TName>, TParamList>;
  function useContext(): WithNavigation<TValue, TParamList>;
  function useContext(part?: PartName<TValue>): object {
    return useScopedSDKContext(useContextOnly(), part);
  }

  return { Context, Provider, useContext, useContextOnly };
}
