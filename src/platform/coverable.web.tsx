import { View } from 'react-native';

import type { CoverableProps } from './coverable';

// A browser would still let the keyboard reach what is only hidden from a screen reader.
const hidden: object = { visibility: 'hidden' };

export const Coverable = ({ children, covered, style }: CoverableProps) => (
  <View aria-hidden={covered} style={[style, covered && hidden]}>
    {children}
  </View>
);
