import { createContext, type ReactNode, use, useMemo } from 'react';

import type { MaintenanceInterceptor } from '../host/navigationHandler';

interface NavigationInterception {
  maintenanceInterceptor: MaintenanceInterceptor | null;
}

const Context = createContext<NavigationInterception>({ maintenanceInterceptor: null });

export function NavigationInterceptionProvider({
  children,
  maintenanceInterceptor,
}: NavigationInterception & { children?: ReactNode }) {
  const value = useMemo(() => ({ maintenanceInterceptor }), [maintenanceInterceptor]);
  return <Context value={value}>{children}</Context>;
}

export function useNavigationInterception(): NavigationInterception {
  return use(Context);
}
