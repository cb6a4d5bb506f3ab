import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

const scrollToTopStyles = ({ scale }: Theme) => StyleSheet.create({ container: { bottom: 40 * scale } });

export const newsStyles = (theme: Theme) => ({ scrollToTop: scrollToTopStyles(theme) });
