import { type ComponentType, type JSXElementConstructor, useMemo } from 'react';

import type { Theme } from '../host/theme';
import { consoleLog } from '../utils/consoleLog';
import { mapValues } from '../utils/records';

/** A record of components, whatever their properties. */
export type Screens<T> = Record<keyof T, JSXElementConstructor<never>>;

type Wrapper<TOptions> = (component: ComponentType, options: TOptions) => ComponentType;

/** The same record with every component wrapped. Keep the arguments stable: a new result remounts the screens. */
export function useWithHoc<T extends Screens<T>, TOptions>(
  components: T,
  wrapper: Wrapper<TOptions>,
  options: TOptions,
): T;
export function useWithHoc(
  components: Record<string, ComponentType>,
  wrapper: Wrapper<unknown>,
  options: unknown,
): object {
  return useMemo(
    () => mapValues(components, (component) => wrapper(component, options)),
    [components, wrapper, options],
  );
}

const logReset = () => consoleLog.debug('resetting');

/** Gives a screen the theme's loading and failed states. */
export function withLoading<P extends object>(
  Component: ComponentType<P>,
  { theme }: { theme: Theme },
): ComponentType<P> {
  return function WithLoading(props: P) {
    return (
      <theme.errorBoundary.screen onReset={logReset}>
        <Component {...props} />
      </theme.errorBoundary.screen>
    );
  };
}

/** `withLoading` for a record of screens that is declared outside the component. */
export function useWithLoading<T extends Screens<T>>(components: T, { theme }: { theme: Theme }): T {
  const options = useMemo(() => ({ theme }), [theme]);
  return useWithHoc(components, withLoading, options);
}
