/*
 * Centers the static page's title and removes its bottom margin.
 */
import { StyleSheet } from 'react-native';

export const benefitsStaticStyles = () => StyleSheet.create({ title: { marginBottom: 0, textAlign: 'center' } });
