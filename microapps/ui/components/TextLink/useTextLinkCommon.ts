/*
 * Gives a link its press handler, its sizes and its registrations. A press runs through
 * `handlePress`, which stops when disabled and otherwise calls the tracked `onPress`. The same
 * path serves actions that a surrounding sentence or alert triggers, so these are tracked and
 * blocked in the same way. Both registrations are effects whose cleanup removes the link again.
 */
import { useIsMobile } from '@microapps/runtime/device';
import type { TypographyKey } from '@models/lib/common/theme';
import { useCallback, useEffect, useEffectEvent, useId, useMemo } from 'react';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { useAlertChildRegistration } from '../Alert/AlertContext';
import { useTextContext } from '../Text/TextContext';

export interface TextLinkCommonProps extends ActionAnalytics {
  accessibilityLabel?: string;
  disabled?: boolean;
  label: string;
  tokens?: TokenOverrides<'textLink'>;
  /** The variant of the sentence around it, unless it is given. */
  variant?: TypographyKey;
}

interface LinkOptions extends TextLinkCommonProps {
  onPress: () => void;
}

/**
 * The height that `hitSlop` makes up for: a line of 20 gets 12 above and below, and a line of 44
 * or more gets none.
 */
const MIN_TARGET = 44;

/** Everything that the kinds of link share: looks, analytics, and where a screen reader finds them. */
export function useTextLinkCommon({
  accessibilityLabel,
  analytics,
  analyticsProperties,
  disabled = false,
  label,
  onPress,
  tokens: overrides,
  variant,
}: LinkOptions) {
  const { tokens, typography } = useComponentsTheme('textLink', overrides);
  const sentence = useTextContext();
  const alert = useAlertChildRegistration();
  const isMobile = useIsMobile();
  const linkId = useId();
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics, analyticsProperties });

  const press = useMemo(() => handleAnalytics(onPress), [handleAnalytics, onPress]);
  const handlePress = useCallback(() => {
    if (!disabled) press();
  }, [disabled, press]);

  // Runs the `handlePress` of the latest render. An inline `onPress`, new on each render,
  // therefore doesn't register the link again, yet an action never calls an outdated one.
  const onAction = useEffectEvent(() => handlePress());
  const spokenLabel = accessibilityLabel ?? label;
  // Only a phone merges a sentence into one element. If the device stops counting as one, this
  // value changes, the cleanup removes the link and the sentence loses its wrapper.
  const registerTextLink = isMobile ? sentence?.registerTextLink : undefined;
  const unregisterTextLink = sentence?.unregisterTextLink;
  useEffect(() => {
    registerTextLink?.({ id: linkId, label: spokenLabel, onPress: () => onAction() });
    return () => unregisterTextLink?.(linkId);
  }, [linkId, registerTextLink, spokenLabel, unregisterTextLink]);

  const registerChild = alert?.registerChild;
  const unregisterChild = alert?.unregisterChild;
  useEffect(() => {
    // The id comes from the written label and not from the spoken one: `Write to us` gives
    // `textlink-write-to-us`.
    const id = `textlink-${label.replace(/\s+/g, '-').toLowerCase()}`;
    registerChild?.({ id, label: spokenLabel, onPress: () => onAction() });
    return () => unregisterChild?.(id);
  }, [label, registerChild, spokenLabel, unregisterChild]);

  // An explicit variant wins, then that of the sentence, so that an inline link matches the words
  // around it; the token serves a link on its own.
  const textVariant = variant ?? sentence?.parentVariant ?? tokens.textVariant;
  const { fontSize, lineHeight } = typography[textVariant];
  return {
    dataSet,
    handlePress,
    hitSlop: Math.max(0, (MIN_TARGET - lineHeight) / 2),
    iconSize: fontSize,
    isInline: sentence !== undefined,
    textLinkTokens: tokens,
    textVariant,
  };
}
