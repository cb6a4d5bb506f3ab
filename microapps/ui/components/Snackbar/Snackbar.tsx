/*
 * Draws a message with an icon, optional action buttons and an optional close button, in a raised
 * surface near the bottom edge. It has no timer and no state of its own: `dismiss` comes from
 * outside, and only the close button calls it here. The announcement hook gets the message, and
 * the props it returns go on the row that holds the text.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Pressable } from '@platform/pressable';

import { useComponentsContent } from '../../content';
import { MIN_TOUCH_TARGET, useComponentsTheme } from '../../theme';
import { Button } from '../Button/Button';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';
import type { ShownSnackbar } from './SnackbarContext';

/** A short message at the bottom, which goes by itself. */
export function Snackbar({ actions = [], dismiss, message, showClose = true }: ShownSnackbar) {
  const { colors, tokens } = useComponentsTheme('snackbar');
  const content = useComponentsContent('snackbar');
  // On a mobile device the surface takes 90% of the width. Otherwise it fits its content, up to
  // the maximum in the tokens.
  const isMobile = useIsMobile();
  const liveRegion = useAnnouncement(message);

  const labelColor = colors['Schemes/Inverse Primary'];
  // Keeps the same tokens object between renders until the colour changes, and all the action
  // buttons share it.
  const buttonTokens = useMemo(() => ({ text: { labelColor } }), [labelColor]);

  // The outer view spans the full width, and `box-none` lets touches beside the surface reach what
  // lies beneath. Action labels serve as keys, so they must differ within one message. Pressing an
  // action calls only its own `onPress`, so an action that should also close the message has to
  // see to that itself.
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom: tokens.bottomOffset }]}>
      <Surface
        elevation={3}
        mode="elevated"
        style={[
          { backgroundColor: tokens.containerBackgroundColor, borderRadius: tokens.borderRadius },
          isMobile ? styles.mobile : { maxWidth: tokens.maxWidth },
        ]}
      >
        <View
          {...liveRegion}
          role="alert"
          style={[
            styles.row,
            { paddingHorizontal: tokens.paddingHorizontal, paddingVertical: tokens.paddingVertical / 2 },
          ]}
        >
          <Icon color="Schemes/Inverse On Surface" name="alert-circle-outline" size={tokens.iconSize} />
          <Text
            color="Schemes/Inverse On Surface"
            style={[styles.message, { marginStart: tokens.gap }]}
            variant={tokens.textVariant}
          >
            {message}
          </Text>
          <View style={[styles.actions, { gap: tokens.gap, marginStart: tokens.gap }]}>
            {actions.map(({ label, onPress }) => (
              <Button key={label} label={label} noPadding onPress={onPress} tokens={buttonTokens} variant="text" />
            ))}
            {showClose && (
              <Pressable aria-label={content.close} onPress={dismiss} role="button" style={styles.close}>
                <Icon color="Schemes/Inverse On Surface" name="close" size={tokens.iconSize} />
              </Pressable>
            )}
          </View>
        </View>
      </Surface>
    </View>
  );
}

/**
 * The message may grow and shrink, so a long text wraps instead of pushing the buttons out, and a
 * short one keeps them at the end. The left and right of 0 on `place` give it the full width in
 * which the surface is centred.
 */
const styles = StyleSheet.create({
  actions: { alignItems: 'center', flexDirection: 'row' },
  close: { alignItems: 'center', height: MIN_TOUCH_TARGET, justifyContent: 'center', width: MIN_TOUCH_TARGET },
  message: { flexGrow: 1, flexShrink: 1 },
  mobile: { width: '90%' },
  place: { alignItems: 'center', left: 0, position: 'absolute', right: 0 },
  row: { alignItems: 'center', flexDirection: 'row' },
});
