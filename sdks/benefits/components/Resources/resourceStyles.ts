/*
 * Theme-dependent styles for phone links in tool descriptions and for the employer resources row.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const benefitToolsStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({ phoneNumber: { color: colorScheme.primary, textDecorationLine: 'underline' } });

/**
 * The icon's size and the gaps follow the theme's scale.
 */
export const benefitsEmployerResourcesStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { columnGap: 16 * scale, flexDirection: 'row', marginBottom: 12 * scale },
    icon: { color: colorScheme.primary, height: 35 * scale, width: 35 * scale },
  });
