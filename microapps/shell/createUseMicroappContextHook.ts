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

interface ContextHookDefinition<C extends object, S extends StyleFactories, F extends string> {
  microapp: string;
  /** Each component's texts by its key, from `inBothLanguages`. */
  content: { EN: C; ES: C };
  /** Each component's style sheet by the same key. */
  styles: S;
  /** The micro app's flags. Any other that the back end names is dropped. */
  features: Record<string, F>;
}

type Part<Table, Key> = Key extends keyof Table ? Table[Key] : undefined;
type Sheet<Factory> = Factory extends (input: StyleFactoryInput) => infer Styles ? Styles : undefined;

/**
 * Makes a micro app's context hook. A component calls it with its key and gets what is its own:
 *
 *     const { content, styles, testId } = useClaimsMicroappContext('eobCard');
 */
export function createUseMicroappContextHook<C extends object, S extends StyleFactories, F extends string>({
  content: texts,
  features: featureNames,
  microapp,
  styles: factories,
}: ContextHookDefinition<C, S, F>) {
  const isFeature = isOfEnumType(featureNames);

  return function useMicroappContext<Key extends (keyof C | keyof S) & string>(componentKey: Key) {
    const { language } = useMicroAppContext();
    const remote = useMicroappRemoteConfig();
    const device = useDeviceType();
    const { theme } = useMicroappTheme();
    const { isDesktop, isMobile, isTablet } = device;

    const content = useContentOverrides(texts[language === 'es' ? 'ES' : 'EN'], remote.content);
    const features = useMemo(() => new Set(remote.features.filter(isFeature)), [remote.features]);
    const styles = useMemo(
      () => factories[componentKey]?.({ isDesktop, isMobile, isTablet, theme }),
      [componentKey, isDesktop, isMobile, isTablet, theme],
    );

    return {
      ...device,
      analyticsId: useAnalyticsId(microapp, componentKey),
      content: (hasProp(content, componentKey) ? content[componentKey] : undefined) as Part<C, Key>,
      features,
      language,
      logger: useComponentLogger(componentKey),
      styles: styles as Sheet<Part<S, Key>>,
      testId: useTestId(microapp, componentKey),
      theme,
    };
  };
}
