import { useMemo } from 'react';

import { Features } from '../features/Features';
import type { CommonContextValue, SDKConfig } from '../host/sdkConfig';
import type { Theme } from '../host/theme';
import type { Language } from '../models';
import type { ServiceContext, ServiceState } from '../service/ServiceContext';
import { overlay } from '../utils/deepmerge';
import { useSameRecord } from './useSameRecord';
import { useSDKState } from './useSDKState';

/** What every feature's context holds. A feature extends it with its services and settings. */
export interface SDKContext<
  TContent = unknown,
  TStyles = unknown,
  TFeature extends string = string,
  TState = ServiceState,
>
  extends CommonContextValue, ServiceContext<TContent, TFeature, TState> {
  styles: TStyles;
}

/** Every field but the two states must keep its identity between renders. */
export interface SDKDefaults<TContent, TStyles, TFeature extends string, TState, TGetImage, TGetIllustration> {
  content: Record<Language, TContent>;
  featureNames: Readonly<Record<string, TFeature>>;
  getIllustration?: TGetIllustration;
  getImage?: TGetImage;
  initialState: TState;
  /** The style sheets, or the function that builds them from the theme. */
  styles?: TStyles | ((theme: Theme) => TStyles);
  /** Entries that are written into the state again whenever they change. */
  syncState?: Partial<NoInfer<TState>>;
}

type AnyDefaults = SDKDefaults<object, object, string, object, unknown, unknown>;

function withOverrides(defaults: object, overrides: object | undefined): object {
  return overrides ? overlay(defaults, overrides) : defaults;
}

/** Builds a feature's context from the host's configuration, whose other settings it passes through. */
export function useSDKContext<
  TConfig extends SDKConfig,
  TContent extends object,
  TFeature extends string,
  TState extends object,
  TStyles extends object = object,
  TGetImage = undefined,
  TGetIllustration = undefined,
>(
  config: TConfig,
  defaults: SDKDefaults<TContent, TStyles, TFeature, TState, TGetImage, TGetIllustration>,
): Omit<TConfig, keyof SDKContext | 'getImage' | 'getIllustration'> &
  SDKContext<TContent, TStyles, TFeature, TState> & { getImage: TGetImage; getIllustration: TGetIllustration };
export function useSDKContext(given: SDKConfig, defaults: AnyDefaults): object {
  const config = useSameRecord(given, ['services']);
  const { contentOverrides, enabledFeatures, language, styleOverrides, theme } = config;
  const { featureNames, getIllustration, getImage, styles: defaultStyles } = defaults;
  const defaultContent = defaults.content[language];

  const content = useMemo(() => withOverrides(defaultContent, contentOverrides), [defaultContent, contentOverrides]);
  const styles = useMemo(
    () =>
      withOverrides(typeof defaultStyles === 'function' ? defaultStyles(theme) : (defaultStyles ?? {}), styleOverrides),
    [defaultStyles, styleOverrides, theme],
  );
  const features = useMemo(() => new Features(featureNames, enabledFeatures), [featureNames, enabledFeatures]);
  const [state, setState] = useSDKState(defaults.initialState, defaults.syncState);

  return useMemo(
    () => ({ ...config, content, features, getIllustration, getImage, setState, state, styles }),
    [config, content, features, getIllustration, getImage, setState, state, styles],
  );
}
