import type { ReactNode } from 'react';

import type { GetProvider } from '../../features/types';

/** Nests the providers of a host table around the children, the first outermost. */
export function Providers({ children, list }: { children: ReactNode; list: readonly (GetProvider | undefined)[] }) {
  return list.reduceRight<ReactNode>((inner, getProvider) => {
    const Provider = getProvider?.();
    return Provider ? <Provider>{inner}</Provider> : inner;
  }, children);
}
