/*
 * Lets the container of the programs webview fill the space available to it.
 */
import { StyleSheet } from 'react-native';

export const benefitsProgramsStyles = () => StyleSheet.create({ webViewContainer: { flex: 1 } });
