import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useBehaviorSubject } from '@core/hooks';
import { type Language, type Locale, localeOf } from '@core/models';

import type { EngagementContent } from '../content';
import type { EngagementFeatures } from '../contract';
import type { SdkColors, SdkStyles } from '../styles';
import { type Engagement, getEngagement } from './Engagement';
import type { RouteParams } from './types';

/** The state holder. */
export const useEngagementSdk = (): Engagement => getEngagement();

/** The sheets of the wellness screens. */
export const useStyles = (): SdkStyles => useBehaviorSubject(getEngagement().look)[0].styles;

export const useColorScheme = (): SdkColors => useBehaviorSubject(getEngagement().look)[0].colors;

export const useContent = (): EngagementContent => useBehaviorSubject(getEngagement().content)[0];

export const useImages = () => useBehaviorSubject(getEngagement().images)[0];

export const useSvgs = () => useImages().svg;

export const useFeatures = (feature: EngagementFeatures): boolean =>
  useBehaviorSubject(getEngagement().features)[0].has(feature);

export const useNavigate = (): Engagement['navigate'] => getEngagement().navigate;

export const useNavigateBack = (): Engagement['navigateBack'] => getEngagement().navigateBack;

/** The parameters of the screen that has been given these properties. */
export const useNavigationParams = (properties: { route?: { params?: object } }): RouteParams =>
  getEngagement().config.navigation.getNavigationParams(properties);

/** For number and date formats, before "en-US". */
export const useLocale = (): Locale => localeOf(useBehaviorSubject(getEngagement().dynamicConfig)[0].language);

/** Runs a memoized `callback` whenever the screen comes into focus, and again once its texts are in another language. */
export function useNavFocusEffect(callback: () => void): void {
  const [{ language }] = useBehaviorSubject(getEngagement().dynamicConfig);
  // Loaded documents are in the language too.
  const load = useCallback((_language: Language) => callback(), [callback]);
  useFocusEffect(useCallback(() => load(language), [load, language]));
}
