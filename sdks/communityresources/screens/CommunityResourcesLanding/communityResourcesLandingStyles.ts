/*
 * Styles of the landing screen, with sizes multiplied by the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The container's primary color shows when the brand has no background picture. The center
 * picture's maxWidth keeps it inside narrow screens.
 */
export const communityResourcesLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.primary, flex: 1 },
    illustration: { alignSelf: 'center', marginBottom: 20 * scale },
    center: { alignSelf: 'center', height: 280 * scale, maxWidth: '100%', width: 360 * scale },
    footer: { alignSelf: 'center', height: 55 * scale, width: 210 * scale },
    text: { color: colorScheme.white, textAlign: 'center' },
    form: { marginTop: 24 * scale, paddingBottom: 8 * scale },
    position: { alignSelf: 'center' },
  });
