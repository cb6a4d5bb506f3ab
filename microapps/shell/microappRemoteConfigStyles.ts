import type { Theme } from '@microapps/ui';
import { StyleSheet } from 'react-native';

export const microappRemoteConfigStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    centered: { textAlign: 'center' },
    content: { alignItems: 'center', gap: dimensions['Spacings/2'] },
    screen: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: dimensions['Spacings/3'] },
  });
