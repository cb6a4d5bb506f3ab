import { createContext, type ReactNode } from 'react';

import { useRequiredContext } from '@core/hooks';

import { type BiometricLoginConfig, useBiometricLogin } from './useBiometricLogin';

const BiometricLoginContext = createContext<ReturnType<typeof useBiometricLogin> | undefined>(undefined);

/** Checks once, at login, whether biometric login is on and whether the member is to be invited. */
export function BiometricLoginProvider({ children, ...config }: BiometricLoginConfig & { children: ReactNode }) {
  return <BiometricLoginContext value={useBiometricLogin(config)}>{children}</BiometricLoginContext>;
}

export function useBiometricLoginContext() {
  return useRequiredContext(
    BiometricLoginContext,
    'useBiometricLoginContext must be used within a BiometricLoginProvider',
  );
}
