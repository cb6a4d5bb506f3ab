import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

/** The scrolling body of a page in a drawer. Each has margins at its sides, of which one is enough. */
export function PageInDrawer({ children }: { children: ReactNode }) {
  const { layout } = useProviderFinderContextOnly().theme;
  return <View style={{ flexGrow: 1, flexShrink: 1, marginHorizontal: -layout.paddingHorizontal }}>{children}</View>;
}
