import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';

import { useInsets } from '@platform/safeArea';

/** Whether the screens reach down to the phone's home indicator, as they do where no tab bar stands below them. */
export const LowerEdgeContext = createContext(false);

export function AboveLowerEdge({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return use(LowerEdgeContext) ? <View style={{ flex: 1, paddingBottom: bottom }}>{children}</View> : children;
}
