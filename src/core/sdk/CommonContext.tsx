import { createContext, type ReactNode, use, useDebugValue, useMemo } from 'react';

import type { CommonContextValue } from '../host/sdkConfig';

interface CommonContextProps {
  /** The feature or host area that provides the value; it shows in React's developer tools. */
  source: string;
  value: CommonContextValue;
  children?: ReactNode;
}

const Context = createContext<Omit<CommonContextProps, 'children'> | undefined>(undefined);

export function CommonContext({ source, value, children }: CommonContextProps) {
  const provided = useMemo(() => ({ source, value }), [source, value]);
  return <Context value={provided}>{children}</Context>;
}

/** The context of whichever feature or host area a shared component is drawn in. */
export function useUnknownSdkContext(): CommonContextValue {
  const provided = use(Context);
  useDebugValue(provided?.source);
  if (!provided) throw new Error('useUnknownSdkContext must be used within a CommonContext');
  return provided.value;
}
