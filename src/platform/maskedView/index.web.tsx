import { View } from 'react-native';

import type { MaskedViewProps } from './types';

export function MaskedView({ maskElement, fallback, children: _children, ...props }: MaskedViewProps) {
  return <View {...props}>{fallback ?? maskElement}</View>;
}
