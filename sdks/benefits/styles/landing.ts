/*
 * Builds the sheets for the landing, static, web view and image card parts from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The close button's container keeps the size of `MIN_TOUCH_TARGET` whatever the scale, while the
 * icon centred in it does change: at a scale of 0.5 the icon is 10 wide and the container is as
 * large as before. Being absolute, it takes no space from its siblings.
 */
export const landingSheets = ({ colorScheme, scale }: Theme) => ({
  benefitSection: StyleSheet.create({
    noDataContainer: { marginTop: 16 * scale },
  }),
  benefitsLanding: StyleSheet.create({
    closeIcon: { color: colorScheme.darkGray, height: 20 * scale, width: 20 * scale },
    closeIconContainer: {
      alignItems: 'center',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      position: 'absolute',
      right: 0,
      top: 0,
      width: MIN_TOUCH_TARGET,
    },
    heading: { color: colorScheme.utility1, marginBottom: 16 * scale },
    label: { marginRight: 24 * scale },
  }),
  benefitsPrograms: StyleSheet.create({ webViewContainer: { flex: 1 } }),
  benefitsStatic: StyleSheet.create({ title: { color: colorScheme.utility1, marginBottom: 0, textAlign: 'center' } }),
  imageCard: StyleSheet.create({
    contentBox: { rowGap: 4 * scale },
    imgCardContainer: {
      alignItems: 'center',
      alignSelf: 'stretch',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 12 * scale,
    },
  }),
});
