import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, Tag, Text } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';

interface DocumentCardProps {
  /** The links that open the document. */
  actions: ReactNode;
  badge?: string;
  children: ReactNode;
  testID?: string;
  title?: string;
}

export function DocumentCard({ actions, badge, children, testID, title }: DocumentCardProps) {
  const { styles } = useDocumentsContext('documentCard');
  return (
    <Card flat styles={{ container: styles.card }} testID={testID}>
      {title ? (
        <View style={styles.header}>
          <Text h4 role="heading" style={styles.title}>
            {title}
          </Text>
          {badge ? <Tag color="info" label={badge} /> : null}
        </View>
      ) : null}
      {children}
      <View style={styles.actions}>{actions}</View>
    </Card>
  );
}
