/*
 * Builds the styles of the login error page, and of the waiting view that LoginWaiting shows.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The spacer and the main part share the free height equally until the spacer reaches its maximum;
 * the main part then takes the rest and keeps the buttons at the bottom.
 */
export const oktaLoginInterstitialStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    content: { flexGrow: 1, paddingBottom: 40 * scale, paddingHorizontal: layout.paddingHorizontal },
    // Gives way on a small screen.
    spacer: { flexGrow: 1, maxHeight: 210 * scale, minHeight: 60 * scale },
    main: { alignItems: 'center', flexGrow: 1, gap: 16 * scale, paddingBottom: 24 * scale },
    errorIcon: { color: colorScheme.midDarkGray, height: 80 * scale, width: 80 * scale },
    texts: { alignSelf: 'stretch', marginHorizontal: 10 * scale },
    text: { textAlign: 'center' },
    call: { alignSelf: 'center' },
    loading: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      flex: 1,
      gap: 16 * scale,
      justifyContent: 'center',
    },
  });
