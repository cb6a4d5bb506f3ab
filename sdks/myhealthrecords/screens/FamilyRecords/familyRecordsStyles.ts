import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const myFamilyRecordsLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { flexGrow: 1, paddingTop: 24 * scale, rowGap: 16 * scale },
    title: { marginBottom: 0 },
    horizontalRule: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      elevation: 4,
      shadowColor: colorScheme.black,
      shadowOffset: { height: 2, width: 5 },
      shadowOpacity: 0.15,
      shadowRadius: 2,
    },
    buttonContainer: { flexGrow: 1, justifyContent: 'flex-end' },
    memberDetailsContainer: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
    memberDetails: { flex: 0.7, rowGap: 6 * scale },
    downloadIconContainer: { alignItems: 'flex-end', flex: 0.2, justifyContent: 'center', minHeight: MIN_TOUCH_TARGET },
    downloadTarget: {
      alignItems: 'center',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      width: MIN_TOUCH_TARGET,
    },
    downloadButton: { color: colorScheme.primary, height: 26 * scale, width: 26 * scale },
  });
