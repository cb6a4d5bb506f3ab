/*
 * Spacing that follows the theme's scale, and a centred picture, for the download confirmation.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const idCardDownloadConfirmationStyles = ({ scale }: Theme) =>
  StyleSheet.create({ body: { rowGap: 12 * scale }, picture: { alignSelf: 'center' } });
