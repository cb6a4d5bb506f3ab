/*
 * Builds the styles of the download form, its date picker and the floating button from the theme.
 * Sizes are multiplied by the theme's scale, except MIN_TOUCH_TARGET, which is used as it is to
 * keep pressable areas from shrinking below it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const datePickerContainerStyles = ({ colorScheme }: Theme) => ({
  container: { backgroundColor: colorScheme.white },
});

/**
 * The two date inputs grow to share a row and wrap when they do not fit, each then filling a line
 * of its own; rowGap parts them in that case.
 */
export const downloadRecordsContainerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    downloadRecordsContainer: { paddingBottom: 12 * scale, rowGap: 12 * scale },
    dateRangeContainer: { columnGap: 20 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 * scale },
    dateInput: { flexGrow: 1, minHeight: MIN_TOUCH_TARGET, paddingVertical: 6 * scale, rowGap: 4 * scale },
    date: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row' },
    calendarIcon: { color: colorScheme.primary, height: 26 * scale, width: 25 * scale },
    errorMessageText: { color: colorScheme.error },
    startEndText: { color: colorScheme.darkerGray },
  });

/**
 * With box-none the container takes no touches itself, so the records beneath it stay pressable
 * around the button, while its children still respond. The quarter turn applies to the round
 * button's icon in both of its states.
 */
export const floatingActionButtonContainerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'flex-end',
      bottom: 20 * scale,
      pointerEvents: 'box-none',
      position: 'absolute',
      right: 20 * scale,
      rowGap: 12 * scale,
    },
    floatingButtonIcon: {
      color: colorScheme.white,
      height: 26 * scale,
      transform: [{ rotate: '90deg' }],
      width: 26 * scale,
    },
    shareButtonContainer: {
      alignItems: 'center',
      backgroundColor: colorScheme.primary,
      borderRadius: 24.5 * scale,
      columnGap: 5 * scale,
      flexDirection: 'row',
      minHeight: MIN_TOUCH_TARGET,
      paddingHorizontal: 16 * scale,
      paddingVertical: 8 * scale,
    },
    shareButtonIcon: { color: colorScheme.white, height: 29 * scale, width: 29 * scale },
    floatingShareButtonText: { color: colorScheme.white },
  });
