import {
  useAnalyticsId,
  useComponentLogger,
  useContentOverrides,
  useDeviceType,
  useMicroAppContext,
  useTestId,
} from '@microapps/runtime';
import { type Theme, useMicroappTheme } from '@microapps/ui';
import { useMemo } from 'react';

import { hasProp, isOfEnumType } from '@core/utils';

import { useMicroappRemoteConfig } from './MicroappRemoteConfig';

export interface StyleFactoryInput {
  isDesktop: boolean;
  isMobile: boolean;
  isTablet: boolean;
  theme: Theme;
}

type StyleFactories = Record<string, (input: StyleFactoryInput) => object>;

/** By component key. */
type SharedTexts<C> = Readonly<Record<string, (content: C) => object>>;

interface ContextHookDefinition<
  C extends object,
  S extends StyleFactories,
  F extends string,
  H extends SharedTexts<C>,
> {
  microapp: string;
  /** Each component's texts by its key, from `inBothLanguages`. */
  content: { EN: C; ES: C };
  /** What a component reads of other sections of the texts. Its own texts win over these. */
  sharedTexts?: H;
  /** Each component's style sheet by the same key. */
  styles: S;
  /** The micro app's flags. Any other that the back end names is dropped. */
  features: Record<string, F>;
}

type Part<Table, Key> = Key extends keyof Table ? Table[Key] : undefined;
type Texts<C, H, Key> = Key extends keyof H
  ? H[Key] extends (content: C) => infer Shared
    ? Omit<Shared, keyof Part<C, Key>> & Part<C, Key>
    : never
  : Part<C, Key>;
type Sheet<Factory> = Factory extends (input: StyleFactoryInput) => infer Styles ? Styles : undefined;

/**
 * Makes a micro app's context hook. A component calls it with its key and gets what is its own:
 *
 *     const { content, styles, testId } = useClaimsMicroappContext('eobCard');
 */
export function createUseMicroappContextHook<
  C extends object,
  S extends StyleFactories,
  F extends string,
  H extends SharedTexts<C> = Record<never, never>,
>({
  content: texts,
  features: featureNames,
  microapp,
  sharedTexts,
  styles: factories,
}: ContextHookDefinition<C, S, F, H>) {
  const isFeature = isOfEnumType(featureNames);

  return function useMicroappContext<Key extends (keyof C | keyof S) & string>(componentKey: Key) {
    const { language } = useMicroAppContext();
    const remote = useMicroappRemoteConfig();
    const device = useDeviceType();
    const { theme } = useMicroappTheme();
    const { isDesktop, isMobile, isTablet } = device;

    const allTexts = useContentOverrides(texts[language === 'es' ? 'ES' : 'EN'], remote.content);
    const content = useMemo(() => {
      const own = hasProp(allTexts, componentKey) ? allTexts[componentKey] : undefined;
      const shared = sharedTexts?.[componentKey]?.(allTexts);
      return shared ? { ...shared, ...Object(own) } : own;
    }, [allTexts, componentKey]);
    const features = useMemo(() => new Set(remote.features.filter(isFeature)), [remote.features]);
    const styles = useMemo(
      () => factories[componentKey]?.({ isDesktop, isMobile, isTablet, theme }),
      [componentKey, isDesktop, isMobile, isTablet, theme],
    );

    return {
      ...device,
      analyticsId: useAnalyticsId(microapp, componentKey),
      content: content as Texts<C, H, Key>,
      features,
      language,
      logger: useComponentLogger(componentKey),
      styles: styles as Sheet<Part<S, Key>>,
      testId: useTestId(microapp, componentKey),
      theme,
    };
  };
}
