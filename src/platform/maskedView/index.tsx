import NativeMaskedView from '@react-native-masked-view/masked-view';
import type { ComponentType } from 'react';

import type { MaskedViewProps } from './types';

// The library's class typings predate this React Native's host components.
const Mask = NativeMaskedView as unknown as ComponentType<MaskedViewProps>;

export function MaskedView({ fallback: _fallback, ...props }: MaskedViewProps) {
  return <Mask {...props} />;
}
