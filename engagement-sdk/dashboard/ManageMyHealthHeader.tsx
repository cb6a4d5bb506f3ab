import { H3 } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../core/hooks';
import { useViewModel } from '../core/useViewModel';

/** The heading over the questionnaires, for as long as one of them has something to show. */
export function ManageMyHealthHeader() {
  const [, { showHeader }] = useViewModel('manageMyHealthHeader');
  const { header } = useContent().questionnaire.clinicalContent;
  const { manageMyHealthHeader: styles } = useStyles();
  if (!Object.values(showHeader).includes(true)) return null;
  return (
    <View style={styles.headerContainer}>
      <H3 styleOverrides={{ h3: styles.title }} testID={header}>
        {header}
      </H3>
    </View>
  );
}
