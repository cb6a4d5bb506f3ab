import type { ReactNode } from 'react';

import { sharedContexts } from '../../features/sharedContexts';
import { SHARED_CONTEXT_ORDER } from '../../features/types';
import { Providers } from './Providers';

/** The features whose services others use, around everything that belongs to one member. */
export function SharedContexts({ children }: { children: ReactNode }) {
  return <Providers list={SHARED_CONTEXT_ORDER.map((name) => sharedContexts[name])}>{children}</Providers>;
}
