import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { InlineAlert, NoResultsFound, Text } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';

interface EmptyAlertProps {
  body: string | ReactElement;
  children?: ReactNode;
  testID?: string;
  title: string;
}

/** Takes the place of a list that has no documents. */
export function EmptyAlert({ body, children, testID, title }: EmptyAlertProps) {
  const { styles } = useDocumentsContext('page');
  return (
    <View style={styles.empty} testID={testID}>
      <View style={styles.illustration}>
        <NoResultsFound />
      </View>
      <InlineAlert>
        <Text h5>{title}</Text>
        {typeof body === 'string' ? <Text>{body}</Text> : body}
        {children}
      </InlineAlert>
    </View>
  );
}
