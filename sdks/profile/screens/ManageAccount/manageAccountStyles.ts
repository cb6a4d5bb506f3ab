import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const manageAccountStyles = StyleSheet.create({ page: { paddingHorizontal: 0, paddingTop: 0 } });

export const biometricsSetupStyles = ({ layout, scale }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: 0, paddingVertical: 4 * scale },
    section: { gap: 16 * scale, paddingHorizontal: layout.paddingHorizontal, paddingVertical: 20 * scale },
    toggle: { marginBottom: 0 },
  });

export const deleteDigitalAccountStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    deleteAccountContent: { paddingHorizontal: layout.paddingHorizontal, paddingTop: 20 * scale },
    deleteAccountDrawerContent: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      gap: 16 * scale,
      paddingBottom: 20 * scale,
    },
    deleteAccountParagraph: { marginBottom: 16 * scale },
    deleteAccountSuccessContent: { alignItems: 'center', gap: 16 * scale, paddingVertical: 10 * scale },
    successText: { textAlign: 'center' },
  });
