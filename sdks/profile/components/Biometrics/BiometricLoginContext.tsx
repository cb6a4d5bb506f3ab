import { createContext, type ReactNode, use } from 'react';

import { type BiometricLoginConfig, useBiometricLogin } from './useBiometricLogin';

const BiometricLoginContext = createContext<ReturnType<typeof useBiometricLogin> | undefined>(undefined);

/** Checks once, at login, whether biometric login is on and whether the member is to be invited. */
export function BiometricLoginProvider({ children, ...config }: BiometricLoginConfig & { children: ReactNode }) {
  return <BiometricLoginContext value={useBiometricLogin(config)}>{children}</BiometricLoginContext>;
}

export function useBiometricLoginContext() {
  const value = use(BiometricLoginContext);
  if (!value) throw new Error('useBiometricLoginContext must be used within a BiometricLoginProvider');
  return value;
}
