import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@ui';

interface RecommendationRowProps {
  children: ReactNode;
  header: string;
  style: StyleProp<ViewStyle>;
}

/** Two tiles to a row, under their header. Without tiles there is no header either. */
export function RecommendationRow({ children, header, style }: RecommendationRowProps) {
  if (Children.count(children) === 0) return null;
  return (
    <View>
      <Text h4 role="heading">
        {header}
      </Text>
      <View style={style}>{children}</View>
    </View>
  );
}
